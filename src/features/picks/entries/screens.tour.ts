import type { Demo, TourSamples } from '@/navigation';
import type { Parlay } from '@/rules/picks';
import { leagueParlays, myParlays } from '@/state/dfs';
import { getUsersInLeague } from '@/state/league';
import type { entryScreens } from './screens';

/** One of the user's own entries. */
export async function ownEntry({ dispatch, getState }: Demo): Promise<Parlay> {
  await dispatch(myParlays());
  const { myParlayIds, parlaysMap } = getState().dfs;
  const entry = parlaysMap[myParlayIds[0]];
  if (!entry) throw new Error('The user has played nothing');
  return entry;
}

const noChange = () => {};

export const entrySamples = {
  entry_amount_filter: async (demo) => {
    await ownEntry(demo);
    return { onUpdateFilters: noChange };
  },
  entry_chip_filter: () => ({
    title: 'Sport',
    items: [
      { value: 'nfl', text: 'NFL', selected: true },
      { value: 'nba', text: 'NBA', selected: false },
    ],
    onUpdateFilters: noChange,
  }),
  squadmates_filter: async ({ dispatch, getState, loadLeague }) => {
    const { leagueId } = await loadLeague();
    await dispatch(getUsersInLeague(leagueId));
    const members = getState().league.usersInLeague[leagueId] ?? [];
    const ids = members.map(({ user_id }) => user_id);
    return {
      leagueId,
      items: members.map(({ user_id: key, display_name, avatar }, index) => ({
        key,
        text: display_name ?? '',
        avatar,
        selected: index === 1,
      })),
      liveParlaysUserCount: { [ids[1]]: 2 },
      upcomingParlaysUserCount: { [ids[1]]: 1, [ids[2]]: 1 },
      onUpdateFilters: noChange,
    };
  },
  player_friends_contests: async (demo) => {
    const { leagueId } = await demo.loadLeague();
    await demo.dispatch(leagueParlays({ leagueId }));
    const leg = (await ownEntry(demo)).legs?.[0];
    const line = leg?.line;
    if (!line) throw new Error('The entry has no pick');
    const { game_id: gameId, subject_id, subject, outcome, outcome_value, wager_type } = line;
    return {
      ...{ leagueId, gameId, leg, statType: wager_type, overOrUnder: outcome },
      overUnderValue: outcome_value,
      player: { ...subject, player_id: subject_id, sport: line.sport },
    };
  },
  squad_hourly_report: async (demo) => ({ parlayId: (await ownEntry(demo)).parlay_id }),
} satisfies TourSamples<typeof entryScreens>;
