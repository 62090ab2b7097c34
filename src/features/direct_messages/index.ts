export { DmList } from './dm_list';
export { DmListItem } from './dm_list_item';
