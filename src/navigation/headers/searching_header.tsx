/*
 * Wraps the plain header and lays a search field over it as its overlay. One animated value fades
 * the field, while a separate flag decides whether it is mounted: the flag is set before fading in
 * and cleared after fading out. The typed text is state of this component and not of the field, so
 * it outlives the field. A parent can drive the same functions through the reference.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { Icon } from '@/ui/icons';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { SearchField } from '@/ui/search';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { BarButton, TextButton } from './header_buttons';
import { type DefaultHeaderProps, PlainHeader } from './plain_header';

const DURATION = 150;

export interface SearchControls {
  open: () => void;
  close: () => void;
  /** Empties the field. */
  clear: () => void;
  /** 0 closed, 1 open. */
  animation: Animated.Value;
}

/**
 * overlayContentStyle is left out because the header sets it itself for the fade.
 */
export interface SearchHeaderProps extends Omit<DefaultHeaderProps, 'overlayContentStyle'> {
  onSearch?: (text: string) => void;
  onOpenSearch?: () => void;
  onCloseSearch?: () => void;
  onFocusSearch?: () => void;
  onBlurSearch?: () => void;
  searchPlaceholderText?: string;
  searchCancelTextColor?: string;
  /**
   * Read on the first render only; starting open does not call onOpenSearch.
   */
  defaultToOpen?: boolean;
  /** For screens that open the search themselves, through the reference. */
  hideSearchIcon?: boolean;
  ref?: Ref<SearchControls>;
}

/** A header that opens a search field over itself. What was typed stays when the field closes. */
export function SearchingHeader({
  onSearch,
  onOpenSearch,
  onCloseSearch,
  onFocusSearch,
  onBlurSearch,
  searchPlaceholderText,
  searchCancelTextColor,
  defaultToOpen = false,
  hideSearchIcon = false,
  ref,
  rightContent,
  ...header
}: SearchHeaderProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(defaultToOpen);
  const [value, setValue] = useState('');
  // The initializer makes one value for the component's whole life, so a parent that animates
  // along with it can hold on to it.
  const [animation] = useState(() => new Animated.Value(defaultToOpen ? 1 : 0));
  const cancelColor = searchCancelTextColor ?? theme.mint;

  const moveTo = (toValue: number) =>
    Animated.timing(animation, { toValue, duration: DURATION, useNativeDriver: HAS_NATIVE_DRIVER });

  // Mounts the field while the value is still low, so that there is something to fade in.
  const open = () => {
    onOpenSearch?.();
    setIsOpen(true);
    moveTo(1).start();
  };
  // onCloseSearch is called at once, before the fade. If the search is opened again within the 150
  // ms, the new animation stops this one with finished false, and the field stays mounted.
  const close = () => {
    onCloseSearch?.();
    moveTo(0).start(({ finished }) => {
      if (finished) setIsOpen(false);
    });
  };
  // Typing and clear both come through here, so emptying the field also reports '' to onSearch.
  const change = (text: string) => {
    setValue(text);
    // The field shows the letter before a long list is searched for it.
    setTimeout(() => onSearch?.(text), 0);
  };
  // Without a dependency list the handle is renewed on each render, so its functions call the
  // callbacks of the latest props.
  useImperativeHandle(ref, () => ({ open, close, clear: () => change(''), animation }));

  // Repeats the header's inset and background, since the overlay covers the status bar area and
  // has to hide the title. Mounting the field also focuses it.
  const searchField = isOpen && (
    <View
      style={[
        styles.search,
        { paddingTop: header.disableSafeArea ? 0 : top },
        header.backgroundColor ? { backgroundColor: header.backgroundColor } : undefined,
      ]}
    >
      <SearchField
        accessibilityLabel={localize(KEYS.navigation.search)}
        autoFocus
        onBlur={onBlurSearch}
        onChangeText={change}
        onFocus={onFocusSearch}
        placeholder={searchPlaceholderText ?? `${localize(KEYS.navigation.search)}...`}
        selectionColor={cancelColor}
        value={value}
      />
      <TextButton color={cancelColor} onPress={close} text={localize(KEYS.common.Cancel)} />
    </View>
  );

  // While the search is closed, the caller's own overlay shows at full opacity. The right content
  // is a fragment, which counts as present, so PlainHeader reserves the left slot too when that
  // and the centre are not given.
  return (
    <PlainHeader
      {...header}
      overlayContent={searchField || header.overlayContent}
      overlayContentStyle={isOpen ? { opacity: animation } : undefined}
      rightContent={
        <>
          {!hideSearchIcon && (
            <BarButton label={localize(KEYS.navigation.search)} onPress={open}>
              <Icon color={theme.primaryText} name="search" size={24} />
            </BarButton>
          )}
          {rightContent}
        </>
      }
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: theme.backgroundBase,
  },
}));
