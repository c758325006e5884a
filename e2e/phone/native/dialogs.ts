import type {Application} from '../Application';
import type {NativeModules} from '../nativeModules';
import type {Phone} from '../Phone';

type Question = {title: string; message: string; buttonNegative: string; buttonPositive: string; buttons: Record<string, string>[]};

/** Questions in the system's own look, which the member declines: DialogModule.kt and RCTAlertManager.mm. */
export const dialogs = (_application: Application, phone: Phone): NativeModules => {
  const constants = {buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3};
  return {
    DialogManagerAndroid: {
      getConstants: () => constants,
      showAlert: ({title}: Question, _fail: () => void, done: (act: string, button: number) => void) => {
        phone.dialogs.push(title);
        done(constants.buttonClicked, constants.buttonNegative);
      },
    },
    AlertManager: {
      alertWithArgs: ({title}: Question, done: (button: number, text: string) => void) => {
        phone.dialogs.push(title);
        done(0, '');
      },
    },
  };
};
