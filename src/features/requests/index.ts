export { NotificationContainerPreview } from './cards/notification_container_preview';
export { RequestListItem } from './cards/request_list_item';
export { NotificationsBell } from './notifications_bell';
export { LeagueRequestsPanel, useLeagueRequestsPreviewHeight } from './panel/league_requests_panel';
