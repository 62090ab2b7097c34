/**
 * Holds the Vietnamese texts for trades and waiver claims. The `multi` texts keep the English
 * order, `{count}` before `{player}`. Nouns take no plural form, so "{count} đội" fits any number.
 * `description` ranks claims by position, `faabDescription` by bid first.
 */
export const leagueTransactions = {
  header: 'Giao dịch',
  history: {
    header: 'Lịch sử',
  },
  meta: {
    freeAgency: 'Chuyển nhượng tự do',
  },
  view: 'Chạm để xem',
  trade: {
    single: 'Trao đổi giữa {player}',
    multi: 'Trao đổi {count} đội giữa {player}',
  },
  tradeOffer: {
    single: 'Đề nghị trao đổi từ {player}',
    multi: 'Đề nghị trao đổi {count} đội từ {player}',
  },
  proposal: {
    single: 'Bạn đã đề nghị trao đổi với {player}',
    multi: 'Bạn đã đề nghị trao đổi {count} đội với {player}',
  },
  waiverClaims: {
    header: 'Yêu cầu waiver',
    edit: 'Sửa thứ tự',
    none: 'Bạn không có yêu cầu nào đang chờ',
    failed: 'Không tải được các yêu cầu của bạn. Thử lại',
  },
  waiverPriority: {
    header: 'Thứ tự yêu cầu',
    description: 'Yêu cầu được xử lý từ trên xuống. Hãy đặt cầu thủ bạn muốn nhất lên đầu.',
    faabDescription: 'Giá thầu cao được xử lý trước. Bạn có thể sắp xếp lại các yêu cầu cùng giá.',
  },
};
