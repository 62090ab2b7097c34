import { type ReactElement, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { usePlayerDatabase } from '@/features/players/loaders/use_player_database';
import { getGameDay } from '@/rules/games';
import { setIncreaseTabTooltipCounter } from '@/state/native_popup';
import { useHasShown } from '@/ui/hooks';
import { PicksTooltipSequenceNumber } from '@/ui/tooltips';
import { StringBuilder } from '@/utils/string_builder';
import { useSortedPopularPlayerIdsWithLeagueGroupFilter } from '../../lines/picks_hooks';
import { PicksLinesPlaceholder } from './picks_lines_placeholder';
import { type BoardListProps, PlayerGrid } from './player_grid';
import { searchPlayers } from './search_players';

interface BrowsePlayerPropsListProps extends BoardListProps {
  sport: string;
  selectedWagerType: string;
  /** A college sport's conference, or its best teams. */
  leagueGroup?: string;
  searchText?: string;
  isShowSearchBar?: boolean;
  empty: ReactElement;
}

/** The statuses of today's games, by team. */
const useGamesOfToday = (sport: string) =>
  useAppSelector(({ score, sportInfo }) => {
    const { season = '', season_type: seasonType = '' } = sportInfo[sport] ?? {};
    const date = getGameDay();
    const key = StringBuilder.Store.Score.ScoreStatusMapKey({ season, seasonType, date });
    return score.scoreStatusMap[sport]?.[key];
  });

const FIRST_ROWS = 4;

/** Shows the first hint once the fourth card has been in sight, and not before it is told how picks work. */
function useFirstHint() {
  const dispatch = useAppDispatch();
  const step = useAppSelector(({ nativePopup }) => nativePopup.tabTooltipCounter.picks ?? 0);
  const isIntroduced = useAppSelector(({ nativePopup }) => nativePopup.hasCompletedSquadTutorial);
  const [hasSeen, setHasSeen] = useState(false);
  const isDue = hasSeen && isIntroduced && step === 0;
  useEffect(() => {
    if (isDue) dispatch(setIncreaseTabTooltipCounter('picks'));
  }, [dispatch, isDue]);
  return {
    // The list keeps the function that it is first given.
    onSeen: step > 0 ? undefined : (count: number) => count >= FIRST_ROWS && setHasSeen(true),
    showOnboardingTooltips: step <= PicksTooltipSequenceNumber.Research,
  };
}

/** All players of a sport with lines, those first whom most pick. */
export function BrowsePlayerPropsList({
  leagueGroup,
  searchText = '',
  isShowSearchBar = false,
  ...grid
}: BrowsePlayerPropsListProps) {
  const { sport, selectedWagerType, headerOffset } = grid;
  const hint = useFirstHint();
  const hasShown = useHasShown();
  const sorted = useSortedPopularPlayerIdsWithLeagueGroupFilter(
    sport,
    selectedWagerType,
    leagueGroup,
  );
  const { players, ...database } = usePlayerDatabase(sport);
  const statuses = useGamesOfToday(sport);
  const free = sorted.data.filter((id) => statuses?.[players?.[id]?.team ?? ''] !== 'in_game');
  const found = searchPlayers(free, players, searchText);

  if (!hasShown || sorted.isLoading || database.loading) {
    return <PicksLinesPlaceholder top={headerOffset} />;
  }
  return (
    <PlayerGrid
      {...grid}
      {...hint}
      hasFailed={database.hasFailed || (sorted.isError && sorted.data.length === 0)}
      onRefresh={() => {
        grid.onRefresh();
        if (database.hasFailed) database.retry();
      }}
      players={found}
      subject={`${sport} ${selectedWagerType} ${isShowSearchBar}`}
    />
  );
}
