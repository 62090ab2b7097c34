/*
 * Creates, renews, joins, leaves, deletes, orders and looks up leagues, and handles a few matters
 * around them such as promotions and onboarding rewards. Creating and renewing wrap their server
 * operation in `makeLeague`, which also needs a test for recognising the wished league among the
 * user's own. A league made from a draft is first turned into a template and then takes the same
 * path as any other new league. Operations that alter the user's list of leagues ask for a reload
 * of that list, whereas plain lookups don't.
 */
import { LEAGUE_TYPE } from '@/constants/league';
import { GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT } from '@/constants/league_defaults';
import { isLeagueOfLegends } from '@/constants/sports';
import { AnalyticsTracker } from '@/core/analytics';
import { sendQuery } from '@/core/api';
import { type Operation, serverOperation, storeAction } from '@/core/store';
import { convertDraftSettingsToLeagueRosterPositions, type Draft } from '@/rules/draft';
import { getDefaultScoringSettingsForScoringType } from '@/rules/scoring';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import type { ById } from '@/utils/records';
import * as requests from '../requests/leagues';
import { getRenewalOf } from '../selectors/league_list';
import type { League, LeagueTemplate } from '../types';
import { makeLeague } from './make_league';
import { reloadLeagueList } from './reloads';

/**
 * Only a League of Legends league of the 'post' season gets the suffix `_bracket`; otherwise the
 * label is the sport itself. All three trackers share the label, but the league's settings go to
 * the first alone.
 */
function trackCreation({ sport, seasonType }: LeagueTemplate, league?: League): void {
  const isBracket = isLeagueOfLegends(sport) && seasonType === 'post';
  const label = isBracket ? `${sport}_bracket` : sport;
  AnalyticsTracker.trackLeagueCreate(label, league?.settings);
  AnalyticsTracker.branch_trackLeagueCreate(label);
  AnalyticsTracker.fb_trackLeagueCreate(label);
}

/**
 * Runs a template through `makeLeague`, so that the request is sent from its `make` step and not
 * directly. The sport 'lounge' changes only the wording, from league to squad; the request has the
 * same shape for both.
 */
export function createLeague(template: LeagueTemplate) {
  const { name, sport } = template;
  const kind = sport === 'lounge' ? 'squad' : 'league';
  // `details` holds the template as JSON, so two templates of the same name still differ here when
  // a serialised value differs, for example the season.
  return makeLeague({
    name: kind,
    details: JSON.stringify(template),
    question: `Your ${kind} “${name}” may still be on its way. Create another?`,
    // `makeLeague` puts this test to the user's leagues. The comparison is exact, so it relies on
    // the request below sending the very `name` that is compared here.
    isIt: (league) => league.name === name,
    send: serverOperation({
      // The answer is awaited here because the tracking reads its `data`. It is then returned
      // unchanged, as `completed` and the caller need it whole.
      request: async () => {
        const answer = await requests.createLeagueRequest({
          sport,
          season_type: template.seasonType,
          season: template.season,
          name,
          ...encodeKeyValueLists('settings', template.settingsMap),
          ...encodeKeyValueLists('scoring_settings', template.scoringSettingsMap),
          roster_positions: template.rosterPositions,
          avatar_url: template.avatarUrl || undefined,
          draft_id: template.draftId,
          ...encodeKeyValueLists('metadata', template.metadataMap),
        });
        trackCreation(template, answer.data);
        return answer;
      },
      // An answer without a league gives no action, so the store never receives a creation with
      // nothing in it.
      completed: (league) => league && { type: 'league/CREATE_LEAGUE_COMPLETED', league },
      failed: { type: 'league/CREATE_LEAGUE_ERROR' },
      reload: reloadLeagueList(),
    }),
  });
}

