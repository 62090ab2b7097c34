import { File, Paths } from 'expo-file-system';
import { AppRegistry } from 'react-native';

let call = Promise.resolve();

// While a call lasts, this keeps the service of `scripts/android_voice.js`, and so the app, from ending.
AppRegistry.registerHeadlessTask('voice_chat', () => () => call);

/** A call begins, which goes on while Android shows other apps or is locked. Gives the way to end it. */
export function beginCall(): () => void {
  // The window looks for it when it leaves the screen.
  const mark = new File(Paths.cache, 'voice_chat');
  mark.create({ overwrite: true });
  let end = () => {};
  const own = new Promise<void>((resolve) => {
    end = resolve;
  });
  call = own;
  return () => {
    // The next one may have begun.
    if (call === own && mark.exists) mark.delete();
    end();
  };
}
