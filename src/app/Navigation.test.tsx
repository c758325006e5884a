import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer, StackActions} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, cleanup, render} from '@testing-library/react';
import {AppUtilities} from '../core/AppUtilities';
import {session} from '../core/session';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getCurrentRoute, getNavigationStore, navigationRef} from '../shell/navigation/NavigationStore';
import {getStackScreens} from '../shell/navigation/pageTable';
import {getTabStore} from '../shell/navigation/TabStore';
import {inboxTabs, mainTabs, notificationTabs} from '../shell/navigation/tabs';
import {banScreenshots} from './banScreenshots';
import {connectApplication} from './connect';

window.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

connectApplication();

const Nothing = () => null;
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const InboxTabs = () => (
  <Tab.Navigator initialRouteName={getTabStore().inboxSelectedTab} tabBar={Nothing}>
    {inboxTabs.map(name => (
      <Tab.Screen key={name} name={name} component={Nothing} />
    ))}
  </Tab.Navigator>
);
const MainTabs = () => (
  <Tab.Navigator initialRouteName={getTabStore().selectedTab} tabBar={Nothing}>
    {mainTabs.map(name => (
      <Tab.Screen key={name} name={name} component={name === 'inbox' ? InboxTabs : Nothing} />
    ))}
  </Tab.Navigator>
);
const NotificationTabs = () => (
  <Tab.Navigator tabBar={Nothing}>
    {notificationTabs.map(name => (
      <Tab.Screen key={name} name={name} component={Nothing} />
    ))}
  </Tab.Navigator>
);
const screens: Record<string, () => React.ReactNode> = {main: MainTabs, notification: NotificationTabs};

const pages = () => navigationRef.getRootState()?.routes.map(({name}) => name);
const store = getNavigationStore();
const go = (page: string, params?: Record<string, unknown>, reset?: boolean) =>
  act(async () => void store.toPage(page as 'main', params, reset));
const back = () => act(async () => void store.toPrevPage());

beforeEach(async () => {
  getAppLanguageStore().setHasChangedLanguageDirection(false);
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        {getStackScreens().map(([name]) => (
          <Stack.Screen key={name} name={name} component={screens[name] ?? Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await go('main', {screen: 'main'}, true);
});
afterEach(cleanup);

test.each([
  ['a page once more', 'setting', {}, ['main', 'setting']],
  ['a conversation with the same peer', 'conversation', {userID: 12}, ['main', 'conversation']],
  ['the profile of the same member', 'profile', {userID: 12}, ['main', 'profile']],
])('%s is not opened twice', async (_case, page, params, expected) => {
  await go(page, params);
  getGlobalStore().setConversationParameters(12, 1, 'u');
  await go(page, params);
  expect(pages()).toEqual(expected);
});

test.each([
  ['another peer', 'conversation', {userID: 13}, ['main', 'conversation', 'conversation'], 'conversation'],
  ['nobody', 'profile', {userID: 0}, ['main', 'conversation'], 'conversation'],
  ['the own profile', 'profile', {userID: '7'}, ['main', 'conversation', 'personal'], 'personal'],
  ['a name from outside', 'nonsense', {}, ['main', 'conversation'], 'nonsense'],
  ['a tab', 'inboxNew', {}, ['main', 'conversation', 'main'], 'inboxNew'],
  ['a reveal request', 'match_request', {}, ['main', 'conversation', 'notification'], 'matches'],
])('from a conversation to %s', async (_case, page, params, expected, currentPage) => {
  session.setMember({userID: 7, uuid: 'own', gender: 'm'});
  await go('conversation', {userID: 12});
  getGlobalStore().setConversationParameters(12, 1, 'u');
  await go(page, params);
  expect(pages()).toEqual(expected);
  expect(store.currentPage).toBe(currentPage);
});

test('from one profile to another', async () => {
  await go('profile', {userID: 12});
  await go('profile', {userID: 13});
  expect(pages()).toEqual(['main', 'profile', 'profile']);
});

test('a reveal request shows its own tab', async () => {
  await go('match_request');
  expect([getCurrentRoute(), getTabStore().notificationSelectedTab]).toEqual(['matches', 'matches']);
});

const openTab = async (tab: 'inbox' | 'favorites') => {
  getTabStore().setSelectedTab(tab);
  await act(async () => store.navigate(tab));
};

test.each<[string, () => Promise<unknown>, string[], string, string]>([
  ['a tab shows the home tab, without another set of tabs', () => openTab('favorites'), ['main'], 'mainSearchTab', 'mainSearchTab'],
  ['the inbox too', () => openTab('inbox'), ['main'], 'mainSearchTab', 'mainSearchTab'],
  ['a page uncovers the one before', () => go('setting'), ['main'], 'mainSearchTab', 'mainSearchTab'],
  [
    'the notifications returns to the tab chosen before',
    async () => {
      await openTab('inbox');
      await go('notification');
    },
    ['main'],
    'inboxSided',
    'inboxSided',
  ],
  [
    'the settings starts afresh after a change of direction',
    async () => {
      await openTab('favorites');
      await go('setting');
      getAppLanguageStore().setHasChangedLanguageDirection(true);
    },
    ['main'],
    'mainSearchTab',
    'mainSearchTab',
  ],
])('back from %s', async (_case, prepare, expected, route, currentPage) => {
  await prepare();
  await back();
  expect(pages()).toEqual(expected);
  expect([getCurrentRoute(), store.currentPage]).toEqual([route, currentPage]);
});

test('screenshots are banned for as long as others are in view, however the member came there', async () => {
  let isBanned: boolean | undefined;
  jest.spyOn(AppUtilities, 'disableScreenshot').mockImplementation(() => void (isBanned = true));
  jest.spyOn(AppUtilities, 'enableScreenshot').mockImplementation(() => void (isBanned = false));
  const endBan = banScreenshots();
  const steps: [string, () => Promise<unknown>, boolean][] = [
    ['the chats, by their tab', () => openTab('inbox'), true],
    ['a chat', () => go('conversation', {userID: 12}), true],
    ['the chats again', back, true],
    ['the favorites, by their tab', () => openTab('favorites'), false],
    ['the own profile', () => go('personal'), false],
    ['a request to see pictures', () => go('match_request'), true],
    ['the tab beside it', () => go('general'), false],
  ];
  for (const [place, move, expected] of steps) {
    await move();
    expect([place, isBanned]).toEqual([place, expected]);
  }
  endBan();
});

test('when the container goes back by itself, the model follows once', async () => {
  await go('conversation', {userID: 12});
  const follow = jest.spyOn(store, 'setCurrentPage');
  await act(async () => navigationRef.goBack());
  expect(store.currentPage).toBe('mainSearchTab');
  expect(follow).toHaveBeenCalledTimes(1);
});

test('who swipes the notifications away finds their first tab chosen the next time', async () => {
  await go('notification');
  getTabStore().setNotificationSelectedTab('viewers');
  await act(async () => store.navigate('viewers'));
  await act(async () => navigationRef.dispatch(StackActions.pop()));
  expect([pages(), getTabStore().notificationSelectedTab]).toEqual([['main'], 'general']);
});
