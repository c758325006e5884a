import {getModalStore} from '../../shell/popups/ModalModel';
import {getPersonalStore} from './PersonalStore';

const askToDropChanges = () =>
  getModalStore().openPopUp({
    modalType: 'QUESTION_MODAL',
    isClosable: true,
    QUESTION_MODAL_OPTIONS: {
      modalQuestionType: 'WARN',
      modalImage: 'CANCEL',
      title: 'CONFIRM_EDIT_PROFILE_CANCEL',
      subtitle: '',
      acceptText: 'POP_UP_YES',
      acceptAction: getPersonalStore().cancelProfileEdit,
      rejectText: 'POP_UP_NO',
      hasContactUs: false,
    },
  });

/** What a way back does while the own profile is edited: the member stays on the page, and changes aren't dropped unasked. */
export const endProfileEdit = () => {
  const {hasEditedProfile, setIsEditing} = getPersonalStore();
  if (hasEditedProfile) askToDropChanges();
  else setIsEditing(false);
};
