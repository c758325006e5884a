import {act, render} from '@testing-library/react';
import {AppTranslations} from '../i18n/AppTranslations';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNoConnectionStore} from '../shell/gates/NoConnectionStore';
import {getDropDownStore} from '../shell/popups/DropDownStore';
import {openErrorPopUp} from '../shell/popups/notices';
import {getWebViewStore} from '../shell/popups/WebViewStore';
import {Application} from './Application';

jest.mock('../platform/view/animationFile', () => ({AnimatedLottieView: () => '(animation)'}));
jest.mock('../platform/view/webPage', () => ({WebPage: () => '(web page)'}));

window.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

test('what must be dealt with first lies on top', async () => {
  AppTranslations.setLanguage('ENG');
  await act(async () => {
    render(<Application />);
  });
  await act(async () => {
    getGlobalStore().setAppLoaded(true);
    getNoConnectionStore().setInernetConnection(false);
    getGlobalStore().openLoading();
    openErrorPopUp();
    getDropDownStore().openDropDown({values: [{key: '1', AR: '', ENG: '(choice)', FR: '', TR: ''}], changeAction: () => {}});
    getWebViewStore().setURL('https://example.com');
    getWebViewStore().setShouldShow(true);
  });
  const fromBottomToTop = [
    'I swear to Allah',
    '(web page)',
    '(choice)',
    'There was an error',
    '(animation)', // the loading blocker
    '#1 Marriage App',
    'Lost Connection',
  ];
  const drawn = document.body.textContent ?? '';
  const places = fromBottomToTop.map(text => drawn.indexOf(text));
  expect(places).not.toContain(-1);
  expect(places).toEqual([...places].sort((a, b) => a - b));
});
