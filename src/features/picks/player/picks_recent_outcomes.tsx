/*
 * Draws a sideways row of cards, one for each of a player's games that has a recorded outcome for
 * the given wager type. Two loads feed it: the outcomes, read from the dfs state under a key of
 * sport, wager type and player, and the season's stat lines, which useSeasonGames flattens into
 * one reversed list. The component joins them on game_id, so the stat lines set the order and the
 * outcomes decide which games appear. While no game is found in both, nothing is drawn.
 */
import { View } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { CardSection, SidewaysRow } from '@/features/player_card/card_section';
import {
  getShortLabelFromWagerType,
  getStatKeyFromWagerType,
  type PickOutcome,
  type WagerType,
} from '@/rules/picks';
import { getRecentOutcomesKey, type RecentOutcome, recentOutcomesByPlayer } from '@/state/dfs';
import {
  getPlayerStatsForSeasonGroupedByWeek,
  type LinesByWeek,
  type PlayerStatLine,
} from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { TeamLogo } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { indexBy } from '@/utils/records';
import { OutcomeTriangle } from '../outcome_triangle';

interface PicksRecentOutcomesProps {
  sport: string;
  playerId: string;
  wagerType: WagerType;
}

/**
 * Shared, so that a player without stored outcomes gets the same array on each render instead of a
 * new one.
 */
const NO_OUTCOMES: readonly RecentOutcome[] = [];

/** The latest first. */
const listGames = (seasons: readonly (LinesByWeek | undefined)[]): PlayerStatLine[] =>
  seasons
    .flatMap((weeks) => Object.values(weeks ?? {}).flatMap((lines) => lines ?? []))
    .filter(({ game_id }) => game_id)
    .reverse();

function useSeasonGames(sport: string, playerId: string): readonly PlayerStatLine[] {
  // The defaults cover a sport that sportInfo doesn't hold yet. All three values go into the load
  // key below, so a new week or season type asks for the games under a new key.
  const {
    season = '',
    type = 'regular',
    week,
  } = useAppSelectorShallowEqual(({ sportInfo }) => ({
    season: sportInfo[sport]?.season,
    type: sportInfo[sport]?.season_type,
    week: sportInfo[sport]?.week,
  }));
  // In the post-season both parts are requested, the regular one first, and Promise.all keeps that
  // order whichever answer arrives first. As listGames reverses the whole flattened list, the
  // post-season games then come ahead of the regular ones. Any other type needs a single request.
  // The last argument is false while no season is known.
  const { result } = useLoadWhenMissing(
    `season games ${sport} ${playerId} ${season} ${type} ${week}`,
    (dispatch) =>
      Promise.all(
        (type === 'post' ? ['regular', 'post'] : [type]).map((seasonType) =>
          dispatch(
            getPlayerStatsForSeasonGroupedByWeek(playerId, sport, season, 'stat', seasonType),
          ),
        ),
      ),
    !!season,
  );
  // Before anything has loaded this gives an empty list, and an answer without stats adds no
  // games.
  return listGames((result ?? []).map((answer) => answer?.stats));
}

/** What became of a player's earlier lines of one kind. */
export function PicksRecentOutcomes({ sport, playerId, wagerType }: PicksRecentOutcomesProps) {
  const outcomes =
    useAppSelector(
      ({ dfs }) => dfs.recentOutcomesByPlayerId[getRecentOutcomesKey(sport, wagerType, playerId)],
    ) ?? NO_OUTCOMES;
  // The key names the same three values that select the outcomes above, so another player or wager
  // type gets a load of its own.
  useLoadWhenMissing(`outcomes ${sport} ${playerId} ${wagerType}`, (dispatch) =>
    dispatch(recentOutcomesByPlayer(playerId, sport, wagerType)),
  );
  const games = useSeasonGames(sport, playerId);
  const byGame = indexBy(outcomes, ({ game_id }) => game_id);
  // Keeps the order of the games and drops those without an outcome. With games C, B, A and
  // outcomes for A and C, the cards are C, A.
  const played = games.flatMap((game) => {
    const outcome = byGame[game.game_id ?? ''];
    return outcome ? [{ game, outcome }] : [];
  });
  // Leaves out the section's title along with the empty row. It has to stay below the hooks, which
  // must run in the same order on each render.
  if (played.length === 0) return null;
  return (
    <CardSection title="RECENT OUTCOMES">
      <SidewaysRow>
        {played.map(({ game, outcome }, index) => (
          <OutcomeCard game={game} key={index} outcome={outcome} wagerType={wagerType} />
        ))}
      </SidewaysRow>
    </CardSection>
  );
}

interface OutcomeCardProps {
  game: PlayerStatLine;
  outcome: RecentOutcome;
  wagerType: WagerType;
}

function OutcomeCard({ game, outcome: { outcome, outcome_value }, wagerType }: OutcomeCardProps) {
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  const { sport, week, opponent, stats } = game;
  // A wager type without a stat key, or a stat that the game lacks, counts as 0. When shown, the
  // figure is rounded to one decimal and turned back into a number, which drops a trailing zero:
  // 27.04 becomes "27.0" and then 27.
  const result = stats[getStatKeyFromWagerType(sport, wagerType) ?? ''] ?? 0;
  // A recorded outcome gives one triangle; without one, both are drawn.
  const sides = (outcome ? [outcome] : ['over', 'under']) as PickOutcome[];
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <Row style={styles.middle}>
          {sides.map((side) => (
            <OutcomeTriangle color={lilac} height={10} key={side} outcome={side} width={13} />
          ))}
          <AppText style={styles.outcome}>
            {`${outcome ? '' : 'NA '}${outcome === 'over' ? 'More' : 'Less'} ${outcome_value}`}
          </AppText>
        </Row>
        <AppText style={styles.result}>
          {'RESULT '}
          <AppText inheritStyles style={styles.figure}>
            {Number(result.toFixed(1))}
          </AppText>
          {` ${getShortLabelFromWagerType(sport, wagerType)?.toUpperCase()}`}
        </AppText>
      </View>
      <Row style={styles.badge}>
        <AppText numberOfLines={1} style={styles.game}>{`WK ${week} vs ${opponent}`}</AppText>
        <TeamLogo
          sport={sport}
          style={styles.logo}
          team={opponent ?? undefined}
          useInitials={false}
        />
      </Row>
    </View>
  );
}

/**
 * The badge lies over the card's top edge. The card starts 10 below the top of its place and the
 * badge is 20 high, so they overlap by 10; the card's top padding of 20 keeps its text 10 clear of
 * the badge.
 */
const themed = createThemedStyleSheet((theme) => ({
  place: { paddingTop: 10, alignItems: 'center' },
  card: {
    alignItems: 'center',
    gap: 4,
    paddingTop: 20,
    paddingBottom: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  badge: {
    position: 'absolute',
    top: 0,
    height: 20,
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: theme.gray600,
  },
  game: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  logo: { width: 14, height: 14 },
  middle: { gap: 4 },
  outcome: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  result: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  figure: { fontFamily: Fonts.INTER_BOLD, color: theme.primaryText },
}));
