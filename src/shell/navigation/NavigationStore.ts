import {makeAutoObservable} from 'mobx';
import {isSameID} from '../../core/ids';
import {session} from '../../core/session';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {reportScreenView} from '../../platform/reports/screenViews';
import {getSafeViewStore, setSafeAreaInsets} from '../frame/SafeView';
import {getGlobalStore} from '../GlobalStore';
import {getCurrentRoute, goBack, isPageOf, listenToOwnMoves, navigateTo, type PageParams, push, resetTo} from './container';
import type {PageName, Pages} from './pageTable';
import {postPageTransition} from './pageTransitions';
import {getTabStore} from './TabStore';
import {isInboxTab, isMainTab, isNotificationTab, NOTIFICATION_SCREEN_NAMES} from './tabs';

export {changeCurrentRouteParams, getCurrentRoute, navigationRef} from './container';

const TABS_BESIDE_HOME = ['inboxSided', 'inboxNew', 'halvirasInbox', 'halvirasServices', 'favorites'];

const logScreenView = (page: string) => {
  reportScreenView(page).catch(() => {});
};

/** Parameters may be left out, or empty, where the page needs none. */
type Opening<Name extends PageName> = undefined extends Pages[Name]
  ? [params?: Exclude<Pages[Name], undefined> | Record<string, never>, reset?: boolean]
  : [params: Pages[Name], reset?: boolean];

/** Every change of the page that a member sees goes through here. */
export class Navigation {
  private page = 'auth';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
    listenToOwnMoves(previousPage => this.followContainer(previousPage));
  }

  /** What is in view: a page or, of one with tabs, the tab. */
  get currentPage(): string {
    const {selectedTab, inboxSelectedTab, notificationSelectedTab} = getTabStore();
    const page = this.page === 'main' ? selectedTab : this.page;
    if (page === 'inbox') return inboxSelectedTab;
    return page === 'notification' ? notificationSelectedTab : page;
  }

  setCurrentPage(page: string) {
    // Some colours depend on the page before.
    getSafeViewStore().setSafeViewColorsOnPage(page);
    this.page = page;
  }

  /** A plain change of the tab or page: no guard, no steps. */
  navigate(screen: string, params: PageParams = {}) {
    this.setCurrentPage(screen);
    navigateTo(screen, params);
    logScreenView(screen);
  }

  async toPage<Name extends PageName>(page: Name, ...[given, reset = false]: Opening<Name>): Promise<void> {
    const params: PageParams = given ?? {};
    // Links and messages can name the member.
    if (page === 'profile' && session.isMember && isSameID(params.userID, session.userID)) return this.toPage('personal', {}, reset);
    const {canContinue, previousPage} = this.prePageTransition(page, params, reset);
    if (!canContinue) return;
    try {
      if (page === 'profile') {
        const peerID = Number(params.userID ?? -1);
        if (!(peerID > 0)) return;
        getGlobalStore().setUserProfileID(peerID);
      }
      this.show(page, params);
      postPageTransition(page, previousPage);
    } catch (error) {
      if (__DEV__) console.warn('toPage', error);
    }
  }

  async toPrevPage() {
    const current = getCurrentRoute();
    const tabs = getTabStore();
    if (TABS_BESIDE_HOME.includes(current)) {
      tabs.setSelectedTab('mainSearchTab');
      this.navigate('main', {screen: 'mainSearchTab'});
      postPageTransition('main', current);
      return;
    }
    if (current === 'mainSearchTab') tabs.setSelectedTab('mainSearchTab');
    if (NOTIFICATION_SCREEN_NAMES.includes(current)) {
      const tab = tabs.selectedTab;
      await this.toPage('main', {screen: tab}, true);
      tabs.setSelectedTab(tab);
      return;
    }
    const language = getAppLanguageStore();
    if (language.hasChangedLanguageDirection && current === 'setting') {
      await this.toPage('main', {screen: 'main'}, true);
      return;
    }
    goBack();
    this.followBackStep(current);
  }

  private prePageTransition(page: string, params: PageParams, reset: boolean) {
    logScreenView(page);
    if (reset) {
      getTabStore().resetTabs();
      this.setCurrentPage(page);
      resetTo(page, params);
      // All pages are laid out anew.
      getAppLanguageStore().setHasChangedLanguageDirection(false);
      return {canContinue: false, previousPage: ''};
    }
    const previousPage = getCurrentRoute();
    return {canContinue: previousPage !== page || isOtherPeer(page, params), previousPage};
  }

  private show(page: string, params: PageParams) {
    const tabs = getTabStore();
    if (isInboxTab(page)) {
      tabs.setSelectedTab('inbox');
      tabs.setInboxSelectedTab(page);
    } else if (isMainTab(page)) tabs.setSelectedTab(page);
    else if (isNotificationTab(page)) tabs.setNotificationSelectedTab(page);

    if (['match_accept', 'match_reject', 'match_request'].includes(page)) this.redirectToPage('notification', {screen: 'matches'});
    else this.redirectToPage(page, params);
  }

  private redirectToPage(page: string, params: PageParams) {
    this.setCurrentPage(page);
    push(page, params);
    void setSafeAreaInsets();
  }

  private followBackStep(previousPage: string) {
    const page = getCurrentRoute();
    this.setCurrentPage(page);
    postPageTransition(page, previousPage);
    logScreenView(page);
  }

  /** The tab bars draw the store's choice, so it follows too. */
  private followContainer(previousPage: string) {
    const page = getCurrentRoute();
    const tabs = getTabStore();
    if (isInboxTab(page)) {
      tabs.setSelectedTab('inbox');
      tabs.setInboxSelectedTab(page);
    } else if (isMainTab(page)) tabs.setSelectedTab(page);
    if (isNotificationTab(page)) tabs.setNotificationSelectedTab(page);
    // The notifications open on their first tab again.
    else if (isNotificationTab(previousPage)) tabs.setNotificationSelectedTab('general');
    this.followBackStep(previousPage);
  }
}

/** The same page again is a new one when it shows somebody else. */
const isOtherPeer = (page: string, params: PageParams) => {
  const {conversationPeerID, halvirasConversationType, halvirasHalviraUUID, halvirasPeerUUID} = getGlobalStore();
  if (page === 'conversation') return conversationPeerID !== Number(params.userID ?? 0);
  if (page === 'profile') return !isPageOf(page, Number(params.userID));
  if (page !== `halviras${halvirasConversationType}`) return false;
  const isOtherMatchmaker = halvirasHalviraUUID !== (params.halviraUUID ?? '');
  return isOtherMatchmaker || (page === 'halviras102' && halvirasPeerUUID !== (params.peerUUID ?? ''));
};

let store: Navigation | undefined;
export const getNavigationStore = () => (store ??= new Navigation());
