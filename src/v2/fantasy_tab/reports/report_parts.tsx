/*
 * Holds the look that report sections share: colours by theme, text styles, the team avatar and
 * the titled section frame. The components read the current theme themselves, so callers pass a
 * look or a flag and no colours in the usual case. ReportSection writes its title with ReportText,
 * which keeps headings alike across sections.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { Row } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import type { ReportTeam } from './report_record';

export const GOLD = '#FEAE58';

/**
 * Keyed by the theme's name, so a further theme needs its own entry here before useReportTheme can
 * return grounds for it.
 */
const GROUNDS = {
  dark: { card: '#2C3748', box: '#334054', track: '#505E70', cover: '#344153', badge: '#404449' },
  light: { card: '#FFFFFF', box: '#EEF2F7', track: '#D8E0EA', cover: '#FBFBFB', badge: '#FFF7EE' },
};

export function useReportTheme() {
  const theme = useGetTheme();
  return { theme, grounds: GROUNDS[theme.name] };
}

// A name that shrinks keeps its line's height, so that cards side by side stay level.
const LOOKS = StyleSheet.create({
  heading: Fonts.Styles.H4,
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 12, letterSpacing: 0.5 },
  label: Fonts.Styles.Overline,
  name: { ...Fonts.Styles.Body2Bold, lineHeight: 17 },
  strong: { ...Fonts.Styles.Body3Bold, lineHeight: 15 },
  plain: { ...Fonts.Styles.Body3, lineHeight: 15 },
  small: { ...Fonts.Styles.Caption1, lineHeight: 12 },
  smallStrong: { ...Fonts.Styles.Caption1Bold, lineHeight: 12 },
  score: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 20 },
});

interface ReportTextProps extends ComponentProps<typeof AppText> {
  look?: keyof typeof LOOKS;
  isQuiet?: boolean;
  /** Stands after a name in the same line, and is always whole. */
  tail?: string;
}

/** One line, unless it is told otherwise. */
export function ReportText({ look = 'plain', isQuiet, style, ...props }: ReportTextProps) {
  const { primaryTextColor, secondaryTextColor } = useGetTheme();
  const color = isQuiet ? secondaryTextColor : primaryTextColor;
  // The order of the spread matters. A color among the props replaces the one chosen above, as the
  // gold MVP label does, while the caller's style is placed after the look and overrides only the
  // fields it names.
  const text = { color, ...props, style: [LOOKS[look], style] };
  const { children, numberOfLines, accessibilityRole } = props;
  // TightText gets plain strings alone. A caller that sets a line count or a role, such as a
  // section title with the header role, goes to AppText instead.
  if (typeof children === 'string' && !numberOfLines && !accessibilityRole) {
    return <TightText {...text}>{children}</TightText>;
  }
  // The limit of one line stands before the spread, so a caller's numberOfLines wins: an award
  // title passes 3 and may wrap.
  return <AppText numberOfLines={1} {...text} />;
}

interface ReportAvatarProps {
  team: ReportTeam;
  width: number;
  /** The owner's own picture in place of his team's. */
  isPersonal?: boolean;
  hasRing?: boolean;
}

/**
 * Hidden from screen readers, as a picture that stands beside the written name. The ring is drawn
 * through the avatar's gradient option, and with the same gold at both ends it comes out as one
 * even colour.
 */
export function ReportAvatar({ team, width, isPersonal, hasRing }: ReportAvatarProps) {
  const theme = useGetTheme();
  const isLight = theme.name === 'light';
  return (
    <View aria-hidden style={[styles.avatar, { width, height: width }]}>
      <Avatar
        avatar={isPersonal ? team.ownAvatar : team.teamAvatar}
        backgroundColor={isLight ? theme.avatarBackgroundColor : theme.secondaryBackgroundColor}
        borderColors={[GOLD, GOLD]}
        displayName={team.ownerName}
        useGradient={hasRing}
        width={width}
      />
    </View>
  );
}

interface ReportSectionProps {
  title: string;
  /** Stands after the title. */
  mark?: ReactNode;
  children?: ReactNode;
}

/**
 * The header role on the title also lets the tests list a report's sections in order.
 */
export function ReportSection({ title, mark, children }: ReportSectionProps) {
  return (
    <View style={styles.section}>
      <Row style={styles.heading}>
        <ReportText accessibilityRole="header" isQuiet look="title">
          {title}
        </ReportText>
        {mark}
      </Row>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: { alignItems: 'center', justifyContent: 'center' },
  section: { gap: 8 },
  heading: { gap: 6 },
});
