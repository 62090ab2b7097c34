/*
 * Draws the sideways strip of games from which the board's user chooses one game or all players.
 * The scores in the store are brought up to date, narrowed and grouped into days by
 * `listGameDays`, then flattened into one row in which the first tile of a day carries its label.
 * The choice isn't kept here: it comes in as a prop and goes out through `onSelectGame`. If the
 * store has no scores for the sport and the board isn't loading them, the strip asks for them
 * itself, with placeholders or a retry notice in its place.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { View } from 'react-native';
import { TeamService } from '@/core/services';
import { useAppSelector, useAppSelectorDeepEqual } from '@/core/store';
import { GameTeams } from '@/features/scores/items/game_teams';
import { NARROW_TILE_WIDTH } from '@/features/scores/items/score_item_square';
import { getLegGameId } from '@/rules/picks';
import { getInGameSquadSports } from '@/state/dfs';
import { type Game, getLatestScoreSelector } from '@/state/score';
import { NavigationGestureView } from '@/ui/drag';
import { RetryNotice } from '@/ui/feedback';
import { useDidUpdateEffect } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { ShimmerPlaceholder } from '@/ui/loading';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { PicksService } from '../../lines/picks_service';
import { useMissingGames } from '../../lines/use_game_of_line';
import { listGameDays } from './list_game_days';
import { PicksGameCard } from './picks_game_card';
import { useGamesWithLines } from './use_games_with_lines';

/**
 * The strip, its placeholders and the retry notice all fill this height, so what lies below stays
 * put when one replaces another. The notice reaches it as 24 + 96 + 16.
 */
export const GAMES_SELECTOR_HEIGHT = 136;
/** In place of a game: all players of the sport. */
export const BROWSE = 'browse';

interface SelectorProps {
  sport: string;
  /** A game's id, or "browse". */
  selectedGameId: string;
  /**
   * Gets a game's id or BROWSE; the caller has to hand it back as `selectedGameId` for the tile to
   * look selected.
   */
  onSelectGame: (selection: string) => void;
  /** Game id → how many of its lines the slip holds. */
  gamesSelectedLinesCount: ById<number>;
  /**
   * Narrows the strip to the games that match it; without it no such filter applies.
   */
  leagueGroup?: string;
  /** The games are being asked for. */
  isLoading: boolean;
}

interface Tile {
  gameId: string;
  /** Of the section that begins with it. */
  gameDay?: string;
  isLive?: boolean;
}

const NO_GAMES: ById<Game> = {};
const PLACEHOLDERS = [0, 1, 2, 3, 4];

const { useTeamsBySport } = TeamService.Hooks;

function useTiles(
  { sport, selectedGameId, leagueGroup }: SelectorProps,
  gamesWithLines: readonly string[],
) {
  // Only the league group filter in `listGameDays` uses the teams.
  const teams = useTeamsBySport(sport, { enabled: !!sport }).data?.teamsMap;
  // `listGameDays` builds new arrays at each run, so the result is compared by content; by
  // identity, every change in the store would draw the strip again.
  const days = useAppSelectorDeepEqual((state) => {
    const { dfs } = state;
    // The chosen game counts as followed. A running college game thus keeps its tile while it is
    // looked at, even if the user has no pick in it.
    return listGameDays({
      sport,
      // Live updates know first that a game has begun or ended.
      games: Object.keys(dfs.scoresForDfs[sport] ?? NO_GAMES).flatMap(
        (gameId) => getLatestScoreSelector(state, { sport, gameId }) ?? [],
      ),
      gamesWithLines,
      followedGames: [
        selectedGameId,
        ...dfs.myParlayIds.flatMap((id) =>
          (dfs.parlaysMap[id]?.legs ?? []).flatMap((leg) => getLegGameId(leg) ?? []),
        ),
      ],
      teams,
      leagueGroup,
    });
  });
  // Days of three and two games become five tiles, of which the first and the fourth carry a
  // label.
  const tiles: Tile[] = days.flatMap(({ gameDay, isLive, gameIds }) =>
    gameIds.map((gameId, index) => ({
      gameId,
      isLive,
      gameDay: index === 0 ? gameDay : undefined,
    })),
  );
  // This tile is there even when no game is, so there is always a way back to all players.
  return [{ gameId: BROWSE }, ...tiles];
}

