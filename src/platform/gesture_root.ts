/** What the whole app is drawn in, so that gestures work everywhere inside it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
