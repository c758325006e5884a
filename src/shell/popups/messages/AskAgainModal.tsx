import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';
import {DontShowAgainCheck} from './DontShowAgainCheck';

export const AskAgainModal = withLiteObserver(function AskAgainModal() {
  const store = getModalStore();
  const {modalAskAgainRejectAction} = store;
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={store.modalImage} />
      <PopUpText bodyTextKey={store.modalSubtitle} modalType="ASK_AGAIN_MODAL" isTwoButtons />
      <PopUpButtonArea isTwoButtons>
        {store.modalAskAgainShowDontShowAgainButton && <DontShowAgainCheck />}
        <PopUpButton look="accept" text={PopupTranslations.get(store.modalAskAgainAcceptText)} onPress={store.acceptAskAgain} />
        <PopUpButton
          look="secondary"
          text={PopupTranslations.get(store.modalAskAgainRejectText)}
          onPress={() => store.closeAndRun(modalAskAgainRejectAction)}
        />
      </PopUpButtonArea>
    </PopUpCard>
  );
});
