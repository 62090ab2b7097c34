/**
 * Vietnamese texts for viewing a league; the English word "draft" is kept in both draft messages.
 */
export const leagueDetail = {
  gone: 'Giải này không còn ở đây nữa',
  goneHint: 'Giải đã bị xóa hoặc bạn không còn là thành viên.',
  noMatchup: 'Tuần này không có trận đấu',
  previousWeek: 'Tuần trước',
  nextWeek: 'Tuần sau',
  draftAhead: 'Draft chưa bắt đầu',
  draftRunning: 'Draft đang diễn ra',
};
