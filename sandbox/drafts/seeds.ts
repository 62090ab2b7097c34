import { getDefaultAuctionBudget } from '@/rules/draft/auction';
import { getPickNumber } from '@/rules/draft/pick_order';
import { generateDefaultRosterConfig, getSlotKey } from '@/rules/draft/roster_slots';
import { showInChat } from '../chat/seeds/showcase';
import { DAY, HOUR } from '../clock';
import type { Person, World } from '../domain';
import type { LeagueState } from '../leagues/types';
import { football } from '../sport/football';
import { yearsBackOf } from '../sport/sports';
import { addPick } from './course';
import { planFor } from './league_drafts';
import { choosePlayer, rankPlayers } from './players';
import { addDraft, currentPickOf, followLeague, holderOf, setOrder } from './state';
import type { Draft } from './types';

const MOCK_SIZE = { teams: 10, rounds: 15 };

export function seedDrafts(world: World): void {
  for (const league of world.leagues.values()) seedLeagueDraft(world, league);
  const [ada, ben] = world.people.values();

  const finished = seedMock(world, ada, 3 * DAY, { draft_order: { [ada.user_id]: 4 } });
  for (let pickNo = currentPickOf(finished); pickNo; pickNo = currentPickOf(finished)) {
    const slot = holderOf(world, finished, pickNo);
    addPick(finished, { pickNo, slot, player: choosePlayer(world, finished, slot) });
  }
  const { created } = finished.draft;
  Object.assign(finished.draft, { status: 'complete', start_time: created, last_picked: created });

  const auction = seedMock(world, ada, 2 * HOUR, {
    type: 'auction',
    draft_order: { [ada.user_id]: 1, [ben.user_id]: 2 },
  });
  auction.userIds.add(ben.user_id);
  auction.draft.metadata.name = 'Bidding practice';
  Object.assign(auction.draft.settings, {
    budget: getDefaultAuctionBudget(),
    pick_timer: 20,
    nomination_timer: 60,
  });
  const link = `https://tavolen.example/draft/${football.key}/${auction.draft.draft_id}`;
  showInChat(world, 'draft', `Who wants to practise bidding? ${link}`);
}

function seedMock(world: World, host: Person, age: number, details: Partial<Draft>) {
  const slots = Object.entries(generateDefaultRosterConfig(football.key, MOCK_SIZE.rounds));
  return addDraft(world, {
    sport: football.key,
    season: football.season,
    season_type: football.seasonType,
    creators: [host.user_id],
    created: world.setup.now - age,
    settings: {
      ...MOCK_SIZE,
      pick_timer: 60,
      cpu_autopick: 1,
      ...Object.fromEntries(slots.map(([slot, count]) => [getSlotKey(slot), count])),
    },
    metadata: { name: '', description: '', scoring_type: 'ppr' },
    ...details,
  });
}

/** A demo league's draft is to come, or has given each team its players, the best first. */
export function seedLeagueDraft(world: World, { league, rosters, seededDraft }: LeagueState): void {
  if (!seededDraft) return;
  const { draftId, playersByRoster } = seededDraft;
  const now = world.setup.now - yearsBackOf(league) * 365 * DAY;
  const state = addDraft(world, { ...planFor(league), draft_id: draftId, created: now - 80 * DAY });
  const { draft } = state;
  if (playersByRoster.length === 0) {
    draft.start_time = Math.ceil(now / HOUR) * HOUR + 2 * DAY;
    setOrder(
      draft,
      [...rosters.values()].map(({ owner_id }) => owner_id),
    );
    return;
  }

  const heldAt = now - 70 * DAY;
  Object.assign(draft, { status: 'complete', start_time: heldAt, last_picked: heldAt + 2 * HOUR });
  draft.settings.rounds = playersByRoster[0].length;
  state.rosterIds = [...rosters.keys()];
  state.trades = [];
  followLeague(world, state);
  const ranked = rankPlayers(world, state);
  for (const [index, playerIds] of playersByRoster.entries()) {
    const own = ranked.filter(({ player_id }) => playerIds.includes(player_id));
    for (const [round, player] of own.entries()) {
      const pickNo = getPickNumber(index, round, rosters.size, draft.type, draft.settings);
      addPick(state, { pickNo, slot: index + 1, player });
    }
  }
}
