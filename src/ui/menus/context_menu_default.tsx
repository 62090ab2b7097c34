/*
 * Turns a plain list of options into a `Menu`, with a header when there is a title and the
 * children as trigger. The remaining props, such as `onSelect`, pass straight through.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Header, Menu, type MenuOption, type MenuProps, Option } from './menu';

/**
 * Leaves out the props that are filled in here, so a caller cannot set them twice.
 */
interface ContextMenuDefaultProps<Value>
  extends Omit<MenuProps<Value>, `wrapped${string}` | `${string}Component`> {
  /** The trigger. */
  children: ReactNode;
  options: readonly MenuOption<Value>[];
  title?: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The usual menu: a title over a list of options. */
export function ContextMenuDefault<Value>({
  children,
  options,
  title,
  style,
  contentContainerStyle,
  ...menu
}: ContextMenuDefaultProps<Value>) {
  // The index keeps keys distinct when two options share a value.
  return (
    <Menu
      headerComponent={!!title && <Header text={title} />}
      optionsComponent={options.map((option, index) => (
        <Option key={`${option.value}-${index}`} {...option} />
      ))}
      wrappedComponent={children}
      wrappedContentContainerStyle={contentContainerStyle}
      wrappedStyle={style}
      {...menu}
    />
  );
}
