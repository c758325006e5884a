import {getAppConfig} from '../../config/AppConfig';
import {WebViewStore} from './WebViewStore';

test.each([
  ['https://example.com/terms', 'http://localhost:3000/', true],
  ['http://localhost:3000/terms', 'http://localhost:3000/', true],
  ['http://example.com/terms', 'https://api.example.com/', false],
  ['javascript:alert(1)', 'http://localhost:3000/', false],
  ['file:///data/user/0/secrets', 'http://localhost:3000/', false],
  ['', 'http://localhost:3000/', false],
])('%s beside the server %s', (address, APIURL, isShown) => {
  jest.replaceProperty(getAppConfig(), 'APIURL', APIURL);
  const store = new WebViewStore();
  store.setURL('https://example.com/before');
  store.setURL(address);
  store.setShouldShow(true);
  expect([store.shouldShow, store.URL]).toEqual([isShown, isShown ? address : '']);
});
