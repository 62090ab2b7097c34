import { type LineupLists, type Place, planMove } from './plan_move';

const lists: LineupLists = {
  players: ['qb', 'rb', 'wr', 'te', 'hurt', 'rookie'],
  starters: ['qb', 'rb', '0'],
  reserve: ['hurt'],
  taxi: ['rookie'],
};

/** "RB:rb@1" is the second starting slot with the player "rb" in it. */
function place(text: string): Place {
  const [slotPosition, playerId, slotIndex = 0] = text.split(/[:@]/);
  return { slotPosition, playerId, slotIndex: Number(slotIndex) };
}

test.each([
  ['a bench player starts', 'RB:rb@1', 'BN:wr', ['starters qb wr 0']],
  ['a bench player is moved into an empty slot', 'BN:wr', 'FLEX:0@2', ['starters qb rb wr']],
  ['two starters change places', 'RB:rb@1', 'FLEX:0@2', ['starters qb 0 rb']],
  ['a starter sits down', 'RB:rb@1', 'BN:0', ['starters qb 0 0']],
  ['a bench player takes a reserve place', 'BN:wr', 'IR:0', ['reserve hurt wr']],
  ['a reserve player comes back for another', 'IR:hurt', 'BN:wr', ['reserve wr']],
  ['a taxi player is promoted', 'TX:rookie', 'BN:0', ['taxi ']],
  ['a starter goes to the reserve', 'RB:rb@1', 'IR:0', ['starters qb 0 0', 'reserve hurt rb']],
  [
    'a starter and a reserve player change places',
    'IR:hurt',
    'RB:rb@1',
    ['starters qb 0 0', 'reserve rb', 'starters qb hurt 0'],
  ],
  ['the starter has been replaced meanwhile', 'RB:te@1', 'BN:wr', undefined],
  ['the bench player has been traded meanwhile', 'RB:rb@1', 'BN:gone', undefined],
  ['the bench player has gone to the reserve meanwhile', 'RB:rb@1', 'BN:hurt', undefined],
])('%s', (_, from, to, expected) => {
  const changes = planMove(lists, place(from), place(to));
  expect(changes?.map(({ list, ids }) => `${list} ${ids.join(' ')}`)).toEqual(expected);
});
