import {fireEvent, render, screen} from '@testing-library/react';
import {getAlbumStoreState} from '../profiles/album/AlbumStoreState';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getConditionsStore} from '../settings/ConditionsStore';
import {getRateUsStore} from '../settings/rating/RateUsStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {PageHeader} from '../shell/navigation/PageHeader';
import {getModalStore} from '../shell/popups/ModalStore';
import {connectApplication} from './connect';
import {onBackPress} from './onBackPress';

connectApplication();

const pressArrow = () => {
  render(<PageHeader title="SETTINGS" />);
  fireEvent.click(screen.getByRole('button'));
};

const edit = (hasChanged: boolean) => () => {
  getPersonalStore().setIsEditing(true);
  jest.spyOn(getPersonalStore(), 'hasEditedProfile', 'get').mockReturnValue(hasChanged);
};

beforeEach(() => {
  getModalStore().resetPopUpsInCaseBlocked();
  getAlbumStoreState().closeAlbum();
  getPersonalStore().setIsEditing(false);
  getGlobalStore().isAppLoaded = true;
});

const ways: [string, () => unknown][] = [
  ["the header's arrow", pressArrow],
  ["the phone's button", onBackPress],
];

const cases: [string, string, () => void, string[]][] = [
  ['the profile leads a page back', 'personal', () => {}, ['page before']],
  ['the profile ends an editing without changes', 'personal', edit(false), []],
  ['the profile asks about changes', 'personal', edit(true), ['CONFIRM_EDIT_PROFILE_CANCEL', 'editing']],
  [
    'the conditions leads to the picture editor it was opened from',
    'conditions',
    () => getConditionsStore().setPlaceEnteredFrom('PICTURE'),
    ['page before', 'album'],
  ],
  [
    'the conditions of descriptions leads a page back',
    'conditions',
    () => getConditionsStore().setPlaceEnteredFrom('DESCRIPTION'),
    ['page before'],
  ],
  ['a conversation thinks of the rating', 'conversation', () => {}, ['page before', 'rating']],
];

test.each(ways.flatMap(([way, press]) => cases.map(([name, ...rest]) => [way, name, press, ...rest] as const)))(
  '%s, %s',
  async (_way, _case, press, page, prepare, expected) => {
    const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
    const rate = jest.spyOn(getRateUsStore(), 'checkIfShouldShowRateUsPopup').mockResolvedValue();
    getNavigationStore().setCurrentPage(page);
    prepare();
    press();
    const results = [
      back.mock.calls.length === 1 && 'page before',
      getModalStore().modalToShow.modalType && getModalStore().modalTitle,
      getPersonalStore().isEditing && 'editing',
      getAlbumStoreState().isAlbumOpened && 'album',
      rate.mock.calls.length === 1 && 'rating',
    ];
    expect(results.filter(Boolean)).toEqual(expected);
  },
);
