import { NativeModules } from 'react-native';
import TcpSocket from 'react-native-tcp-socket';
import type { Tcp } from './tcp_types';

export type * from './tcp_types';

/** Expo Go lacks it. */
export const getTcp = (): Tcp | undefined =>
  NativeModules.TcpSockets ? (TcpSocket as Tcp) : undefined;