/** The sport's running and coming games, and before them a tile for all players. */
export function WrappedGamesTodayHorizontalSelector(props: SelectorProps) {
  const { sport, selectedGameId, onSelectGame } = props;
  const styles = themed.useThemedStyles();
  const strip = useRef<FlashListRef<Tile>>(null);
  const { data: gamesWithLines, isLoading } = useGamesWithLines(sport);
  // An empty record counts as loaded: a sport without games shows the lone tile for all players,
  // not placeholders.
  const hasGames = useAppSelector(({ dfs }) => !!dfs.scoresForDfs[sport]);
  // While the board's own load is running the strip holds back, so that the same games aren't
  // asked for twice.
  const missing = useMissingGames(sport, !hasGames && !props.isLoading);
  const { data: promoted } = PicksService.Hooks.useSortedActivePromoLinesData();
  const promotedGames = promoted.gameIdsBySportMap[sport] ?? [];
  // A running game can be picked from only in these sports; in others its card gets `isOpen`
  // false.
  const isPlayedLive = useAppSelector(getInGameSquadSports).includes(sport);
  // It stands above the early returns because hooks must run in the same order at every render.
  const tiles = useTiles(props, gamesWithLines ?? []);
  // The list stays mounted when the sport changes and would keep the old offset, somewhere amid
  // the new games. While placeholders stand in its place the ref is empty, hence the `?.`.
  useDidUpdateEffect(() => strip.current?.scrollToOffset({ offset: 0, animated: false }), [sport]);

  // Without this branch a failed load would leave only the tile for all players, as if the sport
  // had no games.
  if (missing.hasFailed) {
    return (
      <RetryNotice
        onPress={missing.retry}
        style={styles.failed}
        text="The games didn’t load. Try again"
      />
    );
  }
  // The scores are waited for only while the store has none, so a refresh leaves the tiles where
  // they are.
  if (isLoading || (!hasGames && (props.isLoading || missing.loading))) {
    return (
      <View style={styles.placeholders}>
        {PLACEHOLDERS.map((number) => (
          <ShimmerPlaceholder borderRadius={8} height={96} key={number} width={74} />
        ))}
      </View>
    );
  }
  // FlashList draws its items again when `data` or `extraData` changes. The selection, the counts
  // and the promotions aren't part of the tiles, so they go into `extraData`, as a string that
  // stays equal when the objects are rebuilt with the same contents.
  return (
    <GameTeams sport={sport}>
      <NavigationGestureView allowed={[]} aria-label="Games" role="radiogroup" style={styles.strip}>
        <FlashList
          contentContainerStyle={CONTENT}
          data={tiles}
          estimatedItemSize={NARROW_TILE_WIDTH + 8}
          extraData={JSON.stringify([selectedGameId, props.gamesSelectedLinesCount, promotedGames])}
          horizontal
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ gameId, isLive }) => `${gameId}${isLive ? '-live' : ''}`}
          ref={strip}
          renderItem={({ item: { gameId, gameDay, isLive } }) => (
            <View style={styles.place}>
              {gameDay && <SectionLabel isLive={!!isLive} text={gameDay} />}
              <View style={styles.tile}>
                {gameId === BROWSE ? (
                  <BrowseTile
                    isSelected={selectedGameId === BROWSE}
                    onPress={() => onSelectGame(BROWSE)}
                  />
                ) : (
                  <PicksGameCard
                    gameId={gameId}
                    isOpen={!isLive || isPlayedLive}
                    isPromoted={promotedGames.includes(gameId)}
                    isSelected={selectedGameId === gameId}
                    onSelect={onSelectGame}
                    selectedLinesCount={props.gamesSelectedLinesCount[gameId] ?? 0}
                    sport={sport}
                  />
                )}
              </View>
            </View>
          )}
          showsHorizontalScrollIndicator={false}
        />
      </NavigationGestureView>
    </GameTeams>
  );
}

/**
 * With the 4 that each tile adds, the first one begins at 16, where the placeholders begin too.
 */
const CONTENT = { paddingHorizontal: 12 };

/** Over the first tile of a day, behind a dashed line. */
function SectionLabel({ text, isLive }: { text: string; isLive: boolean }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.dashes} />
      </View>
      <AppText
        accessibilityRole="header"
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.label, isLive && { color: theme.salmon }]}
      >
        {isLive ? `● ${text}` : text.toUpperCase()}
      </AppText>
    </>
  );
}

/**
 * The border is always 2 wide and merely transparent until the tile is selected, so nothing
 * shifts. Within it 76 by 96 are left, and the top margin of -2 brings that inner part level with
 * the game tiles.
 */
function BrowseTile({ isSelected, onPress }: { isSelected: boolean; onPress: () => void }) {
  const { lilac } = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <OptionPressable
      onPress={onPress}
      selected={isSelected}
      style={[styles.browse, isSelected && { borderColor: lilac }]}
    >
      <Icon color={lilac} name="people" size={32} />
      <AppText allowFontScaling={false} style={styles.browseText}>
        {'ALL\nPLAYERS'}
      </AppText>
    </OptionPressable>
  );
}

/**
 * Kept free over every tile, labelled or not, so that all tiles stand on one line.
 */
const LABEL_HEIGHT = 24;

/**
 * The dashed line is the left border of a box 3 wide, cut off by a parent that is 1 wide. The
 * label's `left` of 19 is the divider's 7 + 1 + 7 and the tile's 4, which puts the text flush with
 * its tile.
 */
const themed = createThemedStyleSheet((theme) => ({
  strip: { height: GAMES_SELECTOR_HEIGHT },
  placeholders: {
    flexDirection: 'row',
    gap: 8,
    height: GAMES_SELECTOR_HEIGHT,
    paddingTop: LABEL_HEIGHT,
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  failed: { height: 96, marginTop: LABEL_HEIGHT, marginBottom: 16 },
  place: { flexDirection: 'row', height: GAMES_SELECTOR_HEIGHT },
  tile: { paddingTop: LABEL_HEIGHT, paddingHorizontal: 4 },
  divider: { width: 1, height: 116, marginHorizontal: 7, overflow: 'hidden' },
  dashes: {
    flex: 1,
    width: 3,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.gray500,
  },
  label: {
    ...Fonts.Styles.Menu,
    position: 'absolute',
    top: 0,
    left: 19,
    width: NARROW_TILE_WIDTH + 8,
    fontSize: 11,
    color: theme.secondaryText,
  },
  browse: {
    width: 80,
    height: 100,
    marginTop: -2,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: 'transparent',
    backgroundColor: theme.backgroundCard,
  },
  browseText: {
    fontFamily: Fonts.POPPINS_SEMIBOLD,
    fontSize: 10,
    lineHeight: 15,
    textAlign: 'center',
    color: theme.primaryText,
  },
}));
