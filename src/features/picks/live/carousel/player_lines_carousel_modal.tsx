/*
 * Shows a full layer with a scoreboard, swipeable player pages, a strip of avatars and the slip
 * bar. The modal first decides whether the game is being played live; that picks both the data
 * handlers and which of two loaders supplies the players. Each loader waits for its data, works
 * out the ids and hands them to Pages, which fixes the list and shares sport, game and live lines
 * by context. Pages and avatars read that context, so live changes reach them without new routes.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { runLoads } from '@/features/data_initializer/loads';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { openSoloOverUnder } from '@/navigation';
import { getFlattenedLineGroupInfo, type InGameLineGroupsMap, type LineGroup } from '@/rules/picks';
import { getPlayerName } from '@/rules/players';
import { getInGameSquadSports } from '@/state/dfs';
import { CloseIconButton, Touchable } from '@/ui/buttons';
import { MOVING_ROW_ID } from '@/ui/drag/second_tap';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { SafeBlurView } from '@/ui/sheets';
import type { TabBarProps } from '@/ui/tabs';
import { TabView } from '@/ui/tabs/tab_view';
import { createThemedStyleSheet } from '@/ui/theme';
import { SlipBar } from '../../board/slip_bar';
import { InGameOverUnderDataHandler } from '../../lines/in_game_over_under_data_handler';
import { PicksService } from '../../lines/picks_service';
import { PreGameOverUnderDataHandler } from '../../lines/pre_game_over_under_data_handler';
import { tellPicks } from '../../slip/picks_events';
import { CarouselProvider, useCarousel, useCarouselScore } from './carousel_game';
import { PlayerLinesCarouselAvatar } from './player_lines_carousel_avatar';
import { PlayerLinesCarouselItem } from './player_lines_carousel_item';
import { PlayerLinesCarouselScoreboard } from './player_lines_carousel_scoreboard';

interface PlayerLinesCarouselModalProps {
  sport: string;
  gameId?: string;
  /** Players of all games are shown, whatever game the opener is on. */
  noGameSelected?: boolean;
  /** In their order; without them, those with lines, the most popular first. */
  playerIds?: readonly string[];
  /** Whose page is shown first. */
  playerId?: string;
  onClose: () => void;
}

/** More pages than anybody would turn. */
const MOST_PAGES = 24;

/** Pages through players one by one, to pick their lines beside the game of each. */
export function PlayerLinesCarouselModal(props: PlayerLinesCarouselModalProps) {
  const { sport, noGameSelected, onClose } = props;
  // From here on the opener's game is dropped if no game was selected. Use this value and not
  // `props.gameId`, which still holds it; the spreads below override it for the same reason.
  const gameId = noGameSelected ? undefined : props.gameId;
  const styles = themed.useThemedStyles();
  // The value of useReturns is part of the load's name, so when it changes the load counts as a
  // different one.
  useLoadWhenMissing(`games beside picks ${useReturns()}`, (dispatch) =>
    dispatch(runLoads(['ScoresForDFS', 'LiveScores'], undefined, false)),
  );
  const isRunning = useCarouselScore(sport, gameId)?.status === 'in_game';
  useScoreListener(sport, { dispatchToStore: true });
  const top = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);
  const bottom = useAppSelector(({ device }) => device.softMenuBarHeight);
  // The carousel is closed before the slip opens, and the event is sent last.
  const openSlip = () => {
    onClose();
    openSoloOverUnder();
    tellPicks('toggle_slip', { isVisible: true });
  };
  // Both are needed: a running game in a sport without in-game picks still goes to PagesAhead.
  // When the game starts or ends while this is open, the other loader is mounted and the list of
  // players is fixed anew.
  const isPlayedLive = useAppSelector(getInGameSquadSports).includes(sport) && isRunning;
  return (
    <View style={[styles.layer, { paddingTop: top, paddingBottom: bottom }]}>
      <SafeBlurView blurAmount={12} blurType="dark" style={StyleSheet.absoluteFill} />
      <PreGameOverUnderDataHandler />
      {gameId && isPlayedLive && <InGameOverUnderDataHandler gameId={gameId} sport={sport} />}
      <View style={styles.header}>
        {gameId && <PlayerLinesCarouselScoreboard gameId={gameId} sport={sport} />}
        <View style={styles.close}>
          <CloseIconButton onPress={onClose} />
        </View>
      </View>
      {gameId && isPlayedLive ? (
        <PagesOfRunningGame {...props} gameId={gameId} />
      ) : (
        <PagesAhead {...props} gameId={gameId} />
      )}
      <View style={styles.foot}>
        <SlipBar onPress={openSlip} />
      </View>
    </View>
  );
}

type PagesProps = Omit<PlayerLinesCarouselModalProps, 'onClose' | 'noGameSelected'>;

const { useInGameLineGroupsForGame, useSortedPopularPlayerIds } = PicksService.Hooks;
const { useLineGroupsByGameId } = PicksService.Hooks;

/**
 * A group without a subject adds nothing, and a player with several lines counts once, at his
 * first place: subjects 7, none, 9, 7 give 7, 9.
 */
const idsOf = (groups: readonly LineGroup[]) => [
  ...new Set(groups.flatMap((group) => getFlattenedLineGroupInfo(group).subjectId ?? [])),
];

/**
 * Pages for games not played live. Even when the opener names the players, they wait for the
 * popularity list to load.
 */
