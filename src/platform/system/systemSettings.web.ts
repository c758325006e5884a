import type {SystemSettings} from './systemSettings';

/** No page may open the settings of the browser or of the computer. */
const refuse = async () => {
  throw new Error('A browser opens no settings for a page');
};

export const systemSettings: SystemSettings = {
  openApplicationPage: refuse,
  openLocationServices: refuse,
  openDateAndTime: refuse,
  ask: async ({title, message}) => window.confirm(`${title}\n\n${message}`),
};
