import {type Body, type Caller, type PublicRoutes, Refusal, text} from '../route';
import {newMember} from '../seed/members';
import {type Member, type State, signInRecord} from '../state';

/** Checks the account, ties the device to it and answers with the sign-in record. */
const signIn = (member: Member, state: State, deviceID: string) => {
  state.checkAccount(member);
  const {profile} = member;
  if (profile.status === 'deactivated' || profile.status === 'hidden') profile.status = 'active';
  profile.last_login = state.now();
  if (deviceID) state.devices.set(deviceID, {uuid: member.uuid, isSignedOut: false});
  return {personal: signInRecord(member)};
};

const deviceOf = (body: Body, caller: Caller) => text(body.deviceID) || caller.deviceID;
const linkOf = (state: State, deviceID: string) =>
  state.devices.get(deviceID) ?? (state.everyDevice ? {uuid: state.everyDevice, isSignedOut: false} : undefined);

/** Deleted accounts are gone for whoever asks. */
const find = (state: State, matches: (member: Member) => boolean) =>
  state.members.find(member => member.profile.status !== 'deleted' && matches(member));
const findByEmail = (state: State, email: unknown) => {
  const wanted = text(email).trim().toLowerCase();
  if (!/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(wanted)) throw new Refusal('INVALID_EMAIL');
  return find(state, member => member.email === wanted);
};
const findByPhone = (state: State, phone: unknown) => {
  if (!text(phone)) throw new Refusal('INVALID_INPUT');
  return find(state, member => member.phoneNumber === phone);
};

export const signInRoutes: PublicRoutes = {
  'vt7VersionSevenAuthCall/vt7CheckDeviceBannedRoute': (body, state, caller) => {
    const uuid = linkOf(state, deviceOf(body, caller))?.uuid;
    const member = uuid && find(state, each => each.uuid === uuid);
    if (member) state.checkAccount(member);
  },
  'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute': (body, state, caller) => {
    const link = linkOf(state, deviceOf(body, caller));
    return {result: {uuid: link?.uuid ?? 'NOT_LINKED', isSignedOut: link?.isSignedOut ? 1 : 0}};
  },
  'vt7VersionSevenAuthCall/vt7LoginByUUIDRoute': (body, state, caller) => {
    const deviceID = deviceOf(body, caller);
    const uuid = linkOf(state, deviceID)?.uuid;
    if (!uuid || uuid !== body.userID) throw new Refusal('INVALID_DEVICE_LINKAGE');
    return signIn(state.memberByUUID(uuid), state, deviceID);
  },
  'vt7VersionSevenAuthCall/vt7CheckIfPhoneNumberExistsRoute': (body, state) => {
    if (!findByPhone(state, body.phoneNumber)) throw new Refusal('USER_PHONE_DOES_NOT_EXIST');
  },
  'vt7VersionSevenAuthCall/vt7RegisterRouteWithRecaptcha': (body, state, caller) => {
    const username = text(body.username).trim();
    if (!username || find(state, member => member.profile.username.toLowerCase() === username.toLowerCase()))
      throw new Refusal('INVALID_USERNAME');
    const member = newMember({userID: state.nextID(), username, now: state.now()});
    member.profile.country_created_from = text(body.countryCreatedFrom);
    member.deviceToken = text(body.deviceToken) || undefined;
    state.members.push(member);
    return signIn(member, state, deviceOf(body, caller));
  },
  'vt7AuthCall/vt7LoginByEmailRoute': (body, state, caller) => {
    const member = findByEmail(state, body.email);
    if (!member || !member.password || member.password !== body.password) throw new Refusal('INVALID_USERNAME_PASSWORD');
    return signIn(member, state, deviceOf(body, caller));
  },
  'vt7AuthCall/vt7CheckSMSUserStatusRoute': (body, state) => ({
    result: {code: findByPhone(state, body.phoneNumber) ? 'USER_PHONE_EXISTS' : 'USER_PHONE_DOES_NOT_EXIST', message: ''},
  }),
  'vt7AuthCall/vt7LoginBySMSRoute': (body, state, caller) => {
    const member = findByPhone(state, body.phoneNumber);
    if (!member) throw new Refusal('USER_PHONE_DOES_NOT_EXIST');
    return signIn(member, state, deviceOf(body, caller));
  },
  'vt7AuthCall/vt7CheckAppleUserStatusRoute': (body, state) => {
    if (!text(body.identityToken)) throw new Refusal('APPLE_SERVER_NOT_VERIFIED');
    const isKnown = find(state, member => member.appleUserID !== '' && member.appleUserID === body.appleUserID);
    return {result: {code: isKnown ? 'USER_APPLE_EXISTS' : 'USER_APPLE_DOES_NOT_EXIST', message: ''}};
  },
  'vt7AuthCall/vt7LoginByAppleRoute': (body, state, caller) => {
    const member = find(state, each => each.appleUserID !== '' && each.appleUserID === body.appleUserID);
    if (!member) throw new Refusal('USER_APPLE_DOES_NOT_EXIST');
    return signIn(member, state, deviceOf(body, caller));
  },
  'vt7AuthCall/vt7LoginByFacebookRoute': (body, state, caller) => {
    const member = find(state, each => each.facebookToken !== '' && each.facebookToken === body.accessToken);
    if (!member) throw new Refusal('PROVIDER_ACCOUNT_NOT_EXISTS');
    return signIn(member, state, deviceOf(body, caller));
  },

  'vt7PasswordCall/vt7RequestPasswordRouteWithRecaptcha': (body, state) => {
    const member = findByEmail(state, body.email);
    if (!member) throw new Refusal('EMAIL_NOT_EXISTS');
    state.mailCode(member.email, 'Reset your password', `reset ${member.uuid}`);
    return {user_id: member.userID, uuid: member.uuid};
  },
  'vt7PasswordCall/vt7CheckPasswordCodeRoute': (body, state) => {
    const member = state.memberByUUID(body.userID);
    const code = state.codes.get(`reset ${member.uuid}`);
    if (!code) throw new Refusal('RESET_CODE_NOT_EXISTS');
    if (code !== body.code) throw new Refusal('INVALID_RESET_CODE');
    state.checkAccount(member);
    return {access_token: `reset-${member.uuid}-${code}`};
  },
  'vt7PasswordCall/vt7UpdatePasswordNewPublicRoute': (body, state, {token}) => {
    const member = state.member(body.userID);
    const code = state.codes.get(`reset ${member.uuid}`);
    if (!code) throw new Refusal('RESET_CODE_NOT_EXISTS');
    if (code !== body.forgetCheckCode || token !== `reset-${member.uuid}-${code}`) throw new Refusal('INVALID_RESET_CODE');
    member.password = state.checkPassword(body.password);
    state.codes.delete(`reset ${member.uuid}`);
  },
};
