/** A text without a style of its own, which `AppText` and `Icon` stand on. */
export { Text as BareText } from 'react-native';
