/*
 * Draws the heading line of a section: an upper-case title with an optional extra beside it and a
 * description beneath, and a text button at the right. `rightText` decides whether that button
 * exists, so the icon, press and right-hand style props have no effect without it. The left block
 * takes the width that the button leaves, and a long title wraps inside it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

interface SectionHeaderRowProps {
  title: string;
  description?: string;
  /** Draws what stands right after the title. */
  titleExtraButton?: () => ReactNode;
  /** Without it there is no right side at all. */
  rightText?: string;
  /**
   * Takes the place of the default chevron. Null gives the chevron as well, because the choice is
   * made with `??`; to have no icon, set `hideRightIcon`.
   */
  rightIcon?: ReactNode;
  onPressRight?: () => void;
  hideRightIcon?: boolean;
  /**
   * Blocks the press and fades text and icon to 0.3. The fade is last in the style array, so it
   * beats an opacity from `rightTextContainerStyle`.
   */
  rightButtonDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  rightTextContainerStyle?: StyleProp<ViewStyle>;
}

/** Heads a section of a list or form, with an action at the right. */
export function SectionHeaderRow({
  title,
  description,
  rightText,
  rightButtonDisabled,
  ...props
}: SectionHeaderRowProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <View style={[styles.row, styles.header, props.containerStyle]}>
      <View style={styles.left}>
        <View style={styles.row}>
          <AppText accessibilityRole="header" style={[styles.title, props.titleTextStyle]}>
            {title.toUpperCase()}
          </AppText>
          {props.titleExtraButton?.()}
        </View>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </View>
      {!!rightText && (
        <Touchable
          disabled={rightButtonDisabled}
          hitSlop={14}
          onPress={props.onPressRight}
          style={[
            styles.row,
            props.rightTextContainerStyle,
            rightButtonDisabled && styles.disabled,
          ]}
        >
          <AppText style={[styles.action, props.rightTextStyle]}>{rightText}</AppText>
          {!props.hideRightIcon &&
            (props.rightIcon ?? <Icon color={theme.secondaryText} name="chevron-down" size={14} />)}
        </Touchable>
      )}
    </View>
  );
}

/**
 * `row` serves the outer line, the title line and the button with a gap of 4; on the outer line
 * `header` must come after it to widen the gap to 16. `flexShrink` lets a long title give way, so
 * that it doesn't push the extra button out.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  header: { gap: 16, paddingHorizontal: 16, paddingVertical: 10 },
  left: { flex: 1, gap: 2 },
  title: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 12,
    letterSpacing: 0.5,
    color: theme.secondaryText,
    flexShrink: 1,
  },
  description: { fontSize: 12, color: theme.secondaryText },
  action: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, color: theme.secondaryText },
  disabled: { opacity: 0.3 },
}));
