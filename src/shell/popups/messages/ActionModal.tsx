import type {FunctionComponent} from 'react';
import {AppTranslations} from '../../../i18n/AppTranslations';
import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {ContactUsButton} from '../ContactUsButton';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';

const BusyButtons = withLiteObserver(function BusyButtons() {
  const {modalAction, modalRejectAction, closeAndRun} = getModalStore();
  return (
    <PopUpButtonArea isTwoButtons>
      <PopUpButton look="accept" text={PopupTranslations.get('POP_UP_YES')} onPress={() => closeAndRun(modalAction)} />
      <PopUpButton look="secondary" text={PopupTranslations.get('POP_UP_NO')} onPress={() => closeAndRun(modalRejectAction)} />
    </PopUpButtonArea>
  );
});

const PreferencesButtons = withLiteObserver(function PreferencesButtons() {
  const {modalAction, modalRejectAction, closeAndRun} = getModalStore();
  return (
    <PopUpButtonArea isTwoButtons>
      <PopUpButton look="accept" text={AppTranslations.get('SAVE')} onPress={() => closeAndRun(modalAction)} />
      <PopUpButton look="secondary" text={AppTranslations.get('NEXT')} onPress={() => closeAndRun(modalRejectAction)} />
    </PopUpButtonArea>
  );
});

const ActionButtons = withLiteObserver(function ActionButtons() {
  const {modalAction, modalActionText, closeAndRun, modalHasContactUs, modalHasClose, closePopUp} = getModalStore();
  return (
    <PopUpButtonArea isTwoButtons={modalHasContactUs || modalHasClose}>
      <PopUpButton look="accept" text={PopupTranslations.get(modalActionText)} onPress={() => closeAndRun(modalAction)} />
      {modalHasContactUs && <ContactUsButton />}
      {modalHasClose && <PopUpButton look="reject" text={AppTranslations.get('CANCEL')} onPress={closePopUp} />}
    </PopUpButtonArea>
  );
});

const rows: Record<string, FunctionComponent> = {HALVIRAS_BUSY: BusyButtons, PREFERENCES_NOT_SAVED: PreferencesButtons};

export const ActionModal = withLiteObserver(function ActionModal() {
  const {modalImage, modalTitle, modalSubtitle, modalActionType} = getModalStore();
  const Buttons = rows[modalActionType] ?? ActionButtons;
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={modalImage} />
      <PopUpText titleKey={modalTitle} bodyTextKey={modalSubtitle} modalType={modalActionType} />
      <Buttons />
    </PopUpCard>
  );
});
