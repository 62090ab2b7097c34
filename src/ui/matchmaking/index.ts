export { MatchmakingTagList, TagBadges } from './matchmaking_tag_list';
export { MatchmakingToggle } from './matchmaking_toggle';
