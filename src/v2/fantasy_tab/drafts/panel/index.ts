export type { DraftPanelPlayer } from './draft_panel_player';
export { DraftPlayerLine } from './draft_player_line';
export { useHiddenHeight, usePanel, useStandStill } from './panel_view';
export { usePool } from './use_pool';