function PagesAhead({ playerIds, ...props }: PagesProps) {
  const { sport, gameId = '' } = props;
  const popular = useSortedPopularPlayerIds(sport);
  // Hooks must run on every render, so without a game this one is called with an empty id and its
  // result goes unused.
  const ofGame = useLineGroupsByGameId(sport, gameId);
  const { data, isError, refetch } = popular;
  // Failure is shown only when nothing is held; a failed refetch leaves the earlier answer on
  // screen.
  if (!data && isError) return <FailedView onRetry={refetch} />;
  if (!data) return <LoadingView />;
  const inGame = gameId ? idsOf(ofGame.data ?? []) : data;
  // Filtering the popular list keeps its order: popular a, b, c with c and a in the game gives a,
  // c. Without a game the list is filtered by itself and stays whole.
  return <Pages {...props} playerIds={playerIds ?? data.filter((id) => inGame.includes(id))} />;
}

/**
 * Pages for a game being played. Season and season type are part of the game's cache key, so they
 * are read from the store and are empty strings until the sport's info is there.
 */
function PagesOfRunningGame({ playerIds, ...props }: PagesProps & { gameId: string }) {
  const { sport, gameId } = props;
  const season = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season ?? '');
  const seasonType = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type ?? '');
  const game = { sport, gameId, season, seasonType };
  const { data, isError, refetch } = useInGameLineGroupsForGame(game);
  if (!data && isError) return <FailedView onRetry={refetch} />;
  if (!data) return <LoadingView />;
  // Players whose lines are all closed get no page. The order is that of the map, not of
  // popularity.
  const ids = playerIds ?? idsOf(Object.values(data).filter(({ status }) => status !== 'closed'));
  // The whole map is passed on, closed lines included; the filter above only chooses players.
  return <Pages {...props} inGameLineGroups={data} playerIds={ids} />;
}

interface ReadyPagesProps extends PagesProps {
  playerIds: readonly string[];
  inGameLineGroups?: InGameLineGroupsMap;
}

/**
 * `playerIds` is read on the first render alone, so the loaders must not mount this before their
 * data is there. `inGameLineGroups` stays live, as it goes through the context on each render.
 */
function Pages({ sport, gameId, inGameLineGroups, playerId, playerIds }: ReadyPagesProps) {
  // A page must not move from under the finger because its player has become less popular.
  const [ids] = useState(() => playerIds.slice(0, MOST_PAGES));
  const players = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  if (ids.length === 0) {
    return (
      <EmptyView
        icon="pause-circle-outline"
        message="They open again for the next games."
        title="No lines to pick"
      />
    );
  }
  // The key doubles as the player's id, which the page reads from its route. Until a player's info
  // is loaded his id stands in as the title.
  const entries = ids.map((id) => ({
    key: id,
    title: players?.[id] ? getPlayerName(players[id]) : id,
    component: PlayerLinesCarouselItem,
  }));
  // An opening player who is not given, not in the list, or cut off by the limit has index -1,
  // which Math.max turns into the first page.
  return (
    <CarouselProvider value={{ sport, gameId, inGameLineGroups }}>
      <TabView
        defaultIndex={Math.max(0, ids.indexOf(playerId ?? ''))}
        freezeWindowSize={3}
        preloadCount={1}
        renderTabBar={(bar) => <Avatars {...bar} />}
        renderWindowSize={5}
        routes={entries}
        showFrozen
        swipeEnabled
        tabBarPosition="bottom"
      />
    </CarouselProvider>
  );
}

/**
 * Used for both the cell size and the scroll distance, which must agree or the strip stops off its
 * mark.
 */
const AVATAR_WIDTH = 48;

/**
 * Drawn by TabView inside the provider, which is why it can read the carousel's context.
 */
function Avatars({ navigationState: { routes, index }, jumpTo }: TabBarProps) {
  const styles = themed.useThemedStyles();
  const { sport, gameId } = useCarousel();
  const players = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    // Leaves two avatars before the chosen one. For index 5 it scrolls to 144; that cell starts at
    // 240, so it appears 96 from the left, near the middle of the 248 wide strip.
    strip.current?.scrollTo({ x: (index - 2) * AVATAR_WIDTH, animated: true });
  }, [index]);
  return (
    <View style={styles.strip}>
      <ScrollView
        contentContainerStyle={styles.avatars}
        horizontal
        id={`${MOVING_ROW_ID}players`}
        keyboardShouldPersistTaps="handled"
        ref={strip}
        showsHorizontalScrollIndicator={false}
      >
        {routes.map(({ key, title }, place) => (
          <Touchable
            accessibilityLabel={title}
            accessibilityState={{ selected: place === index }}
            key={key}
            onPress={() => jumpTo(key)}
            style={styles.avatar}
          >
            <PlayerLinesCarouselAvatar
              gameId={gameId}
              isShown={place === index}
              number={players?.[key]?.number ?? undefined}
              playerId={key}
              sport={sport}
              team={players?.[key]?.team ?? undefined}
            />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The layer's "99" is an alpha added to a six-digit hex colour, letting the blur show through.
 * `flexGrow` lets a few avatars sit centred, while a longer row still scrolls.
 */
const themed = createThemedStyleSheet((theme) => ({
  layer: { flex: 1, backgroundColor: `${theme.backgroundBase}99` },
  header: { height: 72, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 12, top: 14 },
  strip: { width: 248, alignSelf: 'center', marginTop: 12 },
  foot: { height: 80, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  avatars: { flexGrow: 1, justifyContent: 'center' },
  avatar: {
    width: AVATAR_WIDTH,
    height: AVATAR_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
