import {act, fireEvent, render, screen} from '@testing-library/react';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {Routes} from '../shell/navigation/Routes';
import {getTabStore} from '../shell/navigation/TabStore';
import {connectApplication} from './connect';

jest.mock('../platform/view/animationFile', () => ({AnimatedLottieView: () => null}));

window.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

const press = (name: RegExp) => act(async () => void fireEvent.click(screen.getByRole('tab', {name})));
const readSelected = () => screen.getAllByRole('tab', {selected: true}).map(tab => tab.textContent);
const readTitles = () => screen.getAllByRole('heading').map(title => title.textContent);

// Each page's code loads when it is first opened.
jest.setTimeout(30_000);
connectApplication();
beforeEach(async () => {
  getAppLanguageStore().setAppLanguage('ENG', false);
  render(<Routes />);
  await act(async () => void getNavigationStore().toPage('main', {screen: 'main'}, true));
});

test('the bars show the tab that is pressed, and the one that the store names', async () => {
  await press(/^Inbox/);
  await press(/^Requests/);
  expect([readSelected().sort(), readTitles(), getNavigationStore().currentPage]).toEqual([['Inbox', 'Requests'], ['Inbox'], 'inboxNew']);
  await press(/^Favorites/);
  await press(/^Inbox/);
  expect(getNavigationStore().currentPage).toBe('inboxNew');
  await act(async () => getTabStore().setSelectedTab('halvirasServices'));
  expect(readSelected()).toContain('Halviras');
});

test.each([
  [{inboxSided: 2, inboxNew: 0, halvirasInbox: 99}, '99'],
  [{inboxSided: 2, inboxNew: 3, halvirasInbox: 0}, '5'],
  [{inboxSided: 0, inboxNew: 0, halvirasInbox: 0}, ''],
])('the inbox button counts all that is unread, up to 99: %j', async (counts: Record<string, number>, shown) => {
  jest.spyOn(getTabStore(), 'getInboxTabBadgeCount').mockImplementation(tab => counts[tab] ?? 0);
  await act(async () => void getNavigationStore().toPage('main', {screen: 'main'}, true));
  expect(screen.getByRole('tab', {name: /^Inbox/}).textContent).toBe(`Inbox${shown}`);
});
