import {delay} from '../../core/delay';
import {backButton} from '../../platform/system/backButton';
import {askYesOrNo} from '../popups/notices';
import {getNavigationStore} from './NavigationStore';
import {getPage} from './pageTable';

const FIRST_PAGES = ['mainSearchTab', 'welcome', 'auth', 'preSocial', ''];

const leaveApplication = async () => {
  await delay(1000, 'BACK_BUTTON_REJECT_ACTION');
  backButton.leaveApplication();
};

const askToLeave = () =>
  askYesOrNo({title: 'POP_UP_QUESTION_LEAVE_APP', image: 'ATTENTION', yes: 'POP_UP_ACCEPT', no: 'POP_UP_CANCEL', onYes: leaveApplication});

/** The one way back from a page, for the arrow in its header and for the phone's button. */
export const stepBack = async () => {
  const {currentPage, toPrevPage, toPage} = getNavigationStore();
  if (getPage(currentPage)?.onBack?.()) return;
  if (FIRST_PAGES.includes(currentPage)) return askToLeave();
  try {
    await toPrevPage();
  } catch {
    // Whatever goes wrong, the member gets away from the page.
    await toPage('mainSearchTab', {screen: 'mainSearchTab'}, false);
  }
};
