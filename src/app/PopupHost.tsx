import {ConversationActionSheet} from '../messaging/report/ConversationActionSheet';
import {DescriptionExamplesModal} from '../registration/description/DescriptionExamplesModal';
import {UploadTutorialModal} from '../registration/pictureStep/UploadTutorialModal';
import {ChangeLanguageModal} from '../settings/ChangeLanguageModal';
import {RateUsModal} from '../settings/rating/RateUsModal';
import {ImageModal} from '../shell/popups/ImageModal';
import {getModalStore} from '../shell/popups/ModalStore';
import {ActionModal} from '../shell/popups/messages/ActionModal';
import {AskAgainModal} from '../shell/popups/messages/AskAgainModal';
import {BannedModal} from '../shell/popups/messages/BannedModal';
import {ErrorModal} from '../shell/popups/messages/ErrorModal';
import {InfoModal} from '../shell/popups/messages/InfoModal';
import {QuestionModal} from '../shell/popups/messages/QuestionModal';
import {RestartModal} from '../shell/popups/messages/RestartModal';
import {SuccessModal} from '../shell/popups/messages/SuccessModal';
import {PopUpFrame} from '../shell/popups/PopUpFrame';
import {Case, Switch} from '../shell/popups/Switch';
import {withLiteObserver} from '../ui/theme/observers';

/** Draws the popup that the queue shows now. */
export const PopupHost = withLiteObserver(function PopupHost() {
  const {modalToShow, closePopUp} = getModalStore();
  const {modalKey, modalType} = modalToShow;
  if (modalType === '') return null;
  return (
    <PopUpFrame key={modalKey} model={modalType} onPress={closePopUp}>
      <Switch value={modalType}>
        <Case when="ERROR_MODAL">
          <ErrorModal />
        </Case>
        <Case when="ACTION_MODAL">
          <ActionModal />
        </Case>
        <Case when="SUCCESS_MODAL">
          <SuccessModal />
        </Case>
        <Case when="QUESTION_MODAL">
          <QuestionModal />
        </Case>
        <Case when="IMAGE_MODAL">
          <ImageModal />
        </Case>
        <Case when="BANNED_MODAL">
          <BannedModal />
        </Case>
        <Case when="CONVERSATION_ACTION">
          <ConversationActionSheet />
        </Case>
        <Case when="CHANGE_LANGUAGE">
          <ChangeLanguageModal />
        </Case>
        <Case when="ASK_AGAIN_MODAL">
          <AskAgainModal />
        </Case>
        <Case when="INFO_MODAL">
          <InfoModal />
        </Case>
        <Case when="EXAMPLES_MODAL">
          <DescriptionExamplesModal />
        </Case>
        <Case when="UPLOAD_TUTORIAL">
          <UploadTutorialModal />
        </Case>
        <Case when="RATE_US_MODAL">
          <RateUsModal />
        </Case>
        <Case when="RESTART_MODAL">
          <RestartModal />
        </Case>
      </Switch>
    </PopUpFrame>
  );
});
