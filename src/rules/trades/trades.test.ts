import type { DraftPick } from '../draft';
import {
  generateTextFromPickTradeFormat,
  generateTextFromPickTradeFormat2,
  getAddsDropsPicksByRoster,
  getIsTransactionActionable,
  getTextFromWaiverFormat,
} from '.';

const rosters = { 3: { roster_id: 3, owner_id: 'c' }, 5: { roster_id: 5, owner_id: 'e' } };
const members = { c: { user_id: 'c', display_name: 'carla' } };
const draft = { type: 'snake', settings: { teams: 12 }, draft_order: { c: 5, e: 1 } } as const;

test.each([
  ['3,2025,1,5,7', 5, '2025 1st Rd - 1.05 (carla)'],
  ['3,2025,2,5,7', 3, '2025 2nd Rd - 2.08'],
  ['4,2026,12,5,7', 5, '2026 12th Rd (Team 4)'],
  ['3,2024-spring,3,5,7', 3, '2024 (Spring) 3rd'],
  ['3,2025,1', 5, ''],
])('the pick %s reads for team %d "%s"', (pick, rosterId, text) => {
  expect(
    generateTextFromPickTradeFormat(
      pick,
      rosterId,
      rosters,
      members,
      draft,
      undefined,
      undefined,
      '2025',
      '2025',
    ),
  ).toBe(text);
});

test('a pick that has been used names the player', () => {
  const made = {
    pick_no: 20,
    player_id: '1',
    metadata: { first_name: 'Jalen', last_name: 'Vale' },
  } as DraftPick;
  const parts = generateTextFromPickTradeFormat2({
    pickTradeFormat: '3,2025,2,5,3',
    rosterId: 5,
    rostersInLeagueMap: rosters,
    usersInLeagueMap: members,
    draft,
    draftboardData: { rosterPlayers: [[made]] },
    currentSeason: '2025',
    sportSeason: '2025',
  });
  expect(parts).toMatchObject({
    text: '2025 2nd Rd - 2.08 - Jalen Vale',
    roundSuffix: 'nd',
    pickOwnerName: 'carla',
  });
});

test('picks and money belong to those who give and get them', () => {
  expect(getAddsDropsPicksByRoster({ draft_picks: ['3,2025,1,5,7'] })).toEqual({
    5: { adds: ['3,2025,1,5,7'], drops: [] },
    7: { adds: [], drops: ['3,2025,1,5,7'] },
  });
  expect(getTextFromWaiverFormat('3,5,12', rosters, members, 'display-receiver')).toBe(
    '$12 (carla)',
  );
});

test.each([
  ['its maker', {}, 1, false, true],
  ['who has its maker’s team now', { creator: 'u9' }, 1, false, true],
  ['a team that has to answer', {}, 3, false, true],
  ['a team that has agreed', {}, 2, false, false],
  ['a team outside it', {}, 4, true, false],
  ['anybody, once it has lapsed', { settings: { expires_at: 1 } }, 3, false, false],
  ['its maker, under review', { status: 'pending' }, 1, false, false],
  ['the commissioner, under review', { status: 'pending' }, 4, true, true],
])('a trade is actionable for %s?', (_case, change, rosterId, isCommissioner, expected) => {
  const offer = {
    status: 'proposed',
    creator: 'u1',
    roster_ids: [1, 2, 3],
    consenter_ids: [1, 2],
    ...change,
  };
  expect(getIsTransactionActionable(offer, rosterId, `u${rosterId}`, isCommissioner)).toBe(
    expected,
  );
});
