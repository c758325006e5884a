import type {BackButton} from './backButton';

let isLeaving = false;

/** Something for the browser's back button to go back from, so that the page hears of the press. */
const standOnOwnEntry = () => {
  if (!window.history.state?.isOwnEntry) window.history.pushState({isOwnEntry: true}, '');
};

/** The browser's own windows lie above everything that the application knows of. */
const closeWindow = () => {
  const dialog = document.querySelector('dialog');
  dialog?.close();
  return dialog !== null;
};

export const backButton: BackButton = {
  listen: onPress => {
    const onPop = () => {
      if (isLeaving || window.history.state?.isOwnEntry) return;
      if (closeWindow() || onPress()) standOnOwnEntry();
    };
    standOnOwnEntry();
    // Whoever swipes past the last picture doesn't mean to leave the page.
    document.documentElement.style.overscrollBehaviorX = 'none';
    window.addEventListener('popstate', onPop);
    return () => window.removeEventListener('popstate', onPop);
  },
  leaveApplication: () => {
    isLeaving = true;
    window.history.go(-2);
    // Where nothing lies before the page, the browser stays on it, and the button must go on working.
    setTimeout(() => {
      isLeaving = false;
      standOnOwnEntry();
    }, 1000);
  },
};
