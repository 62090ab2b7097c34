import { Platform } from 'react-native';

/** Phones move views without the script's help; browsers have no such driver and would complain. */
export const HAS_NATIVE_DRIVER = Platform.OS !== 'web';
