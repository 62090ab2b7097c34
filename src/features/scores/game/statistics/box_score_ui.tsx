/*
 * Lays out a table of points by period from small parts: a container, rows that set their cells
 * side by side, the cells, a round emblem and the lettering. The parts hold no state and know
 * nothing of points; whoever builds the table nests them. Their looks come from one themed sheet,
 * and the tint is given out with them so that another table can match it.
 */
import { View, type ViewProps } from 'react-native';
import { isCollege } from '@/constants/sports';
import { AppText, type AppTextProps } from '@/ui/text';
import { createThemedStyleSheet, Fonts, type Theme } from '@/ui/theme';
import { SideLogo } from '../../items/side_logo';

/* What a table of points by period is made of. */

const Container = (props: ViewProps) => <View {...props} style={themed.useThemedStyles().table} />;

interface RowProps extends ViewProps {
  highlight?: boolean;
}

function Row({ highlight, ...row }: RowProps) {
  const styles = themed.useThemedStyles();
  return <View {...row} style={[styles.row, highlight && styles.highlight, row.style]} />;
}

interface CellProps extends RowProps {
  /** The first and widest. */
  team?: boolean;
  /** The last, a little wider than a period's. */
  total?: boolean;
}

/**
 * Cells share the row's width by flex: with a team, four periods and a total, 5 + 4 × 1 + 1.5
 * makes 10.5 shares, and the team gets nearly half. Team and total must follow the base style to
 * override its flex.
 */
function Cell({ highlight, team, total, ...cell }: CellProps) {
  const styles = themed.useThemedStyles();
  return (
    <View
      {...cell}
      style={[
        styles.cell,
        team && styles.teamCell,
        total && styles.totalCell,
        highlight && styles.highlight,
      ]}
    />
  );
}

interface TeamAvatarProps {
  sport: string;
  team?: string;
  /** Letters in place of the emblem. */
  hideTeamLogo?: boolean;
}

function TeamAvatar({ sport, team, hideTeamLogo }: TeamAvatarProps) {
  return (
    <View style={themed.useThemedStyles().avatar}>
      <SideLogo
        hideTeamLogo={hideTeamLogo}
        sport={sport}
        team={team}
        width={isCollege(sport) ? 12 : 16}
      />
    </View>
  );
}

interface TextProps extends AppTextProps {
  variant: 'header' | 'header:team' | 'body' | 'body:team' | 'body:total';
}

/**
 * The variant is itself the key of a style, so a new one needs an entry of the same name in the
 * sheet.
 */
function Text({ variant, ...text }: TextProps) {
  return <AppText numberOfLines={1} {...text} style={themed.useThemedStyles()[variant]} />;
}

/** Of every other row and column, here and in the players' table. */
const getHighlightColor = ({ gray500 }: Theme) => `${gray500}26`;

/**
 * The 26 that ends the tint is alpha in hex, 38 of 255 or about 15%, so a tinted cell in a tinted
 * row comes out deeper than either.
 */
export const BoxScoreUI = { Container, Row, Cell, TeamAvatar, Text, getHighlightColor };

const themed = createThemedStyleSheet((theme) => ({
  table: { overflow: 'hidden' },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'stretch', paddingLeft: 16 },
  highlight: { backgroundColor: getHighlightColor(theme) },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  teamCell: { flex: 5, flexDirection: 'row', justifyContent: 'flex-start', gap: 8 },
  totalCell: { flex: 1.5 },
  avatar: {
    width: 16,
    height: 16,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  header: { ...Fonts.Styles.Overline, color: theme.gray300 },
  'header:team': { ...Fonts.Styles.Menu, color: theme.gray100 },
  body: { ...Fonts.Styles.Body2, fontVariant: ['tabular-nums'], color: theme.gray300 },
  'body:team': { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.gray100 },
  'body:total': { ...Fonts.Styles.Body2Bold, fontVariant: ['tabular-nums'], color: theme.gray200 },
}));
