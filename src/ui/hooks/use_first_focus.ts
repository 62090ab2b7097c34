import type { ViewProps } from 'react-native';

/**
 * Props for a view with the main thing of a page that holds much else: in browsers, the keys begin there
 * when the page opens. The name is what screen readers call it; without one it is a view like others.
 */
export const useFirstFocus = (_name?: string, _isInFront = true): ViewProps => ({});
