/*
 * Supplies the parameters with which the tour opens the player card's sheets. Each sample loads a
 * demo league or a picks player, waits for the data it needs to be in the store, and then looks
 * for a fitting player there instead of naming a fixed id. The satisfies check at the end ties the
 * samples to the declared screens.
 */
import { pickedPlayer } from '@/features/picks/player/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import { getLeagueOwnedPlayers, getMatchupLegs, getRosterMatchup } from '@/state/league';
import {
  setHasSeenPlayerCardInterestTooltip,
  setHasSeenPlayerCardTradeBlockTooltip,
} from '@/state/native_popup';
import { loadPlayerDatabase } from '@/state/player';
import type { playerCardScreens } from './screens';

/**
 * Finds the first player of a position who is on the user's roster, on another one, or on none.
 * Nothing runs until the tour calls the inner function with its demo.
 */
const playerOf =
  (team: 'own' | 'rival' | 'none', position: string, leagueName?: string) =>
  async ({ loadLeague, dispatch, getState }: Demo) => {
    const { leagueId, league, rosterId } = await loadLeague(leagueName);
    const { sport } = league;
    // Must be awaited before the search below, which reads the player map of this sport from the
    // store.
    await dispatch(loadPlayerDatabase(sport));
    // A hint that is still fading in would count as too faint to read.
    dispatch(setHasSeenPlayerCardInterestTooltip());
    dispatch(setHasSeenPlayerCardTradeBlockTooltip());
    const owners = getLeagueOwnedPlayers(getState(), leagueId);
    const whose = (id: string) =>
      owners[id] ? (owners[id].roster_id === rosterId ? 'own' : 'rival') : 'none';
    // There has to be a match: if no player fits both the position and the ownership, taking the
    // id from undefined throws.
    const { player_id: playerId } = Object.values(getState().player.playerInfoMap[sport]).find(
      (player) => player.position === position && whose(player.player_id) === team,
    )!;
    return { playerId, sport, leagueId };
  };

/**
 * Takes a starter from the user's own matchup, in the league's current leg or in leg 1 if none is
 * set. The legs are awaited first because the matchup is read from the store right after.
 */
const starterOf = async (demo: Demo, leagueName: string, position: string) => {
  const { leagueId, league, rosterId } = await demo.loadLeague(leagueName);
  const { leg = 1 } = league.settings;
  await demo.dispatch(loadPlayerDatabase(league.sport));
  await demo.dispatch(getMatchupLegs(leagueId, leg));
  const { leg: own } = getRosterMatchup(demo.getState(), leagueId, leg, rosterId);
  const player = Object.values(own?.player_map ?? {}).find((one) => one.position === position)!;
  return { leagueId, sport: league.sport, week: leg, rosterId, playerId: player.player_id };
};

/**
 * The flag is spread in last, so it holds whatever the picked player brings along.
 */
const cardOfPicks = (sport: string, position: string) => async (demo: Demo) => ({
  ...(await pickedPlayer(sport, position)(demo)),
  usePicksPlayerCard: true,
});

export const playerCardSamples = {
  daily_draft_stats: async (demo) => {
    const { playerId, sport } = await playerOf('own', 'RB')(demo);
    const { season, week } = demo.getState().sportInfo[sport];
    return { playerId, sport, season, week, source: 'Team' };
  },
  lol_score_breakdown: {
    live: (demo) => starterOf(demo, 'Back Porch Rift', 'TOP'),
    bestTwo: (demo) => starterOf(demo, 'Best of Three', 'ADC'),
  },
  player: {
    leagueOfLegends: (demo) => starterOf(demo, 'Back Porch Rift', 'MID'),
    own: playerOf('own', 'RB'),
    defense: playerOf('none', 'DEF'),
    basketball: playerOf('rival', 'PG', 'Hardwood Social'),
    picks: cardOfPicks('nfl', 'QB'),
    picksBasketball: cardOfPicks('nba', 'PG'),
    picksBaseball: cardOfPicks('mlb', 'SS'),
    picksPitcher: cardOfPicks('mlb', 'SP'),
    picksHockey: cardOfPicks('nhl', 'C'),
    picksCollegeFootball: cardOfPicks('cfb', 'QB'),
    picksCollegeBasketball: cardOfPicks('cbb', 'PG'),
    // Overwrites the league id of the spread result, so the card opens for a rival's player
    // without a league around him.
    outside: async (demo) => ({ ...(await playerOf('rival', 'WR')(demo)), leagueId: undefined }),
  },
} satisfies TourSamples<typeof playerCardScreens>;
