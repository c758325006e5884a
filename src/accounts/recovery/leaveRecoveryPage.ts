import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getForgetPasswordStore} from './ForgetPasswordStore';

export const leaveRecoveryPage = () => {
  getForgetPasswordStore().setForgetPasswordError('');
  void getNavigationStore().toPrevPage();
};
