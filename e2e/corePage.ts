import {openErrorPopUp} from '../src/shell/popups/notices';
import 'expo';
import {autorun, type IObservableValue} from 'mobx';
import {AppRegistry} from 'react-native';
import {connectApplication} from '../src/app/connect';
import {setUserDataFromMMKV} from '../src/app/UserSessionData';
import {callEndpoint} from '../src/core/api/callEndpoint';
import {PrivateAPIAdapter, privateEndpoints} from '../src/core/api/PrivateAPIAdapter';
import {PublicAPIAdapter, publicEndpoints} from '../src/core/api/PublicAPIAdapter';
import {streamToBox} from '../src/core/realtime/realtimeAccess';
import {getTypingStore, isTypingUUID$$} from '../src/core/realtime/TypingStore';
import {getTypingStoreHalviras, isTypingHalvirasUUID$$} from '../src/core/realtime/TypingStoreHalviras';
import {MMKVStorageAdapter} from '../src/core/storage/MMKVStorageAdapter';
import {StorageKeys} from '../src/core/storage/StorageKeys';
import {getAppUnderMaintenanceStore} from '../src/shell/gates/AppUnderMaintenanceStore';
import {getModalStore} from '../src/shell/popups/ModalStore';

connectApplication();

const typing = {
  conversation: {getStore: getTypingStore, isTyping: isTypingUUID$$},
  matchmaker: {getStore: getTypingStoreHalviras, isTyping: isTypingHalvirasUUID$$},
};

/** What core.spec.ts drives in a page that draws nothing until it is told to. */
const core = {
  /** With all that it draws. */
  startApplication: () => void require('../index'),

  /** The section of the development page that the address names. */
  showKit: () => {
    AppRegistry.registerComponent('Kit', () => require('../src/app/kit/KitPage').KitPage);
    AppRegistry.runApplication('Kit', {rootTag: document.getElementById('root')});
  },

  MMKVStorageAdapter,
  PrivateAPIAdapter,
  PublicAPIAdapter,
  StorageKeys,
  getAppUnderMaintenanceStore,
  getModalStore,
  openErrorPopUp,
  typing,

  /** A value as long as a page shows it. */
  watch: <Value>(box: Pick<IObservableValue<Value>, 'get'>) => {
    autorun(() => void box.get());
    return box;
  },
  streamToBox,

  signIn: async (email: string) => {
    const reply = await PublicAPIAdapter.loginByEmail(email, 'salaam123', 'device');
    const member = reply?.data?.personal;
    if (!member) throw new Error(`${email} could not sign in`);
    setUserDataFromMMKV({userID: member.user_id, uuid: member.uuid, userAccessToken: member.access_token, userState: 'social'});
    return {userID: member.user_id, uuid: member.uuid};
  },

  /** Sends every operation there is, each with an empty body. */
  callEverything: async () => {
    const call = (type: 'PUBLIC' | 'PRIVATE', endpoints: typeof publicEndpoints | typeof privateEndpoints) =>
      Object.entries(endpoints).map(([name, endpoint]) => callEndpoint(type, name, {...endpoint, body: () => ({})}, []));
    await Promise.all([...call('PUBLIC', publicEndpoints), ...call('PRIVATE', privateEndpoints)]);
  },
};

export type Core = typeof core;
Object.assign(globalThis, {core});
