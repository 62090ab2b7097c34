// In a browser gestures need no root, and so their library can wait for the first thing to drag.
export { View as GestureRoot } from 'react-native';
