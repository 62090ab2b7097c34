import { Platform } from 'react-native';

/** Every device of Apple's that the app runs on can. */
export const canPayWithApple = (): boolean => Platform.OS === 'ios';
