/*
 * Builds the store operations for how the market sees players: trending adds and drops, auction
 * values, matchup picks and ownership. Most of them describe a request, the action for its answer
 * and the action for its failure, and leave the running of it to shared helpers. Trending lists
 * join two reads into one action, so the function does that work itself. Ownership has two ways
 * in: the plain operation, and a batch that gathers the wishes of many callers and sends them
 * through that same operation.
 */
import { cachedRead, type Failure, pathOf, read } from '@/core/api';
import { type Operation, serverOperation } from '@/core/store';
import { unlessFresh } from '@/state/unless_fresh';
import type { ById } from '@/utils/records';
import { gatherFor } from '@/utils/time_windows';
import type { Ownership } from '../types';

/** How many players each trending list has. */
export const TRENDING_PLAYERS_SIZE = 50;

/** The players that most leagues add, and those that most drop. */
export function getTrendingPlayers(sport: string, limit = TRENDING_PLAYERS_SIZE) {
  const type = 'player/GET_TRENDING_PLAYERS_COMPLETED';
  // The limit belongs to the path, so a list of 25 and one of 50 are timed apart.
  const path = [sport, limit];
  const list = (direction: 'add' | 'drop') =>
    read(pathOf`/players/${sport}/trending/${direction}`, { limit });
  return unlessFresh(type, path, 5, async (dispatch) => {
    // Both directions are asked for at the same time, and nothing is dispatched until both have
    // answered, so the store never gets one list without the other.
    const [adds, drops] = await Promise.all([list('add'), list('drop')]);
    // One failed direction fails the pair, even if the other has data. When both fail, the errors
    // of the adds are the ones reported.
    const errors = adds.errors ?? drops.errors;
    if (errors) return dispatch({ type: 'player/GET_TRENDING_PLAYERS_ERROR', errors });
    const lists = { adds: adds.data ?? [], drops: drops.data ?? [] };
    // The stamp has to go under the same path that unlessFresh was given, or the next call would
    // check another place than this one marked.
    return dispatch({ type, sport, ...lists, timeStampPath: path });
  });
}

/** What players cost in an auction with the usual budget. */
export function getAllAuctionValues(
  sport: string,
  seasonType: string,
  season: string,
  scoringType: string,
) {
  const idp = scoringType === 'idp';
  const isDynasty = /^dynasty(_|$)/.test(scoringType);
  // The server takes the scoring without its dynasty part, which goes along as a flag:
  // 'dynasty_half_ppr' asks for 'half_ppr' with is_dynasty true. A bare 'dynasty' leaves nothing
  // after the replacement and 'idp' skips it, so both ask for 'ppr', told apart by their flags.
  const scoring = (!idp && scoringType.replace(/^dynasty(_|$)/, '')) || 'ppr';
  return cachedRead({
    type: 'player/GET_ALL_AUCTION_VALUES_COMPLETED',
    path: [sport, seasonType, season, scoringType],
    minutes: 2,
    url: pathOf`/players/${sport}/values/${seasonType}/${season}/${scoring}`,
    params: { idp, is_dynasty: isDynasty },
    // The scoring type goes into the action as the caller gave it, as it does into the path: 'idp'
    // and 'ppr' share a url and would otherwise be mixed up.
    payload: (auctionValues: ById<number>) => ({
      auctionValues,
      sport,
      seasonType,
      season,
      scoringType,
    }),
    failed: { type: 'player/GET_ALL_AUCTION_VALUES_ERROR' },
  });
}

/** How many managers have picked each of a basketball player's games of the week. */
export const getMatchupPicks = (sport: string, season: string, seasonType: string, week: number) =>
  cachedRead({
    type: 'player/GET_MATCHUP_PICKS_COMPLETED',
    path: [sport, seasonType, season, week],
    minutes: 5,
    url: pathOf`/matchup_picks/${sport}/${seasonType}/${season}/${week}/counts`,
    payload: (data: ById<ById<number>>) => ({ sport, season, seasonType, week, data }),
    failed: { type: 'player/GET_MATCHUP_PICKS_ERROR', errors: ['Error getting matchup picks'] },
  });

/** A league type of null asks about leagues of all types. */
export const getPlayersOwnership = (
  sport: string,
  season: string,
  seasonType: string,
  week: number,
  leagueType: number | null = 0,
) =>
  serverOperation({
    request: () =>
      read<ById<Ownership>>(pathOf`/players/${sport}/research/${seasonType}/${season}/${week}`, {
        league_type: leagueType,
      }),
    // Without a map there is no action to build, so the falsy value itself is handed back.
    completed: (playersMap) =>
      playersMap && {
        type: 'player/GET_PLAYERS_OWNERSHIP_COMPLETED',
        playersMap,
        sport,
        season,
        seasonType,
        week,
        leagueType,
      },
    failed: {
      type: 'player/GET_PLAYERS_OWNERSHIP_ERROR',
      errors: ['Error fetching players ownership'],
    },
  });

type OwnershipQuestion = Parameters<typeof getPlayersOwnership>;
/**
 * The caller learns only whether it failed; the ownership itself reaches him through the store.
 */
type OwnershipOutcome = Partial<Failure>;

/**
 * There is one gatherer for the whole module, so rows that know nothing of each other still end up
 * in the same round. Each wish carries its own settle, through which its caller gets the answer.
 */
const gatherWishes = gatherFor<{
  question: OwnershipQuestion;
  settle: (outcome: OwnershipOutcome) => void;
}>(100);

/** For rows, which all ask at once: each different question goes to the server once. */
export function getPlayersOwnershipBatch(
  ...[sport, season, seasonType, week, leagueType = 0]: OwnershipQuestion
): Operation<Promise<OwnershipOutcome>> {
  // The default turns a missing league type into 0 before the question becomes a key, while null
  // stays null. The keys then end in ',3,0' and ',3,' for week 3, so the two remain different
  // questions.
  const question: OwnershipQuestion = [sport, season, seasonType, week, leagueType];
  return (dispatch) =>
    new Promise((settle) =>
      gatherWishes({ question, settle }, (wishes) => {
        // The answers are kept for this round only: the same question in a later round is
        // dispatched anew.
        const answers = new Map<string, Promise<OwnershipOutcome>>();
        for (const wish of wishes) {
          const key = wish.question.join();
          // The promise is kept, not its result, so a second wish with the same key finds it while
          // the request is still under way.
          const answer = answers.get(key) ?? dispatch(getPlayersOwnership(...wish.question));
          answers.set(key, answer);
          answer.then(wish.settle);
        }
      }),
    );
}
