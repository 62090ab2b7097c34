/**
 * Holds the Vietnamese texts for a league's home cards, schedule, team list and weekly report.
 * Keys and names in braces match the English ones, so only the surrounding words may change. The
 * countdown texts are split by game, and the two branches do not carry the same fields.
 */
export const leagueCountdownCard = {
  cbb: {
    button: 'Xem nhánh đấu',
    description: 'Hãy mời bạn bè trước khi các trận đấu bắt đầu.',
  },
  lol: {
    title: 'Mùa giải sắp khởi tranh',
    button: 'Đặt giờ draft',
    summerSplit: 'Giải Mùa Hè',
    winterSplit: 'Giải Mùa Đông',
  },
};

export const leagueDraftCard = {
  button: {
    practice: 'Draft thử',
  },
};

/**
 * The number follows "tuần": week 3 gives "Các cặp đấu tuần 3" as title and "Tuần 3 (hiện tại)" as
 * the current week.
 */
export const leagueSchedule = {
  header: 'Lịch thi đấu',
  title: 'Các cặp đấu tuần {week}',
  week: 'Tuần {week}',
  currentWeek: 'Tuần {week} (hiện tại)',
};

export const leagueScoringCard = {
  header: 'Cách tính điểm',
  description: 'Các giá trị được tô sáng khác với cách tính tiêu chuẩn.',
};

/**
 * The short verbs lead into the fragments: "Mời" with "bạn bè tham gia", "Tuyển" with "từ cộng
 * đồng", "Xem" with "bài tuyển người".
 */
export const leagueTeamCard = {
  filled: 'Đã có',
  friendsToJoin: 'bạn bè tham gia',
  fromPublic: 'từ cộng đồng',
  invite: 'Mời',
  recruit: 'Tuyển',
  recruitingPost: 'bài tuyển người',
  setDraftTimeForRecruit: 'Hãy đặt giờ draft trước khi tuyển người',
  view: 'Xem',
};

export const leagueTeamItem = {
  header: 'Đội {team}',
  draftPosition: 'Vị trí draft số {position}',
  noPosition: 'Chưa có vị trí draft',
};

/**
 * The team label has the same wording as leagueTeamItem.header but is stored separately, so the
 * two must be kept alike by hand.
 */
export const postDraft = {
  lol: {
    leagueDetail: {
      header: 'Giải đấu',
      standings: 'Bảng xếp hạng',
      team: 'Đội {team}',
      activity: {
        header: 'Hoạt động',
        subheader: 'Xem tất cả',
      },
    },
    starters: {
      header: 'Đội hình chính',
    },
  },
};

/**
 * Popular picks and bans are put as "Được chọn nhiều" and "Bị cấm nhiều", without the loanwords.
 */
export const weeklyReport = {
  header: 'Báo cáo tuần',
  bestOfWeek: {
    header: 'Xuất sắc nhất tuần',
  },
  bestAndWorst: {
    bestHeader: 'Điểm cao nhất',
    worstHeader: 'Điểm thấp nhất',
  },
  leagueAwards: {
    header: 'Danh hiệu của giải',
    biggestWinner: 'Thắng đậm nhất',
    narrowestWinner: 'Thắng sát nút nhất',
    highestPointsInLoss: 'Thua với điểm cao nhất',
    lowestPointsInWin: 'Thắng với điểm thấp nhất',
  },
  leagueMatchups: {
    header: 'Các cặp đấu',
  },
  popularPicksAndBans: {
    popularPicks: {
      header: 'Được chọn nhiều',
    },
    popularBans: {
      header: 'Bị cấm nhiều',
    },
  },
};
