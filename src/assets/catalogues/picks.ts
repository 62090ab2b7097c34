/*
 * Builds a fixed table of pictures when the module loads, looked up by the property names that
 * screens use. The entries are put together from shared parts: plain icons, tickets, and scenes
 * that can carry a small second symbol as their `mark`. A scene takes either a symbol's name or a
 * finished drawing, which is how a ticket comes to stand inside `entries_empty` and
 * `explain_contest`. The `_nba` entries repeat their namesakes with an orange basketball in place
 * of the mint football. `as const` keeps the object's properties readonly for the type checker.
 */
import { icon, pair } from '../art/marks';
import { badge, ticket } from '../art/prizes';
import { scene } from '../art/scenes';
import { area, drawing, letters, oval, sparkle } from '../art/shapes';
import { type SymbolName, symbol } from '../art/symbols';
import { light, main, type Tone } from '../art/tones';

/**
 * Draws a symbol with its word below in one 32 by 32 picture. Both are centred on x 16; the symbol
 * has size 20 about y 10 and so ends near y 20, which leaves the strip around y 26 for letters of
 * size 9. The one tone colours both, so the gray and purple versions differ in nothing else. The
 * word is part of the drawing, and a longer one than UNDER has to fit the same width.
 */
const titled = (name: SymbolName, title: string, tone: Tone) =>
  drawing(32, 32, [symbol(name, 16, 10, 20, main(tone)), letters(title, 16, 26, 9, main(tone))]);

/** Picks entries, contests and squads. */
export const picksImages = {
  chat_promo: scene('swap-vertical', 'lilac', { mark: ['trophy', 'yellow'] }),
  dfs_league_badge: badge('people', 'lilac'),
  entries_empty: scene(ticket('swap-vertical', 'lilac'), 'lilac'),
  entry_ticket: ticket('checkmark', 'lilac'),
  entry_ticket_canceled: ticket('close', 'slate'),
  help: icon('help-circle-outline', 'gray'),
  how_to_enter: scene('swap-vertical', 'lilac', { mark: ['help', 'mint'] }),
  icon_edit_slider: icon('options'),
  icon_friends_dark: icon('people'),
  icon_friends_light: icon('people', 'navy'),
  icon_general_dark: icon('settings'),
  icon_general_light: icon('settings', 'navy'),
  icon_over_gray: icon('arrow-up-circle', 'gray', 16),
  icon_over_purple: icon('arrow-up-circle', 'lilac', 16),
  icon_over_titled_gray: titled('arrow-up-circle', 'OVER', 'gray'),
  icon_over_titled_purple: titled('arrow-up-circle', 'OVER', 'lilac'),
  icon_under_gray: icon('arrow-down-circle', 'gray', 16),
  icon_under_purple: icon('arrow-down-circle', 'lilac', 16),
  icon_under_titled_gray: titled('arrow-down-circle', 'UNDER', 'gray'),
  icon_under_titled_purple: titled('arrow-down-circle', 'UNDER', 'lilac'),
  icon_parlays: icon('ticket', 'lilac'),
  icon_squad_parlays: pair('ticket', 'people', 'lilac'),
  icon_small_basketball: icon('basketball', 'yellow', 16),
  icon_small_football: icon('american-football', 'mint', 16),
  protected_ground: drawing(360, 120, [
    area(oval(300, 20, 120), main('aqua'), 0.12),
    area(oval(300, 20, 70), main('aqua'), 0.12),
    sparkle(246, 66, 6, light('aqua')),
    sparkle(336, 14, 5, light('lilac')),
  ]),
  purple_check_circle: icon('checkmark-circle', 'lilac'),
  explain_players: scene('american-football', 'mint', { mark: ['people', 'lilac'] }),
  explain_players_nba: scene('basketball', 'orange', { mark: ['people', 'lilac'] }),
  explain_sides: scene('swap-vertical', 'lilac', { mark: ['american-football', 'mint'] }),
  explain_sides_nba: scene('swap-vertical', 'lilac', { mark: ['basketball', 'orange'] }),
  explain_contest: scene(ticket('swap-vertical', 'lilac'), 'lilac', { mark: ['cash', 'green'] }),
  explain_cash: scene('cash', 'green', { mark: ['american-football', 'mint'] }),
  explain_cash_nba: scene('cash', 'green', { mark: ['basketball', 'orange'] }),
  tutorial_choose: scene('swap-vertical', 'lilac', { mark: ['people', 'mint'] }),
  tutorial_win: scene('cash', 'mint', { mark: ['flash', 'yellow'] }),
  tutorial_beginners: scene('people', 'aqua', { mark: ['star', 'yellow'] }),
  tutorial_experts: scene('diamond', 'purple', { mark: ['trophy', 'yellow'] }),
  squad_video: scene('play', 'lilac'),
  squad_welcome: scene('people', 'lilac', { mark: ['chatbubble', 'mint'] }),
} as const;
