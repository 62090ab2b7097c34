import { getItemAsync, setItemAsync } from 'expo-secure-store';

/** The device's own store for secrets. Browsers have none. */
export const keyStore = { getItem: getItemAsync, setItem: setItemAsync };
