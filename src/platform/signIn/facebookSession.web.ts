import {askDeveloper} from './askDeveloper.web';
import type {FacebookSession, FacebookToken} from './facebookSession';

const TOKEN_KEY = 'facebook-token';
const PICTURE_SIZE = 480;

const endings = [
  'Continue',
  'Continue without e-mail',
  'Let the session expire',
  'Be logged in as somebody else',
  'Fail',
  'Cancel',
] as const;

const readToken = () => {
  const stored = localStorage.getItem(TOKEN_KEY);
  return stored ? (JSON.parse(stored) as FacebookToken) : undefined;
};

const drawPicture = () => {
  const canvas = Object.assign(document.createElement('canvas'), {width: PICTURE_SIZE, height: PICTURE_SIZE});
  const context = canvas.getContext('2d');
  if (!context) return undefined;
  context.fillStyle = '#4267b2';
  context.fillRect(0, 0, PICTURE_SIZE, PICTURE_SIZE);
  return canvas.toDataURL('image/jpeg');
};

/** The account is the token that the server gets: "facebook-" and a member's id. */
export const facebookSession: FacebookSession = {
  logIn: async permissions => {
    const {account, answer} = await askDeveloper('Facebook', 'facebook-1001', endings);
    if (answer === '' || answer === 'Cancel') return {isCancelled: true, declinedPermissions: []};
    if (answer === 'Fail') throw new Error('Facebook could not be reached.');
    if (answer === 'Be logged in as somebody else') throw new Error('User logged in as different Facebook user.');
    if (answer === 'Let the session expire') localStorage.removeItem(TOKEN_KEY);
    else localStorage.setItem(TOKEN_KEY, JSON.stringify({userID: account, accessToken: account}));
    return {isCancelled: false, declinedPermissions: answer === 'Continue without e-mail' ? permissions : []};
  },
  getProfile: async () => {
    if (!navigator.onLine || !readToken()) throw new Error('The profile could not be read.');
    return {email: 'member@example.com', picture: {data: {url: drawPicture(), is_silhouette: false}}};
  },
  getToken: async () => readToken(),
  logOut: async () => localStorage.removeItem(TOKEN_KEY),
};
