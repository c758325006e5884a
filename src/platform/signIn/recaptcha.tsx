import {type ComponentType, type ReactNode, useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';

export type RecaptchaCheckProps = {
  siteKey: string;
  /** The address that the key is registered for. */
  baseURL: string;
  /** A code that the service knows; empty for the device's language. */
  language: string;
  /** "normal" shows a box to tick; "invisible" asks only those whom the service doubts. */
  size: 'normal' | 'invisible';
  onVerify: (token: string) => void;
  onExpire: () => void;
  onError: () => void;
  /** Shown until the page of the service is there. */
  loading: ReactNode;
};

type Message = {event: 'verify' | 'expire' | 'error'; token?: string};

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: 'transparent'}});

/** A value inside a script: "<" could otherwise end it. */
const toScript = (value: string) => JSON.stringify(value).replace(/</g, '\\u003c');

const getPage = ({siteKey, language, size}: Pick<RecaptchaCheckProps, 'siteKey' | 'language' | 'size'>) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body {display: flex; align-items: center; justify-content: center; min-height: 95vh; margin: 0}</style>
<div id="check"></div>
<script>
  const tell = (event, token) => window.ReactNativeWebView.postMessage(JSON.stringify({event, token}));
  const start = () => {
    const check = grecaptcha.render('check', {
      sitekey: ${toScript(siteKey)},
      size: ${toScript(size)},
      callback: token => tell('verify', token),
      'expired-callback': () => tell('expire'),
      'error-callback': () => tell('error'),
    });
    if (${toScript(size)} === 'invisible') grecaptcha.execute(check);
  };
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=start&render=explicit&hl=${encodeURIComponent(language)}" onerror="tell('error')"></script>`;

/** Runs one check, from the moment it is drawn. */
export const RecaptchaCheck: ComponentType<RecaptchaCheckProps> = ({
  siteKey,
  baseURL,
  language,
  size,
  onVerify,
  onExpire,
  onError,
  loading,
}) => {
  const source = useMemo(() => ({html: getPage({siteKey, language, size}), baseUrl: baseURL}), [siteKey, language, size, baseURL]);
  const onMessage = (text: string) => {
    const {event, token = ''} = JSON.parse(text) as Message;
    if (event === 'verify') onVerify(token);
    else if (event === 'expire') onExpire();
    else onError();
  };
  return (
    <WebView
      source={source}
      originWhitelist={['*']}
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data)}
      onError={onError}
      startInLoadingState
      renderLoading={() => <>{loading}</>}
      style={styles.page}
    />
  );
};
