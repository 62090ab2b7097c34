import { icon, tile } from '../../art/marks';
import { badge, crown, trophy } from '../../art/prizes';
import { banner, scene } from '../../art/scenes';

/** Illustrations, badges and trophies. */
export const artwork = {
  Create_League: tile('trophy', 'mint', 64),
  Demo_Draft: tile('draftboard', 'purple', 64),
  Learn_Fantasy: tile('school', 'yellow', 64),
  create_league_trophy: scene(trophy('gold'), 'mint'),
  create_league_trophy2: trophy('gold', 96),
  create_league_tutorial: scene('trophy', 'mint', { mark: ['add', 'purple'] }),
  crown: crown(),
  demo_draft_tutorial: scene('draftboard', 'purple', { mark: ['play', 'mint'] }),
  empty_media: scene('images', 'slate'),
  fantasy_lcs_date_banner: banner('calendar', 'aqua'),
  fantasy_lcs_date_lm: banner('calendar', 'aqua', 'light'),
  img_empty_score: scene('calendar', 'slate', { mark: ['moon', 'purple'] }),
  invite_tutorial: scene('people', 'aqua', { mark: ['add', 'mint'] }),
  league_badge: badge('trophy', 'mint'),
  learn_fantasy_tutorial: scene('school', 'yellow', { mark: ['american-football', 'mint'] }),
  matchup_trophy: trophy('gold', 32),
  matchup_trophy_small: trophy('gold', 16),
  matchup_trophy_small2: icon('trophy', 'gold', 16),
  mock_draft_badge: badge('draftboard', 'purple'),
  password_set: scene('lock-closed', 'mint', { mark: ['checkmark', 'green'] }),
  trophy_bronze: trophy('bronze'),
  trophy_gold: trophy('gold'),
  trophy_silver: trophy('silver'),
  trophy_white_promo: icon('trophy'),
  trophy_yellow: icon('trophy', 'yellow'),
  watchlist_tutorial: scene('star', 'yellow', { mark: ['eye', 'purple'] }),
  update_required: scene('cloud-download', 'mint', { mark: ['arrow-up', 'purple'] }),
} as const;
