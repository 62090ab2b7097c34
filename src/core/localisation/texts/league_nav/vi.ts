/**
 * Vietnamese texts for league status, pool brackets and scores. The noun stays the same after a
 * number, yet both one and many are kept to match the other languages.
 */
export const leagueNav = {
  status: {
    pre_draft: 'Trước draft',
    drafting: 'Đang draft',
    complete: 'Đã kết thúc',
  },
  teamsJoined: '{joined}/{total} đội đã tham gia',
  bracketCount: {
    one: '1 bảng đấu trong nhóm',
    many: '{count} bảng đấu trong nhóm',
  },
  bestBracket: {
    one: 'Bảng tốt nhất của bạn: hạng {place} với 1 điểm',
    many: 'Bảng tốt nhất của bạn: hạng {place} với {points} điểm',
  },
  sharedPlace: '{place} (đồng hạng)',
  final: 'Kết thúc',
  projected: 'Dự kiến {points}',
  unread: 'Tin nhắn chưa đọc',
};
