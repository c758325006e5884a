import {handleFromVerificationCode} from '../accounts/verification/emailProgress';
import {session} from '../core/session';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {uncoverPages} from '../notifications/banner/uncoverPages';
import {incomingLinks} from '../platform/system/incomingLinks';
import {getNavigationStore} from '../shell/navigation/NavigationStore';

type ProfileLink = {userID: number; userUUID: string};

const PROFILE_LINK = /^halvira:\/\/app\/profile\/(\d+)\/([A-Za-z\d-]+)\/?$/;

/** Links come from outside: only a well-formed profile address is one. */
export const parseProfileLink = (address: string): ProfileLink | undefined => {
  const [, id = '', userUUID = ''] = address.match(PROFILE_LINK) ?? [];
  const userID = Number(id);
  return userID > 0 && Number.isSafeInteger(userID) ? {userID, userUUID} : undefined;
};

export class DeepLinkingStore {
  private isMemberLoaded = false;
  /** The newest link that came before the member's pages were there. */
  private waiting: ProfileLink | undefined;
  private hasReadInitialLink = false;
  /** The newest one opened while the application was still starting. */
  private earlyLink: string | undefined;

  /** The link that started the application has been opened or dropped. */
  get isInitialLinkUsed() {
    return this.hasReadInitialLink && !this.waiting;
  }

  async startDeepLinking() {
    // The system names the link again after a restart within the application.
    const isUsed = MMKVStorageAdapter.cacheCallGetIsInitialLinkUsed();
    MMKVStorageAdapter.cacheCallSetIsInitialLinkUsed(false);
    const initial = isUsed ? null : await incomingLinks.getInitial().catch(() => null);
    const address = this.earlyLink ?? initial;
    this.hasReadInitialLink = true;
    if (address) await this.navigate(address);
  }

  /** From the very start. Until it is known who is signed in, a link waits. */
  addDeepLinkListener() {
    incomingLinks.listen(url => this.handleOpenURL({url}));
  }

  handleOpenURL(event?: {url?: string}) {
    if (!event?.url) return;
    if (this.hasReadInitialLink) void this.navigate(event.url);
    else this.earlyLink = event.url;
  }

  /** Links are for members: a visitor's is dropped, not kept for whoever signs in next. */
  async navigate(address: string) {
    if (!session.accessToken) return;
    const profile = parseProfileLink(address);
    if (profile) {
      this.waiting = profile;
      if (this.isMemberLoaded) this.openProfileLink();
      return;
    }
    if (address.includes('verification-code')) await handleFromVerificationCode(address);
  }

  /** The member's pages are there: what waited for them opens. */
  openProfileLink() {
    this.isMemberLoaded = true;
    const link = this.waiting;
    this.waiting = undefined;
    if (!link) return;
    uncoverPages();
    void getNavigationStore().toPage('profile', link);
  }

  dropProfileLink() {
    this.isMemberLoaded = false;
    this.waiting = undefined;
  }
}

let store: DeepLinkingStore | undefined;
export const getDeepLinkingStore = () => (store ??= new DeepLinkingStore());
