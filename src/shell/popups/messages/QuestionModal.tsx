import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';

/** Which of the two buttons confirms is the asker's choice. */
export const QuestionModal = withLiteObserver(function QuestionModal() {
  const {modalImage, modalTitle, modalSubtitle, modalQuestionType, closeAndRun} = getModalStore();
  const {modalQuestionAcceptText, modalQuestionAcceptAction, modalQuestionRejectText, modalQuestionRejectAction} = getModalStore();
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={modalImage} />
      <PopUpText titleKey={modalTitle} bodyTextKey={modalSubtitle} modalType={modalQuestionType} isTwoButtons />
      <PopUpButtonArea isTwoButtons>
        <PopUpButton
          look="accept"
          text={PopupTranslations.get(modalQuestionAcceptText)}
          onPress={() => closeAndRun(modalQuestionAcceptAction)}
        />
        <PopUpButton
          look="secondary"
          text={PopupTranslations.get(modalQuestionRejectText)}
          onPress={() => closeAndRun(modalQuestionRejectAction)}
        />
      </PopUpButtonArea>
    </PopUpCard>
  );
});
