/*
 * Frames arbitrary content as a card: a heading row with an optional icon, the texts and an
 * optional control, then the children beneath. Colours come from the theme, except that the icon
 * takes the accent unless it is given its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons';
import { Row } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAccent } from '../theme';

interface LeagueSectionCardProps {
  title: string;
  description?: string;
  icon?: IconName;
  iconColor?: string;
  /** A button at the end of the heading. */
  right?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One subject of a league's tab, under its heading. */
export function LeagueSectionCard({
  title,
  description,
  icon,
  iconColor,
  right,
  children,
  style,
}: LeagueSectionCardProps) {
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  // The description is turned into a boolean first, because an empty string left as a direct child
  // of a View is an error in React Native.
  return (
    <View style={[styles.card, style]}>
      <Row style={styles.heading}>
        {icon && <Icon color={iconColor ?? accent} name={icon} size={24} />}
        <View style={styles.texts}>
          <AppText accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
          {!!description && <AppText style={styles.description}>{description}</AppText>}
        </View>
        {right}
      </Row>
      {children}
    </View>
  );
}

/**
 * The texts take the width that the icon and the control leave. Their minimum width of 0 lets a
 * long title wrap instead of pushing the control out.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: theme.backgroundCard },
  heading: { gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Subhead, lineHeight: 22, color: theme.primaryText },
  description: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
}));
