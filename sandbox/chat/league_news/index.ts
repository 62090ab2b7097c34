/*
 * Turns what happens in a league into messages in its chat. A handler works out what is worth
 * telling, where needed by comparing the present with `before`, has a builder word it and passes
 * the result to `postNews`, which posts nothing for undefined. A revised report is the exception:
 * it alters messages already posted.
 */
import type { Domain } from '../../domain';
import { seasonOf } from '../../sport/sports';
import {
  chosenGameNews,
  joinNews,
  leaveNews,
  managerOf,
  nicknameNews,
  noteNews,
  reportNews,
  scoreNews,
  scoringNews,
  tauntNews,
  teamNameNews,
  tradeBlockNews,
  trophyNews,
} from './news';
import { postNews, reviseReportNews } from './post_news';
import { followTrade } from './trade_review';
import { transactionNews } from './transactions';

const NICKNAME = 'p_nick_';
const TAUNT = /^mascot_message_leg_(\d+)$/;

/**
 * Entries added or changed to a value that is not empty. From `{ a: '1' }` to `{ a: '1', b: '2',
 * c: '' }` only `b` is left, so clearing something is not told.
 */
const newEntries = (before: Record<string, string>, after: Record<string, string>) =>
  Object.entries(after).filter(([key, value]) => value && value !== before[key]);

/** What happens in a league is told in its chat. */
export const leagueNews: Domain['hears'] = {
  member_joined: (world, { state, member }) => postNews(world, state, joinNews(state, member)),
  member_left: (world, { state, member }) => postNews(world, state, leaveNews(state, member)),

  member_metadata_changed(world, { state, member, before }) {
    for (const [key] of newEntries(before, member.metadata)) {
      // `mascot_message_leg_9` gives "9"; any other key gives undefined.
      const leg = TAUNT.exec(key)?.[1];
      if (leg) postNews(world, state, tauntNews(world, state, member, Number(leg)));
      if (key === 'team_name') postNews(world, state, teamNameNews(member));
    }
  },

  roster_metadata_changed(world, { state, roster, before }) {
    const nicknames = newEntries(before, roster.metadata)
      .filter(([key]) => key.startsWith(NICKNAME))
      .map(([key, nickname]): [string, string] => [key.slice(NICKNAME.length), nickname]);
    // Other metadata changes end up here too, and would otherwise post a message with an empty
    // list.
    if (nicknames.length === 0) return;
    postNews(world, state, nicknameNews(world, managerOf(state, roster.roster_id), nicknames));
  },

  league_week_ended(world, { state, week }) {
    postNews(world, state, reportNews(world, state, week));
    if (state.league.status === 'complete') postNews(world, state, trophyNews(state));
  },

  report_revised: (world, { state, report }) => reviseReportNews(world, state, report),

  score_overridden: (world, { state, leg }) => postNews(world, state, scoreNews(state, leg)),

  games_overridden(world, { state, leg, choices }) {
    for (const [playerId, gameId] of Object.entries(choices)) {
      const game = seasonOf(world, state.league)?.findGame(gameId);
      if (game) postNews(world, state, chosenGameNews(world, leg, playerId, game));
    }
  },

  scoring_changed: (world, { state, before }) =>
    postNews(world, state, scoringNews(before, state.league.scoring_settings)),

  player_status_changed(world, { state, status: { player_id: id, settings, metadata }, before }) {
    // Told only when the player or pick comes onto the block, not when it leaves or other settings
    // change. `otb` serves as the id of the roster offering it.
    if (settings.otb && !before.settings.otb) {
      postNews(world, state, tradeBlockNews(world, state, settings.otb, id));
    }
    if (metadata.note && metadata.note !== before.metadata.note) {
      const op = before.metadata.note ? 'update' : 'add';
      postNews(world, state, noteNews(world, id, metadata.note, op));
    }
  },

  transaction_changed(world, { state, transaction }) {
    // Waiver claims are told together once they are settled; telling them here as well would
    // repeat them.
    if (transaction.type === 'waiver' || transaction.status !== 'complete') return;
    postNews(world, state, transactionNews(world, state, [transaction]));
  },

  trade_moved: followTrade,

  claims_settled(world, { state, claims }) {
    // One completed claim is enough for a message, which then covers the failed ones as well.
    if (!claims.some(({ status }) => status === 'complete')) return;
    postNews(world, state, transactionNews(world, state, claims));
  },
};
