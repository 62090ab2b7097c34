import { AppRegistry } from 'react-native';

let call = Promise.resolve();

// While a call lasts, this keeps the service of `scripts/android_voice.js`, and so the app, from ending.
AppRegistry.registerHeadlessTask('voice_chat', () => () => call);

/** A call begins, which goes on while Android shows other apps or is locked. Gives the way to end it. */
export function beginCall(): () => void {
  let end = () => {};
  call = new Promise((resolve) => {
    end = resolve;
  });
  return end;
}
