/*
 * Supplies the small parts that fill the left and right slots of a header. Most of the pressable
 * ones are built on one round button, which brings the size, the faded look and the label for
 * screen readers. The buttons for leaving a screen differ only in icon and label and share a
 * single default, going back. The spinner and the empty placeholder have the same size as the
 * button, so one can take another's place without moving the title.
 */
import {
  DrawerActions,
  type NavigationProp,
  type ParamListBase,
  useNavigationState,
} from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import {
  ActivityIndicator,
  type Insets,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { BarePressable, Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAccent, useAppTheme } from '@/ui/theme';

/**
 * The radius is half of this, so any background turns into a circle 40 across.
 */
const HEADER_SLOT_SIZE = 40;

interface ButtonProps {
  onPress: () => void;
  /**
   * The children are mostly pictures, so this is the only name that a screen reader has for the
   * button.
   */
  label: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  hitSlop?: Insets | number;
  /** Keeps a second button at a distance from the first. */
  marginLeft?: boolean;
  disabled?: boolean;
}

/**
 * The caller's style comes last and wins over the built-in ones. "disabled" is taken out of the
 * rest because it is needed twice: to stop the press and to fade the button.
 */
export function BarButton({ label, marginLeft, style, disabled, ...rest }: ButtonProps) {
  const styles = themed.useThemedStyles();
  return (
    <BarePressable
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={4}
      style={({ pressed }) => [
        styles.button,
        marginLeft && styles.spaced,
        (pressed || disabled) && styles.faded,
        style,
      ]}
      {...rest}
    />
  );
}

/**
 * The props come after the defaults, so a caller can choose another size or tint.
 */
export function HeaderIcon(props: ComponentProps<typeof Picture>) {
  const { primaryText } = useAppTheme();
  return <Picture size={24} tintColor={primaryText} {...props} />;
}

interface NavigationButtonProps {
  /**
   * Only going back is asked for, so the navigation object of any kind of navigator fits.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  onPress?: () => void;
  hitSlop?: Insets | number;
  backgroundColor?: string;
}

interface LeaveButtonProps extends NavigationButtonProps {
  icon: IconName;
  label: string;
}

/** Leaves the screen, unless the caller has something else in mind. */
function LeaveButton({
  icon,
  label,
  navigation,
  onPress,
  hitSlop,
  backgroundColor,
}: LeaveButtonProps) {
  // A given handler replaces going back and does not run beside it: a caller that asks for
  // confirmation first has to leave the screen itself.
  const theme = useAppTheme();
  return (
    <BarButton
      hitSlop={hitSlop}
      label={label}
      onPress={onPress ?? (() => navigation.goBack())}
      style={{ backgroundColor }}
    >
      <Icon color={theme.primaryText} name={icon} size={24} />
    </BarButton>
  );
}

export function BackButton(props: NavigationButtonProps) {
  return <LeaveButton icon="chevron-back" label={localize(KEYS.navigation.back)} {...props} />;
}

export function CloseButton(props: NavigationButtonProps) {
  return <LeaveButton icon="close" label={localize(KEYS.common.Close)} {...props} />;
}

/** Back inside a stack, close on its first screen. */
export function AutoBackButton(props: NavigationButtonProps) {
  // This reads the navigator around the button, not the navigation prop, so the button must be
  // drawn inside a screen. An index of 0 gives the cross, 1 or more the arrow.
  const isFirst = useNavigationState((state) => state.index === 0);
  return isFirst ? <CloseButton {...props} /> : <BackButton {...props} />;
}

/**
 * It knows no navigation, so the caller must do the closing.
 */
export function CircleCloseButton({ onPress }: { onPress: () => void }) {
  const theme = useAppTheme();
  return (
    <BarButton
      label={localize(KEYS.common.Close)}
      onPress={onPress}
      style={{ backgroundColor: theme.backgroundCard }}
    >
      <Icon color={theme.primaryText} name="close" size={20} />
    </BarButton>
  );
}

interface TextButtonProps {
  text: string;
  color?: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
  /** It can't be pressed yet. */
  disabled?: boolean;
  /** It has nothing to work with yet, and a press says what is missing. */
  isEarly?: boolean;
  loading?: boolean;
}

export function TextButton({ text, color, onPress, style, ...state }: TextButtonProps) {
  // Both of the first two fade the word and mark it as disabled for screen readers, but only
  // "disabled" blocks the press. An early button still calls its handler, which has to cope with
  // the missing input.
  const { disabled, isEarly, loading } = state;
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  // The spinner replaces the button, so a second press can't start the work again. This return has
  // to stay below the hooks, which React needs in the same order at each drawing.
  if (loading) return <LoadingIcon color={color ?? accent} />;
  return (
    <Touchable
      aria-disabled={disabled || isEarly}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      style={[styles.word, (disabled || isEarly) && styles.faded]}
    >
      <AppText style={[styles.text, { color: color ?? accent }, style]}>{text}</AppText>
    </Touchable>
  );
}

export function LoadingIcon({ color }: { color?: string }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.button}>
      <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={color} />
    </View>
  );
}

/** The signed-in user's picture; it opens the left drawer. */
export function AvatarButton({
  navigation,
}: {
  /**
   * Dispatching is enough: a stack that does not know the drawer action hands it up to the drawer
   * around it.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>;
}) {
  // It may be absent, as when nobody is signed in, and the avatar then gets neither picture nor
  // name.
  const user = useAppSelector((state) => state.auth.user);
  return (
    <BarButton
      label={localize(KEYS.navigation.profile)}
      onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
    >
      <Avatar avatar={user?.avatar} displayName={user?.display_name} width={32} />
    </BarButton>
  );
}

/** Keeps the other slots where they are. */
export function ContentPlaceholder() {
  const styles = themed.useThemedStyles();
  return <View style={styles.button} />;
}

/** For stacks whose screens draw a header of their own below the status bar. */
export function StatusBarSpace({ backgroundColor }: { backgroundColor: string }) {
  // Without an inset at the top the height is 0 and nothing shows.
  const { top } = useSafeAreaInsets();
  return <View style={{ height: top, backgroundColor }} />;
}

/**
 * No colours stand here, since each part takes its own from its props, the theme or the accent
 * while drawing.
 */
const themed = createThemedStyleSheet(() => ({
  button: {
    width: HEADER_SLOT_SIZE,
    height: HEADER_SLOT_SIZE,
    borderRadius: HEADER_SLOT_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spaced: { marginLeft: 8 },
  faded: { opacity: 0.5 },
  word: { paddingHorizontal: 8 },
  text: {
    fontFamily: Fonts.POPPINS_SEMIBOLD,
    fontSize: 14,
    textTransform: 'uppercase',
  },
}));
