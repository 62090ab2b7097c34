export { DashedRule } from './dashed_rule';
export { SidewaysGradient } from './sideways_gradient';
export { TeamColorsBackdrop } from './team_colors_backdrop';
export { TicketView } from './ticket_view';
export { TopChatDragHandle } from './top_chat_drag_handle';
export { Wordmark } from './wordmark';
