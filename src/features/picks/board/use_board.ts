import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getInGameSquadSports } from '@/state/dfs';
import { getLatestScoreSelector } from '@/state/score';
import type { ById } from '@/utils/records';
import { BROWSE } from './games/games_today_horizontal_selector';
import { isOnBoard } from './games/list_game_days';
import { ALL_WAGERS } from './wagers/list_wager_chips';

export type BoardTab = 'lines' | 'entries' | 'stats';

/** What is chosen on the board: a sport, one of its games or all players, a tab and a kind of line. */
export function useBoard(deepLinkSport?: string) {
  const [selectedSport, setSport] = useState(deepLinkSport);
  const [chosenGameId, setChosenGameId] = useState(BROWSE);
  const [chosenTab, setTab] = useState<BoardTab>('lines');
  const [wagerType, setWagerType] = useState(ALL_WAGERS);
  // Some sports don't offer all kinds at once while a game runs: what is shown then stays there.
  const [runningWagerType, setRunningWagerType] = useState('');
  const [leagueGroups, setLeagueGroups] = useState<ById<string | undefined>>({});

  const score = useAppSelector((state) =>
    selectedSport && state.dfs.scoresForDfs[selectedSport]?.[chosenGameId]
      ? getLatestScoreSelector(state, { sport: selectedSport, gameId: chosenGameId })
      : undefined,
  );
  // A game that ends or is called off, perhaps while nobody looked, gives way to the players of all games:
  // for good, as it may come back with a new date.
  if (score && !isOnBoard(score)) setChosenGameId(BROWSE);
  const selectedGameId = score ? chosenGameId : BROWSE;
  const isRunning = selectedGameId !== BROWSE && score?.status === 'in_game';
  const liveSports = useAppSelector(getInGameSquadSports);
  const hasLines = !isRunning || (!!selectedSport && liveSports.includes(selectedSport));
  // Only a game has tabs: with its end its numbers make way for the players.
  const openTab = selectedGameId === BROWSE ? 'lines' : chosenTab;

  const selectGame = (selection: string) => {
    setChosenGameId(selection);
    setTab('lines');
  };
  const selectSport = (next: string) => {
    if (next === selectedSport) return;
    setSport(next);
    selectGame(BROWSE);
    setWagerType(ALL_WAGERS);
    setRunningWagerType('');
  };

  return {
    selectedSport,
    selectedGameId,
    isRunning,
    hasLines,
    selectedTabId: hasLines || openTab !== 'lines' ? openTab : ('entries' as const),
    selectedWagerType: (isRunning && runningWagerType) || wagerType,
    leagueGroups,
    selectSport,
    selectGame,
    setTab,
    setWagerType: isRunning ? setRunningWagerType : setWagerType,
    openLeagueGroups: (ofSport: string) =>
      navigateMain('SportLeagueGroupFilterModal', {
        sport: ofSport,
        currentFilterForSport: leagueGroups[ofSport],
        manualGoBack: true,
        showNumGamesWithLines: true,
        onFilterChanged: (changed: string, group: string | undefined) =>
          setLeagueGroups((held) => ({ ...held, [changed]: group })),
      }),
  };
}
