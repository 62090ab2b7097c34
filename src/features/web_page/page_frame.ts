import { Platform, View } from 'react-native';
import { AboveKeyboard } from '@/ui/layout';

/** Around a page with fields. On iOS, and in browsers, the page itself makes room for the keyboard. */
export const PageFrame = Platform.OS === 'android' ? AboveKeyboard : View;
