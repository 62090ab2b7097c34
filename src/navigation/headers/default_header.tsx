/*
 * Gathers the plain header, the one with a search and the buttons that go into them under a single
 * name, so that screens need one import for a whole top bar.
 */
import * as buttons from './header_buttons';
import { HEADER_HEIGHT, PlainHeader } from './plain_header';
import { SearchingHeader } from './searching_header';

export type { DefaultHeaderProps } from './plain_header';

/**
 * The height stands here too, for layouts that must leave room for the bar without drawing it.
 */
export const DefaultHeader = {
  Height: HEADER_HEIGHT,
  Component: PlainHeader,
  ComponentWithSearch: SearchingHeader,
  BackButton: buttons.BackButton,
  AutoBackButton: buttons.AutoBackButton,
  CloseButton: buttons.CloseButton,
  CircleCloseButton: buttons.CircleCloseButton,
  Button: buttons.BarButton,
  Icon: buttons.HeaderIcon,
  TextButton: buttons.TextButton,
  LoadingIcon: buttons.LoadingIcon,
  AvatarButton: buttons.AvatarButton,
  ContentPlaceholder: buttons.ContentPlaceholder,
  StatusBarSpace: buttons.StatusBarSpace,
};
