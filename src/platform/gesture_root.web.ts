/** Browsers need nothing around gestures, so a first screen needn't load what handles them. */
export { View as GestureRoot } from 'react-native';
