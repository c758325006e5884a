import {getRecaptchaPage} from './recaptchaPage';

type Options = Record<'callback' | 'expired-callback' | 'error-callback', (token?: string) => void> & {sitekey: string};

/** Runs the page as a phone does, with a stand-in for the service's script. */
const open = (size: 'normal' | 'invisible') => {
  const frame = document.body.appendChild(document.createElement('iframe'));
  const page = frame.contentWindow as unknown as Window & Record<string, unknown>;
  const told: unknown[] = [];
  page.ReactNativeWebView = {postMessage: (text: string) => told.push(JSON.parse(text))};
  page.document.write(getRecaptchaPage({siteKey: 'key</script>', language: 'ar', size}));
  const render = jest.fn((_place: string, _options: Options) => 7);
  const execute = jest.fn();
  page.grecaptcha = {render, execute};
  const script = page.document.querySelector<HTMLScriptElement>('script[src]');
  const whenLoaded = new URL(script?.src ?? '').searchParams.get('onload') ?? '';
  (page[whenLoaded] as () => void)();
  const [place, options] = render.mock.calls[0] ?? [];
  return {place: page.document.getElementById(place ?? ''), options, execute, told, script};
};

test('the check starts with the script of the service and tells its endings', () => {
  const {place, options, execute, told, script} = open('normal');
  expect(place).not.toBeNull();
  expect(options?.sitekey).toBe('key</script>');
  expect(execute).not.toHaveBeenCalled();
  options?.callback('token');
  options?.['expired-callback']();
  options?.['error-callback']();
  script?.onerror?.('');
  expect(told).toEqual([{event: 'verify', token: 'token'}, {event: 'expire'}, {event: 'error'}, {event: 'error'}]);
});

test('an invisible check runs at once', () => expect(open('invisible').execute).toHaveBeenCalledWith(7));
