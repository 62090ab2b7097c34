/*
 * Draws the matchup on a league's card: two mirrored sides with points and projections, and
 * between them the week, the final mark and the bar of chances. League of Legends leagues get a
 * summary of their own instead. The teams are put off behind a placeholder of the same height, so
 * the list doesn't jump when they appear. Who is behind and who has won both follow from one
 * comparison of points.
 */
import { View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { formatPoints } from '@/rules/scoring';
import { Avatar } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { InTurn } from '@/ui/layout';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LolStatSummary } from '../../lol/league/lol_stat_summary';
import { WinChanceBar } from '../../matchups/totals/win_chance_bar';
import type { LeagueRow, MatchupSide } from './league_row';

/** Stands a moment after the leagues' names: all of them in one go would make a long frame. */
export function MatchupPreview({ row }: { row: LeagueRow }) {
  if (isLeagueOfLegends(row.sport)) return <LolStatSummary matchup={row.matchup} />;
  return (
    <InTurn placeholder={<Room />}>
      <Teams row={row} />
    </InTurn>
  );
}

/** As high as the teams, whatever the size of the text. */
function Room() {
  // The top padding of 44 stands for what lies above the score in the real view: 12 of padding,
  // the avatar's 24 and the score's margin of 8. The two blank texts use the real styles and so
  // grow with the user's text size.
  const styles = themed.useThemedStyles();
  return (
    <View style={[styles.matchup, styles.room]}>
      <AppText style={styles.points}> </AppText>
      <AppText style={styles.projection}> </AppText>
    </View>
  );
}

/**
 * Only missing points become a dash; a real 0 is formatted like other scores.
 */
const write = (points?: number) => (points === undefined ? '-' : formatPoints(points));

/**
 * Missing points count as 0 here, so two sides that are still loading are both not behind. The
 * comparison is strict, and a tie dims neither.
 */
const isBehind = ({ points = 0 }: MatchupSide, other: MatchupSide) => points < (other.points ?? 0);

/** The user's team against this week's opponent, whoever leads in the brighter figures. */
function Teams({ row }: { row: LeagueRow }) {
  const styles = themed.useThemedStyles();
  // Relies on both sides being there. The card draws the preview only for a matchup that isn't
  // empty, and the selector yields either two sides or none.
  const [user, opponent] = row.matchup;
  // Asks whether the other side is behind, with the arguments swapped: at 50 to 60 in a finished
  // matchup, the side with 60 gets the trophy. After a tie nobody does.
  const hasWon = (side: MatchupSide, other: MatchupSide) =>
    row.isMatchupComplete && isBehind(other, side);
  return (
    <View style={styles.matchup}>
      <Side isBehind={isBehind(user, opponent)} isWinner={hasWon(user, opponent)} side={user} />
      <Side
        flip
        isBehind={isBehind(opponent, user)}
        isWinner={hasWon(opponent, user)}
        side={opponent}
      />
      <View style={styles.middle}>
        <AppText style={styles.week}>
          {localize(KEYS.common.weekNumberShort, { week: row.weeks.join('+') })}
        </AppText>
        {row.isMatchupComplete && (
          <AppText style={styles.final}>{localize(KEYS.leagueNav.final)}</AppText>
        )}
        {row.outlook && (
          <View style={styles.chances}>
            <WinChanceBar {...row.outlook} {...CHANCE_COLORS} isShowBarOnly />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Shared by the avatar and the placeholder's padding, so that both heights change together.
 */
const AVATAR_SIZE = 24;

const CHANCE_COLORS = {
  matchupColor1: '#29D0AC',
  matchupColor2: '#58677D',
  matchupColor3: '#ff2b6d',
};

/**
 * Both flags come from the parent, since a side can't see the other's points.
 */
interface SideProps {
  side: MatchupSide;
  isBehind: boolean;
  /** Its week is over. */
  isWinner: boolean;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
}

function Side({ side, isBehind, isWinner, flip }: SideProps) {
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  // Undefined or false on the left side; React Native skips such entries in a style array.
  const align = flip && styles.right;
  return (
    <View style={styles.side}>
      <View style={[styles.team, flip && styles.flippedTeam]}>
        <Avatar avatar={side.teamAvatar} displayName={side.teamName} noBorder width={AVATAR_SIZE} />
        <TightText screenShrink={1} style={[styles.teamName, align]}>
          {side.teamName}
        </TightText>
      </View>
      <View style={[styles.score, flip && styles.flippedTeam]}>
        <AppText style={[styles.points, isBehind && styles.behind]}>{write(side.points)}</AppText>
        {isWinner && <Icon color={yellow} name="trophy" size={14} />}
      </View>
      <AppText style={[styles.projection, align]}>
        {localize(KEYS.leagueNav.projected, { points: write(side.projection) })}
      </AppText>
    </View>
  );
}

/**
 * The middle part is positioned absolutely, so it takes no width from the two sides and adds
 * nothing to the height that the placeholder has to match. With two weeks its label joins them, as
 * in 2+3.
 */
const themed = createThemedStyleSheet((theme) => ({
  matchup: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  room: { flexDirection: 'column', gap: 0, paddingTop: 20 + AVATAR_SIZE },
  side: { flex: 1, minWidth: 0 },
  team: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flippedTeam: { flexDirection: 'row-reverse' },
  teamName: { ...Fonts.Styles.Body3Bold, flex: 1, minWidth: 0, color: theme.gray200 },
  right: { textAlign: 'right' },
  points: {
    ...Fonts.Styles.H4,
    // Digits of equal width: a live score must not shake.
    fontFamily: Fonts.INTER_BOLD,
    lineHeight: 26,
    color: theme.white,
    fontVariant: ['tabular-nums'],
  },
  score: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
  behind: { color: theme.gray300 },
  projection: {
    ...Fonts.Styles.Body3,
    lineHeight: 16,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  // Between the figures, where the teams' names need no room.
  middle: { position: 'absolute', left: 0, right: 0, bottom: 22, alignItems: 'center' },
  week: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  chances: { width: 54, marginTop: 4 },
  final: { ...Fonts.Styles.Caption1Bold, color: theme.mint },
}));
