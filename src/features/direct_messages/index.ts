export { DmList } from './dm_list';
export { DmListItem } from './dm_list_item';
export { DmMemberRefresher } from './dm_member_refresher';
