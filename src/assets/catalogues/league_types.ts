import { icon, tile } from '../art/marks';
import { badge, trophy } from '../art/prizes';
import { banner, scene } from '../art/scenes';

/** The games to choose from when a league is created. */
export const leagueTypeImages = {
  badge_bracket_lol_dark: badge('bracket', 'aqua', 'dark'),
  badge_bracket_lol_light: badge('bracket', 'aqua', 'light'),
  badge_bracket_rally_dark: badge('bracket', 'orange', 'dark'),
  badge_bracket_rally_light: badge('bracket', 'orange', 'light'),
  badge_fantasy_basketball_dark: badge('basketball', 'yellow', 'dark'),
  badge_fantasy_basketball_light: badge('basketball', 'yellow', 'light'),
  badge_fantasy_football_dark: badge('american-football', 'mint', 'dark'),
  badge_fantasy_football_light: badge('american-football', 'mint', 'light'),
  badge_fantasy_lol_dark: badge('rift', 'aqua', 'dark'),
  badge_fantasy_lol_light: badge('rift', 'aqua', 'light'),
  badge_mock_dark: badge('draftboard', 'purple', 'dark'),
  badge_mock_light: badge('draftboard', 'purple', 'light'),
  badge_squads_dark: badge('people', 'lilac', 'dark'),
  badge_squads_light: badge('people', 'lilac', 'light'),
  badge_bracket_rally_dark2: badge('basketball', 'orange', 'dark'),
  badge_bracket_rally_light2: badge('basketball', 'orange', 'light'),
  banner_fantasy_lol_dark: banner('rift', 'aqua', 'dark'),
  banner_fantasy_lol_light: banner('rift', 'aqua', 'light'),
  create_league: scene(trophy('gold'), 'mint', { mark: ['add', 'mint'] }),
  bracket_rally_icon: tile('bracket', 'orange'),
  daily_drafts_icon: tile('today', 'purple'),
  fantasy_basketball_icon: tile('basketball', 'yellow'),
  fantasy_football_icon: tile('american-football', 'mint'),
  fantasy_lol_icon: tile('rift', 'aqua'),
  over_under_icon: tile('swap-vertical', 'lilac'),
  matchmaking_icon_nfl: tile('people', 'mint'),
  lcs_logo_dark: icon('rift'),
  lcs_logo_light: icon('rift', 'navy'),
  lol_banner_arrow_dark: icon('arrow-forward-circle', 'aqua'),
  lol_banner_arrow_light: icon('arrow-forward-circle', 'blue'),
} as const;
