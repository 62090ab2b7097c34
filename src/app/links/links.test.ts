import { getBranchAttributionChannelForUser } from '@/core/analytics';
import { getRecordedEvents } from '@/platform/analytics';
import type { ReferringParams } from '@/state/branch';
import { followAttributionLink } from './attribution_link';
import { findDestination } from './destinations';
import { readOwnLink } from './own_link';
import { readReferringLink } from './referring_link';

const CODE = 'deep_link_league_invite_code';

it.each<[string, object, 'whole' | object | undefined]>([
  [
    'an invitation at the first start',
    { type: 'draft_invite', '+is_first_session': true },
    'whole',
  ],
  ['one that nobody followed', { type: 'draft_invite' }, undefined],
  ['an unknown kind', { type: 'gift', '+is_first_session': true }, undefined],
  ['a screen', { type: 'conversion_deep_link', deep_link_screen: 'Inbox' }, 'whole'],
  [
    'a code',
    { '+non_branch_link': `vevoreruza://open?type=${CODE}&code=A%42&x=1` },
    { type: CODE, code: 'A%42' },
  ],
  ['no code', { '+non_branch_link': `vevoreruza://open?type=${CODE}` }, undefined],
  [
    'a stranger’s page',
    { '+non_branch_link': `https://x.example/vevoreruza://open?type=${CODE}&code=A` },
    undefined,
  ],
])('a record with %s', async (_, record, kept) => {
  expect(await readReferringLink(record as ReferringParams)).toEqual(
    kept === 'whole' ? record : kept,
  );
});

it('takes a click once, and remembers where it came from', async () => {
  const click = (time: number): ReferringParams => ({
    type: 'league_invite',
    '+clicked_branch_link': true,
    '~id': 7,
    '+click_timestamp': time,
    '~channel': 'sms',
  });
  expect(await readReferringLink(click(1))).toBeDefined();
  expect(await readReferringLink(click(1))).toBeUndefined();
  expect(await readReferringLink(click(2))).toBeDefined();
  expect(await getBranchAttributionChannelForUser()).toBe('sms');
});

it.each([
  ['vevoreruza', 'Big%20day', 'Big day'],
  ['tavolen', '100%', '100%'],
])(
  'reads from a %s link the whole lines of an entry called %s, in their order',
  (scheme, written, name) => {
    const query = `line2=nfl__4__yards__over&line1=nba__9__points__under&line3=nba&lineup=1&entry_name=${written}`;
    expect(findDestination(readOwnLink(`${scheme}://picks/entry?${query}`)!)?.[1]).toEqual({
      deepLinkEntryName: name,
      deepLinkLines: [
        { sport: 'nfl', playerId: '4', wagerType: 'yards', outcome: 'over' },
        { sport: 'nba', playerId: '9', wagerType: 'points', outcome: 'under' },
      ],
    });
  },
);

it('reports the advertisement of an install, and keeps its offer for the onboarding', () => {
  const dispatch = jest.fn();
  followAttributionLink(dispatch, 'vevoreruza://install/x/radio');
  expect(getRecordedEvents().at(-1)?.properties).toMatchObject({ adPlatform: 'radio' });
  followAttributionLink(dispatch, 'vevoreruza://onboarding/picks?promoCode=TEN&installSrc=tv');
  expect(dispatch.mock.calls).toMatchObject([
    [{ params: { defaultTab: 'PicksTab', promoCode: 'TEN', installSrc: 'tv' } }],
  ]);
});
