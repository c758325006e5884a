import {makeAutoObservable} from 'mobx';
import {TUTORIAL_PAGE_FOUR, TUTORIAL_PAGE_ONE} from '../../config/constants';
import {isDefinedString} from '../../core/checks';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';

/** Shown once on each phone, before anybody has signed in there. */
export class TutorialStore {
  shouldShowTutorial = false;
  tutorialPage = TUTORIAL_PAGE_ONE;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  checkShowTutorial(userState: string) {
    this.shouldShowTutorial = MMKVStorageAdapter.cacheCallGetShouldShowTutorial() === null && !isDefinedString(userState);
    if (this.shouldShowTutorial) this.setTutorialPage(TUTORIAL_PAGE_ONE);
  }

  setShouldShowTutorial(value: boolean) {
    this.shouldShowTutorial = value;
    MMKVStorageAdapter.cacheCallSetShouldShowTutorial(false);
  }

  changeTutorialPage(direction: 'INCREMENT' | 'DECREMENT') {
    if (direction === 'DECREMENT' && this.tutorialPage <= TUTORIAL_PAGE_ONE) return;
    this.tutorialPage += direction === 'DECREMENT' ? -1 : 1;
    if (this.tutorialPage > TUTORIAL_PAGE_FOUR) this.setShouldShowTutorial(false);
  }

  setTutorialPage(page: number) {
    this.tutorialPage = page;
  }
}

let store: TutorialStore | undefined;
export const getTutorialStore = () => (store ??= new TutorialStore());
