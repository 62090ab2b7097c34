import { findPerson } from '../accounts/contacts';
import { type Domain, Refusal } from '../domain';
import { findLeagueCalled } from '../leagues/state';
import { pushChatMessage, pushNewTopic, pushReaction, pushTopic } from './chat_pushes';
import { pushDraftBeginning, pushDraftDue, pushDraftTurn } from './draft_pushes';
import {
  pushGameStarts,
  pushInjuries,
  pushMissingStarters,
  pushOffers,
  pushScore,
} from './game_pushes';
import { pushRequest } from './request_pushes';
import { type Push, sendPush } from './send';
import { pushMarks, pushTrade } from './trade_pushes';
import { pushMove, pushWaiverResults } from './transaction_pushes';

/** Plays the service that carries pushes to devices. */
export const pushDomain: Domain = {
  directory: __dirname,
  resolvers: {},
  hears: {
    message_posted: pushChatMessage,
    reaction_given: pushReaction,
    topic_created: pushNewTopic,
    topic_pushed: pushTopic,
    request_opened: pushRequest,
    draft_due: pushDraftDue,
    draft_begun: pushDraftBeginning,
    draft_changed: pushDraftTurn,
    transaction_changed: pushMove,
    trade_moved: pushTrade,
    player_status_changed: pushMarks,
    claims_settled: pushWaiverResults,
    games_near(world, near) {
      pushMissingStarters(world, near);
      pushOffers(world, near);
    },
    games_changed: pushGameStarts,
    play_made: pushScore,
    injuries_changed: pushInjuries,
  },
  commands: {
    /** Any field of a push, to whom, and the name of the league that it is about; answers as sent. */
    push(world, { to = 'ada', league, ...push }: Push & { to?: string; league?: string }) {
      if (league) {
        const { league_id, name } = findLeagueCalled(world, league).league;
        push.data = { league_id, league_name: name, ...Object(push.data) };
      }
      const person = findPerson(world, to);
      if (!person) throw new Refusal('There is no such user.', 'not_found');
      const sent = sendPush(world, person, push);
      if (!sent) throw new Refusal(`No device of ${to} has push turned on.`, 'not_found');
      return sent;
    },
  },
};
