import { getDefaultAuctionBudget } from '@/rules/draft/auction';
import { getPickNumber } from '@/rules/draft/pick_order';
import { generateDefaultRosterConfig, getSlotKey } from '@/rules/draft/roster_slots';
import { showInChat } from '../chat/seeds/showcase';
import { DAY, HOUR, MINUTE } from '../clock';
import type { Person, World } from '../domain';
import type { LeagueState } from '../leagues/types';
import { football } from '../sport/football';
import { yearsBackOf } from '../sport/sports';
import { addPick } from './course';
import { planNext } from './engine';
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

  seedLeagueMock(world, ada);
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

/** Ada tries out the draft of a league whose picks are traded: she is on the clock in the 7th round. */
function seedLeagueMock(world: World, ada: Person): void {
  const league = [...world.leagues.values()].find((one) => one.league.name === 'The Long Haul');
  if (!league) return;
  const state = seedMock(world, ada, 30 * MINUTE, { season: league.league.season });
  const { draft } = state;
  const { settings, metadata } = planFor(league.league);
  Object.assign(draft.settings, settings);
  draft.metadata = {
    ...metadata,
    name: 'What if we drafted again?',
    type: 'league_mock',
    league_id: league.league.league_id,
    mock_traded_picks: 'on',
  };
  const slot = 3;
  draft.draft_order = { [ada.user_id]: slot };
  const trade = (round: number, from: number, to: number) => ({
    league_id: league.league.league_id,
    season: draft.season,
    round,
    roster_id: from,
    previous_owner_id: from,
    owner_id: to,
  });
  state.trades = [trade(2, slot, 8), trade(4, 8, slot), trade(7, 5, slot), trade(9, 1, 6)];
  const { teams } = draft.settings;
  for (
    let pickNo = 1;
    pickNo <= 6 * teams || holderOf(world, state, pickNo) !== slot;
    pickNo += 1
  ) {
    const holder = holderOf(world, state, pickNo);
    addPick(state, { pickNo, slot: holder, player: choosePlayer(world, state, holder) });
  }
  Object.assign(draft, {
    status: 'paused',
    start_time: draft.created,
    last_picked: world.setup.now,
  });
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
  if (!seededDraft || world.drafts.has(seededDraft.draftId)) return;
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
    planNext(world, state);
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
