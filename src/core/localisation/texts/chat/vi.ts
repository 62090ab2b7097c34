/**
 * Vietnamese text for the chat commands, list introductions and embedded cards, matching the other
 * chat languages key for key.
 */
export const chatCommand = {
  createPoll: 'Tạo bình chọn',
  gif: 'GIF',
  shareDraftboard: 'Chia sẻ bảng draft',
  shareRoster: 'Chia sẻ đội hình',
};

export const chatList = {
  header: 'Chào mừng đến phòng trò chuyện của giải',
  description: 'Tin nhắn, trao đổi và kết quả waiver đều hiện ở đây.',
  cbbHeader: 'Chào mừng đến phòng trò chuyện của nhóm dự đoán',
  cbbDescription: 'Cùng so dự đoán và theo dõi giải đấu.',
  empty: {
    header: 'Chưa có tin nhắn',
    description: 'Ở đây yên ắng quá.',
    cta: 'Hãy là người mở lời',
  },
};

export const dmNav = {
  introMessage: 'Gửi lời chào nhé!',
};

export const commentEmbedDraftOrder = {
  header: 'Thứ tự draft của {numTeams} đội',
};

/**
 * The number in the draft header precedes "đội", which has no plural form, so any team count fits:
 * 10 gives "buổi draft 10 đội".
 */
export const commentEmbedInvite = {
  channel: {
    title: 'Lời mời vào kênh',
    action: 'Tham gia kênh',
  },
  draft: {
    title: 'Lời mời draft',
    action: 'Tham gia draft',
    header: '{user} mời bạn vào buổi draft {numTeams} đội',
  },
  league: {
    title: 'Lời mời vào giải',
    action: 'Tham gia giải',
    confirmed: 'Đến giải đấu',
  },
};

/**
 * {bids} is a count, not an amount of money: 3 reads "3 lượt thầu".
 */
export const commentEmbedLeagueTransaction = {
  bids: '{bids} lượt thầu',
  waivers: 'Đang xử lý waiver',
};
