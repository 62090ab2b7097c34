import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayService } from '@/core/services';
import { describeScoreItem, isTavolenCastAvailable } from '@/rules/games';
import type { Game } from '@/state/score';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { AppTabView, AppTabViewCustom, type TabEntry } from '@/ui/tabs';
import { createThemedStyleSheet, getMainColorForSport } from '@/ui/theme';
import { ScoreItemDetailBanner } from '../items/score_item_detail_banner';
import { HeaderScoreList } from '../lists/header_score_list';
import { useScoreListener } from '../live/use_score_listener';
import type { GameParams } from '../open_game';
import { CastSight } from './cast/sight';
import { STRIP_HEIGHT } from './cast/stage';
import { TavolenCastOverlay } from './cast/tavolen_cast_overlay';
import { ScoreDetailTabFantasy } from './fantasy/score_detail_tab_fantasy';
import { FoldArea, FoldingTop, useFoldOffset } from './fold/fold';
import { GameHeader } from './game_header';
import { ScoreDetailTabPlays } from './plays/score_detail_tab_plays';
import { getPeriodOf, ShownGame, useScoreOf, useShownGame } from './shown_game';
import { ScoreDetailTabStats } from './statistics/score_detail_tab_stats';

const { usePlaysByGameId } = PlayService.Hooks;

const PLAYS: TabEntry = { key: 'plays', title: 'PLAYS', component: ScoreDetailTabPlays };
const STATS: TabEntry = { key: 'stats', title: 'STATS', component: ScoreDetailTabStats };
const FANTASY: TabEntry = { key: 'fantasy', title: 'FANTASY', component: ScoreDetailTabFantasy };

const FANTASY_SPORTS = ['nfl', 'nba'];
const TABS = [PLAYS, STATS];
const TABS_WITH_FANTASY = [...TABS, FANTASY];

const PILLS_HEIGHT = 40;
const BANNER_HEIGHT = 92;
const BAR_HEIGHT = 48;

/** One game, from long before its start to long after its end. */
export function ScoreDetailScreen(params: GameParams) {
  const styles = themed.useThemedStyles();
  const offset = useFoldOffset();
  const { score, isError, isPending, refetch } = useScoreOf(params);
  useScoreListener(params.sport, { enabled: useIsFocused() });

  const renderContent = () => {
    if (score) return <GameTabs offset={offset} score={score} initialKey={params.initialTabKey} />;
    // Whoever names no game gets none, without a wait.
    if (isPending && params.gameId) return <LoadingView />;
    if (isError && params.gameId) return <FailedView onRetry={() => refetch()} />;
    return (
      <EmptyView
        icon="calendar-outline"
        message="It may have been moved to another day."
        title="This game isn’t on the schedule"
      />
    );
  };

  return (
    <View style={styles.screen}>
      <GameHeader
        bannerEnd={PILLS_HEIGHT + BANNER_HEIGHT}
        headerButtonType={params.headerButtonType}
        offset={offset}
        score={score}
      />
      <ShownGame value={params}>{renderContent()}</ShownGame>
    </View>
  );
}

interface GameTabsProps {
  score: Game;
  initialKey?: string;
  offset: ReturnType<typeof useFoldOffset>;
}

/** A running game opens on its plays, any other on its statistics. */
function GameTabs({ score, initialKey, offset }: GameTabsProps) {
  const game = useShownGame();
  const tabs = FANTASY_SPORTS.includes(score.sport) ? TABS_WITH_FANTASY : TABS;
  const [firstIndex] = useState(() => {
    const usual = score.status === 'in_game' ? PLAYS.key : STATS.key;
    const find = (wanted?: string) => tabs.findIndex(({ key }) => key === wanted);
    return find(initialKey) < 0 ? find(usual) : find(initialKey);
  });
  const hasCast = useHasCast(score);
  const height = PILLS_HEIGHT + BANNER_HEIGHT + (hasCast ? STRIP_HEIGHT : 0);
  return (
    <FoldArea barHeight={BAR_HEIGHT} height={height} offset={offset}>
      <AppTabViewCustom
        defaultIndex={firstIndex}
        renderTabBar={(bar) => (
          <FoldingTop
            bar={<AppTabView.NeonTabBar {...bar} neonColor={getMainColorForSport(score.sport)} />}
          >
            <View style={fixed.pills}>
              <HeaderScoreList {...game} {...getPeriodOf(game)} />
            </View>
            <View style={fixed.untouched}>
              <ScoreItemDetailBanner score={score} />
            </View>
            {hasCast && (
              <CastSight end={height} offset={offset}>
                <View style={fixed.strip}>
                  <TavolenCastOverlay {...game} />
                </View>
              </CastSight>
            )}
          </FoldingTop>
        )}
        routes={tabs}
        // The page beside it has scrolled less or more, and would leave a gap under the bar.
        swipeEnabled={false}
      />
    </FoldArea>
  );
}

/** A game that is followed to its end keeps its field: nothing jumps at the final whistle. */
function useHasCast(score: Game): boolean {
  const { sport, season_type: seasonType, season, game_id: id } = score;
  const [liveId, setLiveId] = useState<string>();
  const isLive = describeScoreItem(score).phase === 'live';
  if (isLive && liveId !== id) setLiveId(id);
  const isOffered = isTavolenCastAvailable(sport) && (isLive || liveId === id);
  const plays = usePlaysByGameId(sport, seasonType, season, id, { enabled: isOffered });
  // While they are loading, it keeps its place.
  const hasNone = plays.isLoadingError || plays.data?.data.length === 0;
  return isOffered && !hasNone;
}

const fixed = StyleSheet.create({
  pills: { height: PILLS_HEIGHT, paddingHorizontal: 16 },
  untouched: { pointerEvents: 'none' },
  strip: { flexDirection: 'row', height: STRIP_HEIGHT, pointerEvents: 'none' },
});

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
