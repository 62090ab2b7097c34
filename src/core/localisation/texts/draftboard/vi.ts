/**
 * Defines the Vietnamese wording of the live draft board and of the player queue, with tokens left
 * for the displaying code to fill. 'Lượt' serves both for a turn, in auctionTurnTracker, and for a
 * pick, in removePick and setPlayer, so the words around it carry the difference.
 * auctionTurnTracker supplies that noun itself and needs a bare number: 3 reads 'Còn 3 lượt'.
 * Keepers are 'cầu thủ giữ lại' both in the menu entry that places one and in the count of those
 * still to place. startButton keeps {type} in brackets at the end.
 */
export const draftboard = {
  box: {
    onTheClock: 'Đang chọn',
  },
  header: {
    auctionTurnTracker: 'Còn {turns} lượt',
    confirmEnd: {
      header: 'Kết thúc buổi draft?',
      description: 'Sau đó sẽ không thể chọn thêm.',
    },
    confirmEndPhase: {
      header: 'Kết thúc giai đoạn này?',
      nominatingDescription: 'Thời gian đề cử cầu thủ sẽ kết thúc ngay.',
      offeringDescription: 'Phiên đấu giá kết thúc ngay và giá cao nhất sẽ có cầu thủ.',
    },
    confirmStart: 'Bắt đầu buổi draft của {leagueName}?',
    confirmStartMessage: 'Lịch dự kiến là {startTimeText}. Bạn muốn bắt đầu sớm?',
    convertToLeague: 'Chuyển thành giải đấu',
    copyUrl: 'Sao chép liên kết',
    deleteDraft: 'Xóa buổi draft',
    duplicate: 'Nhân bản buổi draft',
    duplicateComplete: 'Đã nhân bản buổi draft',
    endButton: 'Kết thúc draft',
    endPhaseButton: 'Kết thúc giai đoạn',
    leaveDraft: 'Rời buổi draft',
    mute: 'Tắt âm thanh',
    unmute: 'Bật âm thanh',
    notificationSettings: 'Cài đặt thông báo',
    pauseButton: 'Tạm dừng draft',
    resumeButton: 'Tiếp tục draft',
    settings: 'Cài đặt draft',
    startButton: 'Bắt đầu draft ({type})',
    timesUp: 'Hết giờ',
  },
  main: {
    showPlayer: 'Xem cầu thủ',
    removePick: 'Xóa lượt chọn',
    choosePlayer: 'Chọn cầu thủ',
    cpuPick: 'Để máy chọn',
    setNominator: 'Để đội này đề cử',
    setKeeper: 'Đặt cầu thủ giữ lại',
    reassignPick: 'Giao lại lượt chọn',
    returnPick: 'Trả lại lượt chọn',
  },
  message: {
    draftStart: 'Buổi draft đã bắt đầu. Chúc may mắn!',
    draftPause: 'Buổi draft đã tạm dừng.',
    draftResume: 'Buổi draft đã tiếp tục.',
    draftEnd: 'Buổi draft đã kết thúc.',
  },
  playerList: {
    draft: 'Chọn',
    drafted: 'Đã chọn',
    limit: 'Đã đủ',
    projPick: 'Lượt của bạn: vòng {round}, thứ {overall} chung cuộc',
  },
  screen: {
    claimButton: 'Nhận',
    invite: {
      header: 'Mời bạn bè',
      description: 'Draft cùng nhau vui hơn',
    },
    keepers: {
      header: 'Cầu thủ giữ lại chưa xếp: {totalRemaining}',
    },
    setPlayer: 'Chọn cầu thủ cho lượt {number}',
    setPlayerAuction: 'Chọn cầu thủ cho {team}',
    shareMockDone: {
      header: 'Đã xong buổi draft thử',
      description: 'Khoe kết quả với bạn bè',
    },
  },
  tabPlayer: {
    searchPlayer: 'Tìm cầu thủ',
    searchResult: 'Kết quả tìm kiếm',
    showDraftedPlayers: 'Hiện người đã chọn',
    sortBy: 'Xếp theo',
  },
  tabQueue: {
    empty: {
      header: 'Hàng chờ đang trống',
      description: 'Thêm cầu thủ bạn muốn để chọn ngay khi đến lượt.',
    },
  },
};

/**
 * Vietnamese verbs do not inflect, so {playerName} can sit in mid-sentence without changing the
 * words around it. 'Đã' marks add, remove and update as finished, so these texts suit a change
 * that has taken place, while saveError reports one that could not be saved.
 */
export const queue = {
  add: 'Đã thêm {playerName} vào hàng chờ',
  remove: 'Đã bỏ {playerName} khỏi hàng chờ',
  update: 'Đã cập nhật hàng chờ',
  saveError: 'Không thể lưu hàng chờ',
};
