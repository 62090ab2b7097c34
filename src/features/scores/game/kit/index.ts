export { PlayerAvatarWithDetails } from './player_avatar_with_details';
export {
  Section,
  SectionContentContainer,
  SectionHeaderText,
  TeamToggleSelector,
} from './score_detail_tab_ui';
