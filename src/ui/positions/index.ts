export { getColorForPosition, getColorForPositionDraftboard } from './position_colors';
export { getSlotLabel, getSlotName, RosterSlotBadge, RosterSlotButton } from './roster_slot_badge';
