import config from '@/core/config';
import type { CachedComment, Comment } from '@/state/comment';
import type { Samples } from '@/ui/samples';
import { CommentEmbedLeagueSquadPromo } from '../cards/promotions/picks_promo_card';
import { CommentItem, type CommentItemProps } from './comment_item';

const message = (fields: Partial<Comment>): Comment => ({
  message_id: '1',
  parent_id: '1',
  parent_type: 'dm',
  author_id: '1',
  author_display_name: 'ben',
  created: Date.now() - 300_000,
  text: null,
  ...fields,
});

const row = (comment: CachedComment, props?: Partial<CommentItemProps>) => (
  <CommentItem chatType="dm" comment={comment} isShowUser parentId="1" {...props} />
);

const card = (type: string, data: unknown, text: string | null = null) =>
  row(message({ text, attachment: { type, data } }));

const player = (id: string, position: string) => ({
  player_id: id,
  first_name: 'Wendell',
  last_name: 'Whitlock-Abernathy',
  position,
  team: 'KC',
  sport: 'nfl',
});

const claim = (name: string, status: string, bid: number) => ({
  type: 'waiver',
  transactions_by_roster: {
    1: {
      user: { user_id: name, display_name: name },
      status,
      settings: { waiver_bid: bid },
      adds: [player('1', 'RB')],
      drops: [player('2', 'WR')],
    },
  },
});

const offer = {
  1: {
    user: { display_name: 'ada' },
    adds: [player('1', 'QB')],
    added_picks: [{ roster_id: 2, season: '2027', round: 2 }],
    added_budget: [{ amount: 15 }],
  },
  2: { user: { display_name: 'ben' }, status: 'proposed' },
};

/** What the seeded chats don't show. */
export const samples: Samples = {
  'Unruly names and texts': () =>
    row(
      message({
        author_display_name: '$& J.R. ( with a name that goes on and on',
        text: `مرحبا بالعالم &lt;script&gt;alert(1)&lt;/script&gt; ${'W'.repeat(90)}`,
        edited: true,
        pinned: true,
        reactions: { like: 2, fire: 5, heart: 2, goat: 1, sad: 1, eyes: 120 },
        user_reactions: [{ reaction: 'like', reactor_id: '2' }],
      }),
      { isShowPinned: true, isShowGoToComment: true, shouldShowLastReadIndicator: true },
    ),
  'Not sent': () =>
    row({
      ...message({ text: 'Hello?' }),
      message_id: undefined,
      client_id: 'a',
      resubmit: () => undefined,
    }),
  'Report of a sport without a card': () =>
    card('league_report', {
      week: 5,
      roster_user_map: { 1: { display_name: 'ada' } },
      best_manager: { roster_id: 1 },
      worst_manager: { roster_id: 2 },
    }),
  Offer: () => card('trade_dm', { transactions_by_roster: JSON.stringify(offer) }, 'An offer.'),
  Waivers: () =>
    card('transactions', [claim('ada', 'complete', 12), claim('ben', 'failed', 9)], 'Waivers.'),
  'Draft pick': () =>
    card('draft_pick', { text: 'ben drafted W. Whitlock', pick_type: 'autopick' }),
  'How a squad’s entries have ended': () =>
    card('squads_hourly_report', {
      parlays: [
        { parlay_id: '1', user_id: '1', multiplier: 2.456, leg_count: 5, won_legs: 3 },
        { parlay_id: '2', user_id: '2', multiplier: '9', leg_count: 3, won_legs: 0 },
      ],
    }),
  Video: () =>
    card('video', {
      url: `${config.app.asset_url}/videos/highlight.mp4`,
      width: '640',
      height: '360',
    }),
  Voice: () => card('voice', { duration: '12', sound_frames: '[1,5,9,3,7,2,8,4,6,1,9,2]' }),
  'Picks promotion': () => <CommentEmbedLeagueSquadPromo />,
  'Shared mini-app': () =>
    card('share', {
      type: 'mini',
      id: 'trivia',
      name: 'Trivia',
      description: 'Ten questions a day',
    }),
  'Draft invitation': () => {
    const metadata = { creator_display_name: 'ben', teams: 10, description: 'Bidding practice' };
    const data = { type: 'draft_invite', code: 'bids', metadata };
    return row(message({ text: '<link>', text_map: { link: { type: 'invite_link', data } } }));
  },
  'No card for it': () => card('parcel', {}),
};
