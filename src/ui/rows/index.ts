export { DraftPositionTeamRow } from './draft_position_team_row';
export { InboxRow } from './inbox_row';
export { MessageBanner } from './message_banner';
export { SectionHeaderRow } from './section_header_row';
export { UserActionList, UserActionRow } from './user_action_list';
export {
  ValidationMessageBlock,
  ValidationMessageBlockConstants,
  ValidationMessageBlockV2,
} from './validation_message_block';
