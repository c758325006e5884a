import {makeAutoObservable, observableRef} from 'mobx';
import type {LocalizedOption} from '../../core/location/countries';

export class DropDownStore {
  dropDownValues: LocalizedOption[] = [];
  onDropDownValueChanged: ((key: string) => void) | undefined = undefined;
  isDropDownOpened = false;

  constructor() {
    makeAutoObservable(this, {dropDownValues: observableRef, onDropDownValueChanged: observableRef}, {autoBind: true});
  }

  openDropDown({values, changeAction}: {values: LocalizedOption[]; changeAction: (key: string) => void}) {
    this.dropDownValues = values;
    this.onDropDownValueChanged = changeAction;
    this.isDropDownOpened = true;
  }

  closeDropDown() {
    this.dropDownValues = [];
    this.onDropDownValueChanged = undefined;
    this.isDropDownOpened = false;
  }
}

let store: DropDownStore | undefined;
export const getDropDownStore = () => (store ??= new DropDownStore());
