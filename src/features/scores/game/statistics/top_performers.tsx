/*
 * Shows, for each kind of stat, the leading player of either team on the two sides of its name.
 * Two entries feed the same Leaders: one takes the lines of this game, the other the regular
 * season's, and each picks its list of stats by sport. Leaders finds a player per stat and side,
 * and TopPerformerRow draws the pair, the home player mirrored. Where no leader turns up in any
 * row, the whole section is left out.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type PlayerStatLine, StatService } from '@/core/services';
import { getSideTeam } from '@/rules/games';
import {
  findLeader,
  GAME_LEADERS,
  getToldStats,
  SEASON_LEADERS,
  type TopPerformerStat,
} from '@/rules/stats';
import type { Game } from '@/state/score';
import { useReportLoading } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerStatText } from '../../player_points/player_stat_text';
import { PlayerAvatarWithDetails, Section } from '../kit';

const { useSeasonStatsForTeam, useStatsByGameId } = StatService.Hooks;

const NONE: readonly PlayerStatLine[] = [];

interface TopPerformersProps {
  score: Game;
  containerStyle?: StyleProp<ViewStyle>;
  isPicks?: boolean;
}

/** Each club's best in this game. */
export function TopPerformersPostGame({ score, ...look }: TopPerformersProps) {
  const { sport, season_type: seasonType, season, game_id: gameId } = score;
  const { data } = useStatsByGameId(sport, 'stats', seasonType, season, gameId);
  // One answer holds the lines of both teams, so it is split here by the line's team.
  const linesOf = (side: 'away' | 'home') =>
    (data?.data ?? NONE).filter(({ team }) => team === getSideTeam(score, side));
  return (
    <Leaders
      {...look}
      away={linesOf('away')}
      home={linesOf('home')}
      stats={GAME_LEADERS[sport]}
      title="Game Leaders"
    />
  );
}

/** Each club's best in the season so far: what to look out for. */
export function TopPerformersPreGame({ score, ...look }: TopPerformersProps) {
  // Both calls are hooks, made in the order away, home on each render; neither may be put behind a
  // condition.
  return (
    <Leaders
      {...look}
      away={useSeasonLines(score, 'away')}
      home={useSeasonLines(score, 'home')}
      stats={SEASON_LEADERS[score.sport]}
      title="Top Performers"
    />
  );
}

/** The regular season tells most, whatever part of it the game belongs to. */
function useSeasonLines(score: Game, side: 'away' | 'home'): readonly PlayerStatLine[] {
  // For a side without a team the query is disabled. Until there is data, NONE serves in its
  // place.
  const team = getSideTeam(score, side) ?? '';
  const { data = NONE, isLoading } = useSeasonStatsForTeam(
    score.sport,
    'regular',
    score.season,
    team,
    {
      enabled: !!team,
    },
  );
  useReportLoading(isLoading);
  // Lines without a stats.gp, or with the number 0 in it, drop out, so such a player can't become
  // a leader.
  return data.filter(({ stats }) => stats.gp);
}

interface LeadersProps extends Omit<TopPerformersProps, 'score'> {
  title: string;
  stats?: readonly TopPerformerStat[];
  away: readonly PlayerStatLine[];
  home: readonly PlayerStatLine[];
}

function Leaders({ title, stats = [], away, home, containerStyle, isPicks }: LeadersProps) {
  // A sport without a list of stats gets an empty one, so there are no rows and the section is
  // gone. One leader in one row is enough to show it; rows with none are dropped by
  // TopPerformerRow.
  const rows = stats.map((stat) => ({
    stat,
    awayPlayer: findLeader(away, stat),
    homePlayer: findLeader(home, stat),
  }));
  if (!rows.some(({ awayPlayer, homePlayer }) => awayPlayer || homePlayer)) return null;
  return (
    <Section style={[{ paddingBottom: 16 }, containerStyle]} title={title}>
      {rows.map((row) => (
        <TopPerformerRow {...row} isPicks={isPicks} key={row.stat.name} />
      ))}
    </Section>
  );
}

interface TopPerformerRowProps {
  stat: TopPerformerStat;
  awayPlayer?: PlayerStatLine;
  homePlayer?: PlayerStatLine;
  isPicks?: boolean;
}

export function TopPerformerRow({ stat, awayPlayer, homePlayer, isPicks }: TopPerformerRowProps) {
  const styles = themed.useThemedStyles();
  if (!awayPlayer && !homePlayer) return null;

  // The half is drawn even without a player, because its equal flex keeps the name in the middle.
  // The first word of told is the stat to highlight: 'a b c' gives 'a'.
  const renderPlayer = (line: PlayerStatLine | undefined, inverted: boolean) => (
    <View style={[styles.half, inverted && styles.right]}>
      {line && (
        <>
          <PlayerAvatarWithDetails
            inverted={inverted}
            isPicks={isPicks}
            playerId={line.player_id}
            sport={line.sport}
          />
          <PlayerStatText
            flip={inverted}
            fontSize={12}
            highlightStatLabel={stat.label}
            highlightStatType={stat.told.split(' ')[0]}
            playerId={line.player_id}
            playerStats={getToldStats(line, stat)}
            sport={line.sport}
            textStyles={styles.line}
          />
        </>
      )}
    </View>
  );
  return (
    <View style={styles.row}>
      {renderPlayer(awayPlayer, false)}
      <AppText style={styles.name}>{stat.name}</AppText>
      {renderPlayer(homePlayer, true)}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 16 },
  half: { flex: 1, alignItems: 'flex-start', gap: 2 },
  right: { alignItems: 'flex-end' },
  name: { ...Fonts.Styles.Overline, paddingHorizontal: 8, color: theme.gray100 },
  line: { color: theme.gray200 },
}));
