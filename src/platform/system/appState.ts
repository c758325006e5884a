import {AppState, Platform} from 'react-native';

/** In a browser, "background" is a page that is hidden behind another tab or window. */
export type ApplicationState = 'active' | 'background' | 'inactive';

const toApplicationState = (state: string): ApplicationState => (state === 'background' || state === 'inactive' ? state : 'active');

export const getApplicationState = () => toApplicationState(AppState.currentState);

/** Returns the way to stop. */
export const listenToApplicationState = (onChange: (state: ApplicationState) => void) => {
  const subscription = AppState.addEventListener('change', state => onChange(toApplicationState(state)));
  return () => subscription.remove();
};

/** Resolves as soon as the application is not in the background. */
export const waitUntilInFront = () =>
  new Promise<void>(resolve => {
    if (getApplicationState() !== 'background') return resolve();
    const stop = listenToApplicationState(state => {
      if (state === 'background') return;
      stop();
      resolve();
    });
  });

/** For a push message, iOS starts the whole application without showing it. */
export const waitUntilSeen = async () => {
  if (Platform.OS === 'ios') await waitUntilInFront();
};
