import {makeAutoObservable} from 'mobx';
import {memberStore} from '../core/memberStores';

export type ConditionsTab = 'PICTURE' | 'DESCRIPTION';

/** Which conditions are shown, and to whom the member goes back. */
export class ConditionModel {
  activeTab: ConditionsTab = 'PICTURE';
  placeEnteredFrom: '' | 'PICTURE' | 'DESCRIPTION' | 'UPLOAD_TUTORIAL' = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setActiveTab(tab: ConditionsTab) {
    this.activeTab = tab;
  }

  setPlaceEnteredFrom(place: ConditionModel['placeEnteredFrom']) {
    this.placeEnteredFrom = place;
  }

  openPictureConditions() {
    this.activeTab = 'PICTURE';
  }

  openDescriptionConditions() {
    this.activeTab = 'DESCRIPTION';
  }
}

export const getConditionsStore = memberStore(() => new ConditionModel());