/** Makes a league of a finished mock draft: with its people, their picks and the usual rules. */
export function createLeagueFromDraft({
  draft_id,
  sport,
  season,
  season_type,
  settings,
  metadata,
}: Draft) {
  // Any scoring type that begins with 'dynasty' makes a dynasty league: 'dynasty_ppr' does, 'ppr'
  // doesn't. A draft without a scoring type becomes a redraft league.
  const scoringType = metadata?.scoring_type ?? '';
  const type = scoringType.startsWith('dynasty') ? LEAGUE_TYPE.DYNASTY : LEAGUE_TYPE.REDRAFT;
  // The league type has to be settled before this call, because the default settings are looked up
  // by it.
  const usual = GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT(sport, season, season_type, type);
  // `num_teams` stands after the spread so that the draft's own count wins: with a usual 12 and a
  // draft of 10 teams the league gets 10. Only a missing count falls back to the usual one. The
  // name falls back with `||`, so an empty one becomes 'My League' too.
  return createLeague({
    draftId: draft_id,
    name: metadata?.name || 'My League',
    sport,
    season,
    seasonType: season_type,
    rosterPositions: convertDraftSettingsToLeagueRosterPositions(sport, settings),
    scoringSettingsMap: getDefaultScoringSettingsForScoringType(sport, scoringType),
    settingsMap: { ...usual, num_teams: settings?.teams ?? usual.num_teams },
  });
}

/**
 * Takes a league into its next season, in which it is a league of its own. A renewal other than the
 * `knownId` was made meanwhile by another commissioner or device, and is the one that is wanted.
 */
export const continueLeague = (
  leagueId: string,
  leagueType: number,
  ownerIds: readonly string[],
  knownId?: string,
) => {
  // Built here but not yet sent: the `send` given to `makeLeague` below dispatches it only if the
  // store holds no other renewal.
  const send = serverOperation({
    request: () =>
      requests.continueLeagueRequest({
        league_id: leagueId,
        type: leagueType,
        owner_ids: ownerIds,
      }),
    // Without a league nothing is tracked and no action is made. Otherwise one action brings the
    // new league and names the old one in `removeLeagueId`, so both changes reach the store
    // together.
    completed: (league) => {
      if (!league) return undefined;
      AnalyticsTracker.trackLeagueRenewed(leagueType, league.sport, league.settings);
      return {
        type: 'league/CONTINUE_LEAGUE_COMPLETED',
        leagueId: league.league_id,
        league,
        removeLeagueId: leagueId,
      };
    },
    failed: { type: 'league/CONTINUE_LEAGUE_ERROR' },
    reload: reloadLeagueList(),
  });
  return makeLeague({
    name: `renewal of ${leagueId}`,
    question: 'Your league’s new season may still be on its way. Renew it again?',
    // A renewal is recognised by its link back to the old league, since its name may be the same.
    isIt: (league) => league.previous_league_id === leagueId,
    // The store is read at the moment of sending, so a renewal that arrived after this operation
    // was built still counts. With `knownId` 'A', finding 'B' returns 'B' without a request;
    // finding 'A', or none at all, sends the request.
    send: async (dispatch, getState) => {
      const renewal = getRenewalOf(getState(), leagueId);
      return renewal && renewal.league_id !== knownId ? { league: renewal } : dispatch(send);
    },
  });
};

export const deleteLeague = (leagueId: string) =>
  serverOperation({
    start: { type: 'league/DELETE_LEAGUE', leagueId },
    // The league is identified by id alone, and the start action carries the same id, so the store
    // can tell which league is meant before the answer comes.
    request: () => requests.deleteLeagueRequest({ league_id: leagueId }),
    completed: (league) => ({ type: 'league/DELETE_LEAGUE_COMPLETED', league }),
    failed: { type: 'league/DELETE_LEAGUE_ERROR' },
    reload: reloadLeagueList(),
  });

export const leaveLeague = (leagueId: string) =>
  serverOperation({
    start: { type: 'league/LEAVE_LEAGUE', leagueId },
    request: () => requests.leaveLeagueRequest({ league_id: leagueId }),
    completed: (league) => ({ type: 'league/LEAVE_LEAGUE_COMPLETED', league }),
    failed: { type: 'league/LEAVE_LEAGUE_ERROR' },
    reload: reloadLeagueList(),
  });

/** Takes a free team in a league that is open to everybody. */
export const joinPublicLeague = (leagueId: string) =>
  serverOperation({
    request: () => requests.joinPublicLeagueRequest({ league_id: leagueId }),
    completed: (league) => league && { type: 'league/JOIN_PUBLIC_LEAGUE_COMPLETED', league },
    failed: { type: 'league/JOIN_PUBLIC_LEAGUE_ERROR' },
    reload: reloadLeagueList(),
  });

/** Records that the user has accepted the official rules of a contest league. */
export const acceptOptIn = (leagueId: string) =>
  serverOperation({
    request: () => requests.acceptOptInRequest({ league_id: leagueId }),
    // The answer isn't read: the action repeats the caller's id, and no reload is asked for.
    completed: () => ({ type: 'league/ACCEPT_OPT_IN', leagueId }),
    failed: { type: 'league/ACCEPT_OPT_IN_ERROR' },
  });

