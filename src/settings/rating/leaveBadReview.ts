import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openRateUsPopUp} from './RateUsStore';

/** Back to the question, where the thumb is still chosen. */
export const leaveBadReview = () => {
  void getNavigationStore().toPrevPage();
  openRateUsPopUp();
  return true;
};
