export const leagueNav = {
  status: {
    pre_draft: 'Trước draft',
    drafting: 'Đang draft',
    complete: 'Đã kết thúc',
  },
  teamsJoined: '{joined}/{total} đội đã tham gia',
  final: 'Kết thúc',
  projected: 'Dự kiến {points}',
  unread: 'Tin nhắn chưa đọc',
  start: {
    title: 'Các giải đấu của bạn sẽ ở đây',
    message: 'Khi tham gia một giải đấu, bạn có thể theo dõi các trận đấu và sắp xếp đội hình.',
    refresh: 'Kiểm tra lại',
  },
};
