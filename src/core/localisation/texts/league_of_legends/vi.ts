/**
 * Supplies the Vietnamese League of Legends texts, from scoring settings and introductory slides
 * to player cards, champion choice and score details. "Tuyển thủ" is the player who earns points
 * and "người chơi" the summoner, so the two are not interchangeable. cs is the creep score, while
 * minions is the lead at minute 15. A single game is a "ván": with scores of 20, 35 and 28,
 * twoHighestGames leaves out the 20.
 */
export const league = {
  lol: {
    scoring: {
      base: 'gốc',
      stats: 'Chỉ số',
      individual: 'Cá nhân',
      team: 'Đội',
      kills: 'Hạ gục',
      deaths: 'Bị hạ gục',
      assists: 'Hỗ trợ',
      cs: 'Chỉ số lính',
      laneSoloKill: 'Hạ gục đơn khi đi đường',
      firstBlood: 'Chiến công đầu',
      minions: 'Hơn lính ở phút 15',
      soulDrake: 'Linh Hồn Rồng',
      firstDrake: 'Rồng đầu tiên',
      firstBaron: 'Baron đầu tiên',
      firstTurret: 'Trụ đầu tiên',
      elderDrake: 'Rồng Ngàn Tuổi',
      pickBonus: 'Thưởng chọn tướng',
      banPenalty: 'Phạt cấm tướng',
      pickBanTitle: 'Cấm và chọn',
      pickBonusForm: 'Hệ số cho tướng được chọn',
      banPenaltyForm: 'Hệ số cho tướng bị cấm',
      autoPickBan: {
        title: 'Tự động cấm và chọn',
        description: 'Tướng sẽ được chọn thay cho đội chưa tự chọn.',
      },
      bestOfThree: {
        title: 'Tính điểm loạt BO3',
        standard: {
          title: 'Tiêu chuẩn',
          description: 'Tính mọi ván trong loạt đấu',
        },
        twoHighestGames: {
          title: 'Hai ván cao nhất',
          description: 'Chỉ tính hai ván điểm cao nhất của tuyển thủ',
        },
      },
    },
  },
};

/**
 * "Anh ấy" points back to the player named just before, yours on the pick slide and the opponent's
 * on the ban slide, so that noun has to stay.
 */
export const onboarding = {
  lol: {
    slides: {
      team: {
        title: 'Năm tuyển thủ, năm vị trí',
        body: 'Mỗi vị trí có một tuyển thủ chơi cho bạn, và mọi ván trong tuần đều được tính.',
      },
      pick: {
        title: 'Chọn một tướng',
        body: 'Chọn tướng mà tuyển thủ của bạn sẽ chơi. Nếu đúng, anh ấy được nhiều điểm hơn.',
      },
      ban: {
        title: 'Cấm một tướng',
        body: 'Đoán tướng mà tuyển thủ đối phương sẽ chơi. Nếu đúng, anh ấy được ít điểm hơn.',
      },
      live: {
        title: 'Theo dõi trực tiếp',
        body: 'Điểm đến ngay khi ván đấu diễn ra. Đội tốt hơn thắng tuần đó.',
      },
    },
  },
};

/**
 * The season follows the text directly, as in "Trung bình 2024", with no linking word between
 * them.
 */
export const lolPlayerSummary = {
  analysis: {
    header: 'Phân tích',
  },
  avgStats: {
    header: 'Trung bình {season}',
  },
  bestWorst: {
    header: 'Tốt nhất và tệ nhất {season}',
  },
  depthChart: {
    header: 'Đội hình theo vị trí',
  },
  highlights: {
    header: 'Pha nổi bật',
  },
  lastPlayed: {
    header: 'Trận gần nhất',
    noData: 'Chưa thi đấu trận nào',
  },
  mostPlayed: {
    header: 'Dùng nhiều nhất',
  },
  news: {
    header: 'Tin mới nhất',
  },
};

/**
 * champsTab and heroTab.champion share the word "Tướng", and depthTab appears as "Đội". The points
 * label is the full word "Điểm" rather than an abbreviation.
 */
export const playerCard = {
  summaryTab: {
    header: 'Tổng quan',
  },
  gameLogTab: {
    header: 'Trận đấu',
  },
  careerTab: {
    header: 'Sự nghiệp',
  },
  statsTab: {
    header: 'Chỉ số',
  },
  newsTab: {
    header: 'Tin tức',
  },
  historyTab: {
    header: 'Lịch sử',
  },
  depthTab: {
    header: 'Đội',
  },
  champsTab: {
    header: 'Tướng',
  },
  heroTab: {
    champion: 'Tướng',
    fpts: 'Điểm',
    kda: 'KDA',
    rate: 'Tỉ lệ thắng',
  },
};

/**
 * Vietnamese verbs do not change form, so header and button both use "Chọn" or "Cấm"; the name
 * after it makes the difference, as in "Chọn Ahri". The none text speaks of how a name begins,
 * which ties it to a search by prefix.
 */
export const pickBanModal = {
  pick: {
    header: 'Chọn một tướng',
    confirm: 'Chọn {heroName}',
  },
  ban: {
    header: 'Cấm một tướng',
    confirm: 'Cấm {heroName}',
  },
  playerInfo: {
    header: 'Thông tin tuyển thủ',
  },
  search: {
    placeholder: 'Tìm tướng',
    none: 'Không có tướng nào bắt đầu như vậy',
    results: 'Kết quả',
    suggestions: 'Gợi ý',
  },
};

/**
 * The unit is written out after a space: "Hỗ trợ" and 5 give "Hỗ trợ: 5 điểm". noMatches repeats
 * the words of lastPlayed.noData as a separate string.
 */
export const scoreBreakdown = {
  header: 'Chi tiết điểm tuần {week}',
  noMatches: 'Chưa thi đấu trận nào',
  playerPoints: 'Điểm tuyển thủ',
  teamPoints: 'Điểm đội',
  totalPoints: 'Tổng điểm',
  points: '{description}: {value} điểm',
};

/**
 * All three texts use "người chơi" for the summoner, so a change of term has to cover them
 * together.
 */
export const summonerNameScreen = {
  title: 'Tên người chơi của bạn là gì?',
  description: 'Tên người chơi',
  nameNotFound: 'Không tìm thấy người chơi này',
};
