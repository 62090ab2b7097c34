/*
 * Puts together the summary of a League of Legends player from sections that each read the store
 * for themselves and leave themselves out when they have nothing to show. The main component loads
 * the player and holds the season's games; it passes these to the best and worst game and to the
 * latest games, and decides between placeholder, failure and empty view while there are none.
 * Several sections add the season before, set off by a divider. The games are taken to run from
 * the oldest to the newest, and the latest ones are found by reversing them.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KEYS, localize, type TextKey } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { PlayerNewsSection } from '@/features/players/news/player_news_section';
import { usePlayerNews } from '@/features/players/news/use_player_news';
import { formatLolSeasonText } from '@/rules/lol';
import type { PlayerStatLine } from '@/state/player';
import { EmptyView, FailedView } from '@/ui/feedback';
import { Row } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { CARD_INSET, CardSection, SidewaysRow } from '../card_section';
import { PlayerAverageStatsRow } from '../summary/player_average_stats_row';
import { Block } from '../summary/season_blocks';
import { LolBestWorstGameCard } from './lol_best_worst_game_card';
import { LolMostPlayedChampionCard } from './lol_most_played_champion_card';
import { LOLPlayerDepthChartItem } from './lol_player_depth_chart_item';
import { LolPlayerGameCard } from './lol_player_game_card';
import { SeasonDivider } from './season_divider';
import { useLolChampions, useLolGames, useLolPlayer } from './use_lol_player';

interface LolPlayerSummaryProps {
  playerId: string;
  sport: string;
  season: string;
  previousSeason?: string;
  leagueId?: string;
  /** Beside a choice of champions, where his games matter and not his story. */
  hideHighlights?: boolean;
  style?: StyleProp<ViewStyle>;
}

const texts = KEYS.lolPlayerSummary;
const upper = (key: TextKey) => localize(key).toUpperCase();

/**
 * The limit for both seasons together, not for each.
 */
const LAST_GAMES = 7;
/**
 * The limit for each season by itself, so up to six cards can stand side by side.
 */
const TOP_CHAMPIONS = 3;

/** A League of Legends player's season: what he plays, how well, and his latest games. */
export function LolPlayerSummary(props: LolPlayerSummaryProps) {
  const { playerId, sport, season, leagueId, hideHighlights, style } = props;
  const styles = themed.useThemedStyles();
  const games = useLolGames({ playerId, sport, season, leagueId });
  // Undefined until the player is in the store, and possibly null for one without a team. The call
  // below turns null into undefined.
  const team = useAppSelector(({ player }) => player.playerInfoMap[sport]?.[playerId]?.team);
  const { loading, hasFailed, retry } = useLolPlayer({
    ...{ playerId, sport },
    team: team ?? undefined,
    isHeldEnough: true,
  });
  // Loading matters only while there is nothing to show. Games that are already held stay on
  // screen during a reload, and also after a failed one, since the failure view asks for an empty
  // list too. The empty view comes last: it needs loading to be over without a failure, or it
  // would claim that there are no games before that is known.
  const isWaiting = loading && games.length === 0;
  const label = formatLolSeasonText(season);
  return (
    <View style={[styles.summary, style]}>
      <Story {...props} />
      <CardSection title={localize(texts.avgStats.header, { season: label })}>
        <SidewaysRow>
          <Block>
            <PlayerAverageStatsRow sport={sport} playerId={playerId} season={season} />
          </Block>
        </SidewaysRow>
      </CardSection>
      <DepthChart {...props} />
      <MostPlayed {...props} />
      {games.length > 0 && <BestAndWorst games={games} season={season} />}
      {isWaiting && <Placeholder />}
      {hasFailed && games.length === 0 && <FailedView isCompact onRetry={retry} />}
      {!isWaiting && !hasFailed && games.length === 0 && (
        <View style={hideHighlights && styles.highEmpty}>
          <EmptyView icon="game-controller-outline" title={localize(texts.lastPlayed.noData)} />
        </View>
      )}
      {games.length > 0 && <LastPlayed {...props} games={games} />}
      <News playerId={playerId} sport={sport} />
    </View>
  );
}

