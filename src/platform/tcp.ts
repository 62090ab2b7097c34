import TcpSocket from 'react-native-tcp-socket';
import type { Tcp } from './tcp_types';

export type * from './tcp_types';

export const getTcp = (): Tcp | undefined => TcpSocket as Tcp;
