/*
 * Lays out one setting as a block: a head row with an optional icon and the texts, then whatever
 * control is passed as children on a line below. The icon name goes through `getSettingIcon`,
 * which also tells whether the picture has its own colours, and that decides its size, tint and
 * offset. The block keeps no state, so the value and its changes belong to the control's owner.
 */
import type { ReactNode } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from '../images';
import { Row } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';
import { getSettingIcon, type SettingIconName } from './setting_icons';
import { SettingTooltip } from './setting_tooltip';

export interface CellSettingProps {
  title: string;
  /**
   * Also tints the icon, unless that has its own colours. The subtitle does not take it; to
   * recolour both lines, put a colour in `titleStyle`, which comes last on each.
   */
  titleColor?: string;
  /** Laid over the subtitle too. */
  titleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** It tells the setting's value, and holds no control. */
  onlyView?: boolean;
  /** Explains the value. */
  note?: string;
  icon?: SettingIconName;
  iconStyle?: StyleProp<ImageStyle>;
  tooltipText?: string;
  /** Indents the control. */
  padding?: boolean;
  /**
   * Comes after the block's own style, so a `marginTop` here replaces the 28 that parts settings
   * from each other. `CellSettingSwitch` relies on this.
   */
  style?: StyleProp<ViewStyle>;
  /** The control. */
  children?: ReactNode;
}

/** A setting by its name, above the control that changes it or, for all others, beside its value. */
export function CellSetting({
  title,
  titleColor,
  titleStyle,
  description,
  icon,
  iconStyle,
  children,
  ...props
}: CellSettingProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // Undefined without an icon name, so the picture is left out and the texts move to the left
  // edge.
  const image = icon && getSettingIcon(icon);
  return (
    <View style={[styles.cell, props.style]}>
      <View style={styles.head}>
        {image && (
          <Picture
            size={image.hasOwnColor ? 16 : 24}
            source={image.source}
            style={[image.hasOwnColor && styles.lowered, iconStyle]}
            tintColor={image.hasOwnColor ? undefined : (titleColor ?? primaryText)}
          />
        )}
        <View style={styles.texts}>
          <Row style={styles.titleLine}>
            <AppText color={titleColor ?? primaryText} style={[styles.title, titleStyle]}>
              {title}
            </AppText>
            {!!props.tooltipText && <SettingTooltip text={props.tooltipText} />}
          </Row>
          {!!props.subTitle && (
            <AppText style={[styles.title, styles.quiet, titleStyle]}>{props.subTitle}</AppText>
          )}
          {!!description && (
            <AppText
              style={[styles.description, props.onlyView && styles.value, props.descriptionStyle]}
            >
              {description}
            </AppText>
          )}
          {!!props.note && <AppText style={styles.note}>{props.note}</AppText>}
        </View>
      </View>
      {children && (
        <View style={[styles.control, props.padding && styles.indented]}>{children}</View>
      )}
    </View>
  );
}

/**
 * A 16-point icon in a title line of 18 leaves 2 points, so `lowered` moves it down by 1 to centre
 * it on the first line.
 */
const themed = createThemedStyleSheet((theme) => ({
  cell: { marginTop: 28 },
  head: { flexDirection: 'row', gap: 10, paddingHorizontal: 16 },
  lowered: { marginTop: 1 },
  texts: { flex: 1, gap: 4 },
  titleLine: { gap: 8 },
  title: {
    flexShrink: 1,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 12,
    lineHeight: 18,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  quiet: { color: theme.secondaryText },
  description: { fontSize: 14, color: theme.secondaryText },
  value: { fontSize: 16 },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  control: { marginTop: 8 },
  indented: { paddingLeft: 48, paddingRight: 24 },
}));