/** League → its place in the user's list, from 0; −1 archives it. */
export const updateLeagueOrdering = (orderMap: ById<number>) =>
  serverOperation({
    request: () =>
      requests.updateDisplayOrderRequest(encodeKeyValueLists('display_order', orderMap)),
    // The store gets the whole map as it was sent. With { A: 0, B: 1, C: -1 }, A comes first, B
    // second and C is archived.
    completed: () => ({ type: 'league/UPDATE_LEAGUES_DISPLAY_ORDER_COMPLETED', orderMap }),
    failed: { type: 'league/UPDATE_LEAGUES_DISPLAY_ORDER_ERROR' },
    reload: reloadLeagueList(),
  });

export const getOwnedLeagues = (
  userId: string,
  sport: string,
  seasonType: string,
  season: string,
  fieldNames?: readonly (keyof League)[],
) =>
  serverOperation({
    // The key `leagues` names the field in the query and is also where `completed` finds the
    // result, so the two must change together.
    request: () =>
      sendQuery('owned_leagues', {
        leagues: requests.ownedLeaguesField({ userId, sport, seasonType, season }, fieldNames),
      }),
    // Missing leagues become an empty list, so a reader of this action can loop over it without a
    // check.
    completed: (data) => ({
      type: 'league/GET_USER_OWNED_LEAGUES_COMPLETED',
      leagues: data?.leagues ?? [],
    }),
    failed: { type: 'league/GET_USER_OWNED_LEAGUES_ERROR' },
  });

/** The reason of a refusal is the `code` among its `errors_with_code`. */
export const getIsLeagueEligibleForPromo = (leagueId: string, promoId: string) =>
  serverOperation({
    request: () => requests.isEligibleForPromoRequest({ league_id: leagueId, promo_id: promoId }),
    completed: (isEligible) => ({
      type: 'league/GET_IS_ELIGIBLE_FOR_PROMO_COMPLETED',
      data: { is_eligible_for_promo: isEligible },
    }),
    failed: { type: 'league/GET_IS_ELIGIBLE_FOR_PROMO_ERROR' },
  });

export const getOnboardingRewards = (sport: string) =>
  serverOperation({
    request: () => requests.onboardingRewardsRequest({ sport }),
    // The sport is the one asked for, added so that the store can tell whose rewards these are. No
    // data means no action.
    completed: (data) => data && { type: 'league/GET_ONBOARDING_REWARDS_COMPLETED', data, sport },
    failed: { type: 'league/GET_ONBOARDING_REWARDS_ERROR' },
  });

export const rewardOnboarding = (sport: string, step: string, platform: string) =>
  serverOperation({
    request: () => requests.rewardOnboardingRequest({ sport, step, platform }),
    completed: (data) => data && { type: 'league/REWARD_ONBOARDING_COMPLETED', data, sport },
    failed: { type: 'league/REWARD_ONBOARDING_ERROR' },
  });

/** Dynasties that go on for longer than this show their latest seasons. */
const LONGEST_HISTORY = 20;

/** A league's earlier seasons, newest first. */
export function getPreviousLeagueChain(
  leagueId: string | null | undefined,
  depth = LONGEST_HISTORY,
): Operation<Promise<{ leagues: Partial<League>[] }>> {
  // Walks back one league at a time, since the id for the next request is known only from the
  // previous answer. The requests therefore run one after another, and `depth` limits how many
  // there are: a depth of 3 sends at most three. Nothing is dispatched to the store; the caller
  // gets the list.
  return async () => {
    const leagues: Partial<League>[] = [];
    let next = leagueId;
    // Without a starting id the loop doesn't run and the list is empty. It also ends at a league
    // that has no predecessor.
    while (next && leagues.length < depth) {
      const { data, errors } = await requests.getPreviousLeagueRequest({ league_id: next });
      // An answer with errors or without data ends the walk but keeps what was gathered: if the
      // third request is refused, the first two leagues are still returned.
      if (errors || !data) break;
      leagues.push(data);
      next = data.previous_league_id;
    }
    return { leagues };
  };
}

/**
 * A plain store action with no request, so the choice isn't sent to the server from here.
 */
export const setLeagueChatExpanded = (isExpanded: boolean) =>
  storeAction({
    type: 'league/SET_LEAGUE_CHAT_EXPANDED',
    isExpanded,
  });
