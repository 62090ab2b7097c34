export { useBoardView } from './board_view';
export { useCommishPick } from './commish_pick';
export { useMakePick } from './make_pick';
export { useGonePlayers, useIsOwnTurn, useIsReadyToPick } from './own_turn';
export { tellRoom, useRoomEvents } from './room_events';
export { useRoom } from './room_place';
export { unlessPassed } from './unless_passed';
