// What a mini gets by importing "tavolen-minis".
export { Button, Jersey, Switch, Text } from './host_views';
export { Fonts, Theme } from './look';
export type * from './types';
