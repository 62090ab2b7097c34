/** A view that only holds others, as nearly all do. Rows of long lists are made of it. */
export { View as BareView } from 'react-native';
