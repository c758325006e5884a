import {makeAutoObservable, observableRef} from 'mobx';
import {keepReadingDirection} from '../../i18n/readingDirection';
import type {PictureSource} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';

export type AlertType = 'success' | 'info';

export type NotificationAlertRequest = {
  /** The empty text for none. */
  title: string;
  message: string;
  titleNumberOfLines: number;
  messageNumberOfLines: number;
  alertType: AlertType;
  onTapped: () => void;
  /** An address, or a picture of the image table. */
  avatar: PictureSource | string;
  /** The member looks at what it announces. */
  isNeedless?: () => boolean;
};

/** The banner that drops down over whatever page is shown. */
export class NotificationAlertStore {
  /** Shows what stands here. Null while no banner is mounted. */
  dropdownAlertRef: ((alertType: AlertType) => void) | null = null;
  titleNumberOfLines = 1;
  messageNumberOfLines = 2;
  avatar: NotificationAlertRequest['avatar'] = '';
  onTap = () => {};
  isNeedless = () => false;
  title = '';
  message = '';

  constructor() {
    makeAutoObservable(
      this,
      {dropdownAlertRef: observableRef, onTap: observableRef, isNeedless: observableRef, avatar: observableRef},
      {autoBind: true},
    );
  }

  get getImageSource(): PictureSource {
    const {avatar} = this;
    if (typeof avatar !== 'string') return avatar;
    return avatar ? {uri: avatar} : vt7Images.AvatarHalvobeGCC;
  }

  setDropdownAlertRef(value: NotificationAlertStore['dropdownAlertRef']) {
    this.dropdownAlertRef = value;
  }

  showAlert({onTapped, alertType, message, isNeedless = () => false, ...request}: NotificationAlertRequest) {
    if (!this.dropdownAlertRef || isNeedless()) return;
    Object.assign(this, request, {isNeedless, message: keepReadingDirection(message), onTap: onTapped});
    this.dropdownAlertRef(alertType);
  }
}

let store: NotificationAlertStore | undefined;
export const getNotificationAlertStore = () => (store ??= new NotificationAlertStore());