/** What is written about him. The analysis helps only those who haven't drafted yet. */
function Story({ playerId, sport, leagueId = '', hideHighlights }: LolPlayerSummaryProps) {
  const styles = themed.useThemedStyles();
  // Without a league, or with one that isn't in the store, this is undefined, which counts below
  // as not drafted yet.
  const status = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.status);
  const highlights = useAppSelector(
    ({ player }) => player.playerHighlights[sport]?.[playerId]?.metadata,
  );
  // Leaves out the whole section, heading included, both when nothing is held and when what is
  // held has no keys.
  if (!highlights || Object.keys(highlights).length === 0) return null;
  // The metadata mixes the blurb with the lines under numbered or otherwise extended keys that
  // start with "line". They keep the order in which the object holds them.
  const lines = Object.entries(highlights).filter(([key]) => key.startsWith('line'));
  // Any known status other than pre_draft hides the analysis. The highlights don't depend on it,
  // only on hideHighlights.
  const isAhead = !status || status === 'pre_draft';
  return (
    <>
      {isAhead && !!highlights.blurb && (
        <CardSection title={upper(texts.analysis.header)}>
          <AppText style={styles.blurb}>{highlights.blurb}</AppText>
        </CardSection>
      )}
      {!hideHighlights && (
        <View style={styles.highlights}>
          <View style={styles.pill}>
            <AppText role="heading" style={styles.pillText}>
              {upper(texts.highlights.header)}
            </AppText>
          </View>
          {lines.map(([key, text]) => (
            <AppText key={key} style={styles.highlight}>{`· ${text}`}</AppText>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * Shows the player together with those who share his position in his team. Team and position come
 * from his own store entry, so without that entry no chart is found and the section stays away.
 */
function DepthChart(props: LolPlayerSummaryProps) {
  const { playerId, sport, season, previousSeason, leagueId } = props;
  // Hands out the list as the store holds it. Building the combined list in here would return a
  // new array on each run, which a comparison by reference takes for a change.
  const subs = useAppSelector(({ player }) => {
    const { team, position } = player.playerInfoMap[sport]?.[playerId] ?? {};
    return player.depthCharts[sport]?.[team ?? '']?.[position ?? ''];
  });
  // The card's player goes first wherever the chart has him, and is taken out of the rest so that
  // he doesn't appear twice under one key. For player b and a chart of a, b, c this gives b, a, c;
  // without a chart it gives b alone, and the next line then drops the section.
  const ids = [playerId, ...(subs ?? []).filter((id) => id !== playerId)];
  if (ids.length < 2) return null;
  return (
    <CardSection title={upper(texts.depthChart.header)}>
      <View>
        {ids.map((id, index) => (
          <LOLPlayerDepthChartItem
            index={index}
            sport={sport}
            leagueId={leagueId}
            season={season}
            previousSeason={previousSeason}
            key={id}
            playerId={id}
            subCount={ids.length}
          />
        ))}
      </View>
    </CardSection>
  );
}

function MostPlayed({ previousSeason = '', ...props }: LolPlayerSummaryProps) {
  const { playerId, sport, season, leagueId } = props;
  const styles = themed.useThemedStyles();
  // The first three are taken as they come. Nothing is sorted here, so the order that the hook
  // returns decides which champions count as the most played.
  const champions = useLolChampions({ playerId, sport, season, leagueId });
  const before = useLolChampions({ playerId, sport, season: previousSeason, leagueId });
  // The present season decides about the section. Champions from the season before don't keep it
  // alive on their own, but only follow after the divider.
  if (champions.length === 0) return null;
  return (
    <CardSection title={upper(texts.mostPlayed.header)}>
      <SidewaysRow>
        {champions.slice(0, TOP_CHAMPIONS).map((champion) => (
          <LolMostPlayedChampionCard {...champion} key={champion.heroId} />
        ))}
        {before.length > 0 && (
          <Row style={styles.split}>
            <View style={styles.splitPlace}>
              <AppText numberOfLines={1} style={styles.splitLabel}>
                {formatLolSeasonText(previousSeason)}
              </AppText>
            </View>
            <View style={styles.splitLine} />
          </Row>
        )}
        {before.slice(0, TOP_CHAMPIONS).map((champion) => (
          <LolMostPlayedChampionCard {...champion} key={`before ${champion.heroId}`} />
        ))}
      </SidewaysRow>
    </CardSection>
  );
}

type Games = readonly PlayerStatLine[];

/**
 * Expects at least one game, which the caller checks, as both cards read an element of the list
 * without a test. With a single game both cards show that same one.
 */
function BestAndWorst({ games, season }: { games: Games; season: string }) {
  const styles = themed.useThemedStyles();
  // Sorted from fewest to most points, with missing points as 0: games of 12, 30 and 8 become 8,
  // 12, 30, so the last is the best and the first the worst. The copy is needed because sort works
  // in place and would disturb the order by date that the latest games rely on.
  const ranked = [...games].sort((one, other) => (one.stats.pts ?? 0) - (other.stats.pts ?? 0));
  const title = localize(texts.bestWorst.header, { season: formatLolSeasonText(season) });
  return (
    <CardSection title={title}>
      <Row style={styles.pair}>
        <LolBestWorstGameCard bannerPositive gameStats={ranked[ranked.length - 1]} />
        <LolBestWorstGameCard bannerPositive={false} gameStats={ranked[0]} />
      </Row>
    </CardSection>
  );
}

/** The latest first. An earlier split fills up what the present one hasn't played yet. */
function LastPlayed({ games, ...props }: LolPlayerSummaryProps & { games: Games }) {
  const { playerId, sport, previousSeason = '', leagueId } = props;
  const styles = themed.useThemedStyles();
  // One id for both seasons' lists, so opening a game closes the one that was open before.
  // Undefined means that all are closed.
  const [openId, setOpenId] = useState<PlayerStatLine['game_id']>();
  const before = useLolGames({ playerId, sport, season: previousSeason, leagueId });
  // Reversing makes a new array, so the shared list of games stays in its order. The cut has to
  // come after it, or the oldest games would remain.
  const latest = games.toReversed().slice(0, LAST_GAMES);
  // Fills up to seven. With 5 games in the present season 2 earlier ones follow; with 7 or more
  // the cut is 0 to 0, and the divider disappears along with the empty list. The difference can't
  // go below 0, as latest holds seven at most.
  const earlier = before.toReversed().slice(0, LAST_GAMES - latest.length);
  const list = (ones: Games) =>
    ones.map((game) => (
      <LolPlayerGameCard
        gameStats={game}
        isOpen={openId === game.game_id}
        key={game.game_id}
        leagueId={leagueId}
        onPress={() => setOpenId(openId === game.game_id ? undefined : game.game_id)}
      />
    ));
  return (
    <CardSection title={upper(texts.lastPlayed.header)}>
      <View style={styles.games}>
        {list(latest)}
        {earlier.length > 0 && (
          <>
            <View style={styles.divider}>
              <SeasonDivider season={previousSeason} />
            </View>
            {list(earlier)}
          </>
        )}
      </View>
    </CardSection>
  );
}

function News(of: { sport: string; playerId: string }) {
  // Asked for here only to learn whether there is any news, so that no title stands over an empty
  // section. The section itself is given just the sport and the player.
  const { news } = usePlayerNews(of.sport, of.playerId);
  if (news.length === 0) return null;
  return (
    <CardSection title={upper(texts.news.header)}>
      <PlayerNewsSection {...of} />
    </CardSection>
  );
}

/**
 * Imitates a title with one large card and a title with two games. The height of 64 is that of a
 * closed game card, which keeps the page from jumping much when the games arrive.
 */
function Placeholder() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.placeholder}>
      <ShimmerPlaceholder borderRadius={7} height={12} width={100} />
      <ShimmerPlaceholder borderRadius={8} height={124} />
      <ShimmerPlaceholder borderRadius={7} height={12} width={100} />
      <ShimmerPlaceholder borderRadius={8} height={64} />
      <ShimmerPlaceholder borderRadius={8} height={64} />
    </View>
  );
}

/**
 * Height of the divider between the seasons. Its label is laid out 59 + 16 = 75 wide and then
 * turned by 90 degrees. Turning doesn't change the layout, so the label sits in a box only 14 wide
 * and, once upright, reaches 8 beyond the box at both ends.
 */
const SPLIT_HEIGHT = 59;

/**
 * The pill is 16 high and placed 8 above its box, so it straddles the upper edge; the box's top
 * margin of 8 makes room for that half. Change the three together.
 */
const themed = createThemedStyleSheet((theme) => ({
  summary: { gap: 24 },
  blurb: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    paddingHorizontal: CARD_INSET,
    color: theme.primaryText,
  },
  highlights: {
    gap: 4,
    marginTop: 8,
    marginHorizontal: CARD_INSET,
    paddingTop: 16,
    paddingBottom: 12,
    paddingHorizontal: 30,
    borderRadius: 4,
    backgroundColor: theme.backgroundCard,
  },
  pill: {
    position: 'absolute',
    top: -8,
    alignSelf: 'center',
    height: 16,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 8.5,
    backgroundColor: theme.gray600,
  },
  pillText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, color: theme.primaryText },
  highlight: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.primaryText,
  },
  split: { gap: 2 },
  splitPlace: { width: 14, height: SPLIT_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  splitLabel: {
    ...Fonts.Styles.Caption1,
    width: SPLIT_HEIGHT + 16,
    textAlign: 'center',
    color: theme.secondaryText,
    transform: [{ rotate: '-90deg' }],
  },
  splitLine: { width: 1, height: SPLIT_HEIGHT, backgroundColor: theme.aqua },
  pair: { gap: 6, paddingHorizontal: CARD_INSET },
  games: { gap: 8 },
  divider: { paddingHorizontal: CARD_INSET },
  highEmpty: { height: 450 },
  placeholder: { gap: 12, paddingHorizontal: CARD_INSET },
}));
