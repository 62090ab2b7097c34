import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

export interface SettingsMenuItemProps {
  title: string;
  description?: string;
  /** Of the title. */
  tintColor?: string;
  picture?: ReactNode;
  /** At the right, in place of the arrow. */
  mark?: ReactNode;
  /** Its place in its list: all but the first have a line above them. */
  index?: number;
  onPress?: () => void;
}

/** A row of a menu of settings or tools, which leads one step on. */
export function SettingsMenuItem(props: SettingsMenuItemProps) {
  const { title, description, tintColor, picture, mark, index, onPress } = props;
  const styles = themed.useThemedStyles();
  const { backgroundCard, primaryText, secondaryText } = useAppTheme();
  const isSmall = useAppSelector(({ device }) => device.isSmallScreen);
  const style = [styles.row, isSmall && styles.smallRow, !!index && styles.divided];
  const content = (
    <>
      {picture && <View aria-hidden>{picture}</View>}
      <View style={styles.texts}>
        <AppText
          color={tintColor ?? primaryText}
          style={[styles.title, isSmall && styles.smallTitle]}
        >
          {title}
        </AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </View>
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={style} underlayColor={backgroundCard}>
      {content}
      {mark || <Icon color={secondaryText} name="chevron-forward" size={18} />}
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  smallRow: { minHeight: 52, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  texts: { flex: 1, gap: 2 },
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15 },
  smallTitle: { fontSize: 14 },
  description: { fontSize: 13, lineHeight: 18, color: theme.secondaryText },
}));
