/*
 * Words the news of a league and gathers the data that goes with it. The builders look up members,
 * players, matchups and reports, and return the news, or undefined when there is nothing to tell;
 * posting is left to the caller. Much of the data points at live records, so whoever keeps it must
 * copy it first, as `postNews` does.
 */
import { parsePickKey } from '@/rules/league';
import type { AttachmentType } from '@/rules/messages';
import { dayjs } from '@/utils/dates';
import type { World } from '../../domain';
import { itemTypes } from '../../items/item_types';
import { championOf, playoffBrackets } from '../../leagues/playoffs';
import { matchupOf, playerName, rostersOf, snapshotsOf } from '../../leagues/state';
import type { LeagueState, LeagueUser, MatchupLeg } from '../../leagues/types';
import { reportOf } from '../../leagues/weekly_report';
import type { SeasonGame } from '../../sport/game';
import type { Stats } from '../../sport/types';
import type { Attachment } from '../types';

/** A message of the platform's own. Its text begins with the name of whoever did it. */
export interface News {
  text: string;
  /**
   * `postNews` also accepts news without this, as the two builders for the commissioner's
   * overrides return it.
   */
  attachment: Attachment;
  /** Whose doing it is. */
  actorId?: string;
}

/** Some news are words alone. */
type NewsType = AttachmentType | 'join_league' | 'leave_league' | 'player_note_added';

const news = (type: NewsType, text: string, data: unknown = {}): News => ({
  text,
  attachment: { type, data },
});

/**
 * Adds whose doing it is. Without a member the id stays undefined, and the news can still be
 * posted.
 */
const by = (member: LeagueUser | undefined, told: News): News => ({
  ...told,
  actorId: member?.user_id,
});

/**
 * Undefined when the roster is not found or its owner is no member, which `nameOf` and `by` both
 * put up with.
 */
export const managerOf = ({ members, rosters }: LeagueState, rosterId?: number) =>
  members.get(rosters.get(rosterId ?? 0)?.owner_id ?? '');

const nameOf = (member?: LeagueUser) => member?.display_name ?? 'Somebody';

const playerOf = (world: World, playerId: string) => snapshotsOf(world, [playerId])[playerId];

const kindOf = ({ league }: LeagueState) => (league.sport === 'lounge' ? 'squad' : 'league');

export const joinNews = (state: LeagueState, member: LeagueUser) =>
  by(member, news('join_league', `${nameOf(member)} has joined the ${kindOf(state)}!`));

export const leaveNews = (state: LeagueState, member: LeagueUser) =>
  by(member, news('leave_league', `${nameOf(member)} has left the ${kindOf(state)}.`));

export const teamNameNews = (member: LeagueUser) =>
  by(
    member,
    news('team_name_update', `${nameOf(member)} has a new team name.`, {
      team_name: member.metadata.team_name,
    }),
  );

export function tauntNews(world: World, state: LeagueState, member: LeagueUser, leg: number) {
  // The item is stored per leg, beside the taunt's own text: for leg 9 the key is
  // `mascot_item_type_id_leg_9`.
  const typeId = member.metadata[`mascot_item_type_id_leg_${leg}`];
  const [roster] = rostersOf(state, member.user_id);
  // The first of the pair is skipped, since only the opponent is wanted. Without one, the
  // opponent's field is left undefined and the taunt is still told.
  const [, opponent] = matchupOf(state, leg, roster?.roster_id);
  const taunt = news('mascot_message', `${nameOf(member)} sent a taunt.`, {
    leg,
    league_user: member,
    opponent_league_user: managerOf(state, opponent?.roster_id),
    mascot_item_type: itemTypes(world).find(({ id }) => id === typeId),
  });
  return by(member, taunt);
}

export const nicknameNews = (
  world: World,
  manager: LeagueUser | undefined,
  nicknames: [playerId: string, nickname: string][],
) =>
  by(
    manager,
    news('player_nickname_update', `${nameOf(manager)} handed out nicknames.`, {
      changes: nicknames.map(([id, nickname]) => ({ nickname, player: playerOf(world, id) })),
    }),
  );

export function scoringNews(before: Stats, after: Stats): News | undefined {
  // Goes by the keys of `after`, so a setting that has been removed altogether is not told.
  const changed = Object.keys(after).filter((key) => after[key] !== before[key]);
  if (changed.length === 0) return undefined;
  // Pairs of old and new value: from `{ rec: 1 }` to `{ rec: 2, fum: -1 }` gives `{ rec: [1, 2],
  // fum: [null, -1] }`.
  const data = Object.fromEntries(changed.map((key) => [key, [before[key] ?? null, after[key]]]));
  return news('scoring_settings_change', 'The scoring settings have changed.', data);
}

export function scoreNews(state: LeagueState, leg: MatchupLeg) {
  // A roster without a manager goes by its number, such as "Team 4".
  const name = managerOf(state, leg.roster_id)?.display_name ?? `Team ${leg.roster_id}`;
  // An override of 0 counts and reads "0.00"; only a missing one falls back to the points scored,
  // where 101.5 reads "101.50".
  const score = (leg.custom_points ?? leg.points).toFixed(2);
  return { text: `The commissioner set ${name}'s score for week ${leg.round} to ${score}.` };
}

export function chosenGameNews(
  world: World,
  leg: MatchupLeg,
  playerId: string,
  { date, fixture }: SeasonGame,
) {
  const game = `${fixture.away} @ ${fixture.home} on ${dayjs(date).format('ddd, MMM D')}`;
  const name = playerName(world, playerId);
  return { text: `The commissioner set ${name}'s game for week ${leg.round} to ${game}.` };
}

export function reportNews(world: World, state: LeagueState, week: number): News | undefined {
  // Without a report for that week the result is undefined, and nothing gets posted.
  const report = reportOf(world, state, week);
  return report && news('league_report', `The report of week ${week} is in.`, report);
}

export const noteNews = (world: World, playerId: string, note: string, op: 'add' | 'update') =>
  news('player_note_added', 'The commissioner left a note.', {
    op,
    note,
    player: playerOf(world, playerId),
  });

/** `id` is a player's, or the key of a pick. */
export function tradeBlockNews(world: World, state: LeagueState, rosterId: number, id: string) {
  const owner = managerOf(state, rosterId);
  const roster = { roster_id: rosterId };
  // Decides between the two kinds of news: an id that does not parse as a pick's key is taken for
  // a player's.
  const pick = parsePickKey(id);
  const text = `${nameOf(owner)} put a ${pick ? 'pick' : 'player'} on the trade block.`;
  if (!pick) return news('trade_block_player', text, { player: playerOf(world, id), roster });
  // `owner` manages the roster that offers the pick, `original_owner` the roster named in the
  // pick's key. The two differ once a pick has changed hands.
  const data = {
    draft_pick: pick,
    owner,
    original_owner: managerOf(state, pick.roster_id),
    roster,
  };
  return news('trade_block_pick', text, data);
}

/** Nothing for a league that has no champion. */
export function trophyNews(state: LeagueState) {
  // The id of the winning roster, not of a person; its manager is looked up for the text.
  const champion = championOf(state);
  if (!champion) return undefined;
  const { bracket, loserBracket } = playoffBrackets(state);
  return news('trophy', `${nameOf(managerOf(state, champion))} has won the league!`, {
    metadata: state.league.metadata,
    bracket,
    loser_bracket: loserBracket,
    rosters: [...state.rosters.values()],
    league_users: [...state.members.values()],
  });
}
