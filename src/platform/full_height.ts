import { useWindowDimensions } from 'react-native';

/** The window's height with what a keyboard covers. Phones count the keyboard in. */
export const toFullHeight = (height: number): number => height;

/** The same, for as long as the view is there. */
export const useFullHeight = (): number => useWindowDimensions().height;
