import {type ComponentType, type ReactNode, useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {getRecaptchaPage} from './recaptchaPage';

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
  const source = useMemo(() => ({html: getRecaptchaPage({siteKey, language, size}), baseUrl: baseURL}), [siteKey, language, size, baseURL]);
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
