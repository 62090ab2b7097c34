import { useSyncExternalStore } from 'react';
import { connection } from './connection';

export const useIsOnline = () => useSyncExternalStore(connection.subscribe, connection.isOnline);
