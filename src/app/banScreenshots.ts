import {reaction} from 'mobx';
import {AppUtilities} from '../core/AppUtilities';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getPage} from '../shell/navigation/pageTable';

const isPrivate = () => getAlbumStoreState().isAlbumOpened || getPage(getNavigationStore().currentPage)?.isPrivate === true;

/** For as long as something private is in view, however the member came there. Returns how to end it. */
export const banScreenshots = () =>
  reaction(isPrivate, isBanned => (isBanned ? AppUtilities.disableScreenshot() : AppUtilities.enableScreenshot()), {fireImmediately: true});
