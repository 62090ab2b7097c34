/*
 * Builds the two HTML pages that run reCAPTCHA inside a web view and answer through
 * ReactNativeWebView.postMessage. The score page posts the bare token, while the checkbox page
 * posts JSON in the shape of CheckboxMessage.
 */
import config from '@/core/config';

/** A value inside a page's script: it can end neither its text nor the script. */
const literal = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * URLSearchParams escapes the values, so a key 'a/b' goes out as render=a%2Fb.
 */
const scriptAddress = (query: Record<string, string>) =>
  `${config.recaptcha.scriptUrl}?${new URLSearchParams(query)}`;

/** Fetches a new token in a score page that has loaded. */
export const EXECUTE = 'execute(); true;';

/**
 * The script tag's onload makes the first call, and ready holds it until grecaptcha can execute.
 * The page keeps execute at the top level of its script, where EXECUTE can call it again later.
 */
export const scorePage = (siteKey: string, action: string) => `<!doctype html><html lang="en">
<title>Captcha</title>
<script>
  const execute = () => grecaptcha.ready(() =>
    grecaptcha.execute(${literal(siteKey)}, { action: ${literal(action)} })
      .then((token) => ReactNativeWebView.postMessage(token)));
</script>
<script async src="${scriptAddress({ render: siteKey })}" onload="execute()"></script>
</html>`;

export interface CheckboxMessage {
  type: 'verifyCallback' | 'errorCallback' | 'captchaLoadFail';
  response: unknown;
}

/**
 * The script's address names onScriptLoad, so that function must stay global and keep its name. An
 * expired answer resets the widget and posts nothing.
 */
export const checkboxPage = (siteKey: string) => `<!doctype html><html lang="en">
<title>Captcha</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding-top: 8px; background: transparent }
  #recaptcha-container { display: flex; justify-content: center }
</style>
<div id="recaptcha-container"></div>
<script>
  const post = (type, response) => ReactNativeWebView.postMessage(JSON.stringify({ type, response }));
  function onScriptLoad() {
    const widget = grecaptcha.render('recaptcha-container', {
      sitekey: ${literal(siteKey)},
      theme: 'dark',
      callback: (token) => post('verifyCallback', token),
      'error-callback': (error) => post('errorCallback', error),
      'expired-callback': () => grecaptcha.reset(widget),
    });
  }
</script>
<script async src="${scriptAddress({ onload: 'onScriptLoad', render: 'explicit' })}"
  onerror="post('captchaLoadFail', {})"></script>
</html>`;
