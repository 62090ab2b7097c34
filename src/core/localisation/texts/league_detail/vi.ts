export const leagueDetail = {
  gone: 'Giải này không còn ở đây nữa',
  goneHint: 'Giải đã bị xóa hoặc bạn không còn là thành viên.',
  noTeam: 'Bạn không có đội trong giải này',
  noMatchup: 'Tuần này không có trận đấu',
  previousWeek: 'Tuần trước',
  nextWeek: 'Tuần sau',
  standings: 'Bảng xếp hạng',
  record: 'T-B',
  pointsFor: 'Điểm',
  draftAhead: 'Draft chưa bắt đầu',
  draftRunning: 'Draft đang diễn ra',
};
