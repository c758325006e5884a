import type {FacebookEvents} from './facebookEvents';

export const facebookEvents: FacebookEvents = {
  logEvent: name => console.debug('facebook event', name),
  setUserID: id => console.debug('facebook user', id),
};
