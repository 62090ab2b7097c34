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
};
