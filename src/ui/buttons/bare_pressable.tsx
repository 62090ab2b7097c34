/** What can be pressed, without a look of its own: `Touchable` stands on it. */
export { Pressable as BarePressable } from 'react-native';
