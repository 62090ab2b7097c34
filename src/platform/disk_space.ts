import { Paths } from 'expo-file-system';

/** In bytes. */
export const getFreeDiskStorage = async (): Promise<number> => Paths.availableDiskSpace;
