import type {RecaptchaCheckProps} from './recaptcha';

/** A value inside a script: "<" could otherwise end it. */
const toScript = (value: string) => JSON.stringify(value).replace(/</g, '\\u003c');

/** The page in which the service runs its check. It tells the application what comes of it, as JSON. */
export const getRecaptchaPage = ({siteKey, language, size}: Pick<RecaptchaCheckProps, 'siteKey' | 'language' | 'size'>) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body {display: flex; align-items: center; justify-content: center; min-height: 95vh; margin: 0}</style>
<div id="check"></div>
<script>
  const tell = (event, token) => window.ReactNativeWebView.postMessage(JSON.stringify({event, token}));
  // The service's script looks for this name on the window, where no constant stands.
  window.startCheck = () => {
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
<script src="https://www.google.com/recaptcha/api.js?onload=startCheck&render=explicit&hl=${encodeURIComponent(language)}" onerror="tell('error')"></script>`;
