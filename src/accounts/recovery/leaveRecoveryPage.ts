import {getNavigationStore} from '../../shell/navigation/Navigation';
import {getForgetPasswordStore} from './ForgetPasswordStore';

export const leaveRecoveryPage = () => {
  getForgetPasswordStore().setForgetPasswordError('');
  void getNavigationStore().toPrevPage();
};
