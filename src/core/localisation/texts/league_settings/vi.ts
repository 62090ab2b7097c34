/**
 * Supplies the Vietnamese wording for the same four groups of settings texts as the Portuguese
 * module, with the same keys and the same brace names. That match lets one key path and one set of
 * replacement values serve either language, so a key added, renamed or removed here needs the same
 * change there. The values are static strings with no logic between them. Because both modules
 * export identical names, code that imports from both has to use aliases or namespace imports.
 */
export const leagueSettings = {
  header: 'Cài đặt giải đấu',
  readOnly: 'Chỉ quản lý giải mới có thể thay đổi',
  leagueName: { title: 'Tên giải đấu' },
  validate: {
    leagueName: {
      none: 'Giải đấu của bạn cần có tên',
      tooLong: 'Tên dài hơn 50 ký tự',
    },
  },
  leagueType: {
    title: 'Loại giải',
    redraft: {
      title: 'Redraft',
      description: 'Mỗi năm các đội bắt đầu lại từ đầu, không ai giữ cầu thủ.',
    },
    keeper: {
      title: 'Keeper',
      description: 'Mỗi đội giữ vài cầu thủ cho mùa sau. Bạn chọn số lượng.',
    },
    dynasty: {
      title: 'Dynasty',
      description: 'Các đội giữ cầu thủ qua từng năm và chọn tân binh.',
    },
  },
  pickBan: {
    header: 'Chọn và cấm',
    description: 'Trước mỗi trận hai đội chọn và cấm tướng.',
  },
  waiverTypes: {
    title: 'Loại waiver',
    tooltip: 'Ai nhận được cầu thủ mà nhiều đội cùng muốn.',
    rolling: { title: 'Xoay vòng', description: 'Đội nhận được cầu thủ sẽ về cuối hàng.' },
    reverseStandings: {
      title: 'Ngược bảng xếp hạng',
      description: 'Mỗi tuần đội xếp cuối được ưu tiên trước.',
    },
    faabBidding: {
      title: 'Đấu giá FAAB',
      description: 'Giá cao nhất nhận cầu thủ. Ngân sách dùng cho cả mùa.',
    },
    budget: 'Ngân sách',
    bidMin: 'Giá thấp nhất',
  },
  waiverDayOfWeek: {
    title: 'Ngày waiver hằng tuần',
    tooltip: 'Từ khi trận đấu bắt đầu, cầu thủ phải chờ đến ngày này mới được thêm.',
  },
  waiverClearDay: {
    title: 'Số ngày waiver',
    tooltip: 'Cầu thủ bị loại ở lại waiver bao lâu.',
  },
  tradeReviewDays: {
    title: 'Số ngày xem xét trao đổi',
    tooltip: 'Giải có bao lâu để xem xét một trao đổi đã được chấp nhận.',
  },
  tradeDeadline: { title: 'Hạn trao đổi' },
  maxKeepers: 'Số keeper tối đa',
  keeperDeadline: {
    title: 'Hạn chọn keeper',
    tooltip: 'Phải chọn xong keeper trước buổi draft bao lâu.',
  },
  maxTradeableRounds: {
    title: 'Số vòng được trao đổi',
    tooltip: 'Mỗi buổi draft sắp tới có thể trao đổi bao nhiêu vòng.',
  },
  taxi: {
    title: 'Chỗ trong đội taxi',
    tooltip: 'Chỗ cho cầu thủ trẻ bên ngoài đội hình. Họ không thể đá chính.',
  },
  taxiDuration: {
    title: 'Thời hạn đội taxi',
    none: { title: 'Không giới hạn', description: 'Họ ở lại bao lâu tùy đội.' },
    oneYear: { title: 'Một năm', description: 'Tối đa một năm kinh nghiệm ở {sportName}.' },
    twoYears: { title: 'Hai năm', description: 'Tối đa hai năm kinh nghiệm ở {sportName}.' },
    threeYears: { title: 'Ba năm', description: 'Tối đa ba năm kinh nghiệm ở {sportName}.' },
    fourYears: { title: 'Bốn năm', description: 'Tối đa bốn năm kinh nghiệm ở {sportName}.' },
  },
  taxiDeadline: {
    title: 'Hạn vào đội taxi',
    none: { title: 'Không có hạn', description: 'Cầu thủ có thể vào suốt mùa giải.' },
    weekOne: { title: 'Tuần 1', description: 'Không ai vào sau tuần 1.' },
    weekTwo: { title: 'Tuần 2', description: 'Không ai vào sau tuần 2.' },
    weekThree: { title: 'Tuần 3', description: 'Không ai vào sau tuần 3.' },
    weekFour: { title: 'Tuần 4', description: 'Không ai vào sau tuần 4.' },
  },
  leagueAverageMatch: {
    title: 'Đấu với điểm trung vị',
    tooltip: 'Mỗi tuần mọi đội còn đấu với điểm trung vị của giải.',
  },
  offseasonAdds: {
    title: 'Thêm cầu thủ ngoài mùa',
    tooltip: 'Các đội có thể thêm cầu thủ từ cuối mùa đến buổi draft tiếp theo.',
  },
  disableAdds: { title: 'Tắt thêm cầu thủ', tooltip: 'Không ai có thể thêm cầu thủ.' },
  capacityOverride: {
    title: 'Vượt giới hạn đội hình',
    tooltip: 'Các đội có thể giữ nhiều cầu thủ hơn số chỗ.',
  },
  playoffsStartWeek: {
    title: 'Tuần bắt đầu playoff',
    tooltip: 'Tuần đầu của playoff. Mùa thường kết thúc vào tuần trước đó.',
    disabled: 'Không có playoff',
  },
  playoffTeams: { title: 'Số đội vào playoff', tooltip: 'Bao nhiêu đội vào playoff.' },
  playoffType: {
    title: 'Nhánh dưới',
    tooltip: 'Các đội không vào playoff thi đấu vì điều gì.',
    toiletBowl: {
      name: 'Toilet bowl',
      description: 'Đội thua đi tiếp, để tìm ra đội cuối bảng.',
    },
    consolationBracket: {
      name: 'Tranh hạng',
      description: 'Đội thắng đi tiếp, tranh hạng cao nhất ngoài playoff.',
    },
  },
  continuousWaivers: {
    descriptions: {
      freeAgents: 'Ai cũng có thể thêm cầu thủ cả ngày.',
      waivers: 'Yêu cầu được xử lý vào giờ waiver.',
      locked: 'Không ai có thể thêm cầu thủ.',
      waiverFa: 'Xử lý yêu cầu trước, sau đó ai cũng có thể thêm.',
    },
    warning: 'Diễn ra trước waiver hằng tuần ({time})',
  },
  continuousWaiversDays: {
    title: 'Lịch waiver hằng ngày',
    tooltip: 'Mỗi ngày trong tuần cho phép điều gì.',
    header: 'Chọn điều mỗi ngày cho phép',
    modalHeader: 'Waiver',
    FA: { title: '{day}: cầu thủ tự do cả ngày' },
    waiver: { title: '{day}: waiver xử lý lúc {time} {timezone}' },
    locked: { title: '{day}: đã khóa' },
    waiverfa: { title: '{day}: waiver đến {time} {timezone}, sau đó tự do' },
  },
};

/**
 * Each reserve value is a phrase meant to sit inside alsoFor, which is why it starts with a small
 * letter: 'Cả {players}' with doubtful gives 'Cả cầu thủ khó ra sân'. Vietnamese nouns don't
 * change for number, so one form is enough. The taxiVeterans description begins with 'Nếu tắt' and
 * so explains the off state, unlike its neighbours. In seeds, fixed means possible opponents are
 * known from the start, while reseeded pairs them anew: if seeds 1, 3, 4 and 6 remain, 1 meets 6.
 */
export const leagueRules = {
  pickTrading: {
    title: 'Trao đổi lượt chọn',
    description: 'Có thể trao đổi lượt chọn của các buổi draft sắp tới',
  },
  disableTrades: {
    title: 'Tắt trao đổi',
    description: 'Các đội không thể gửi đề nghị cho nhau',
  },
  benchLock: {
    title: 'Khóa ghế dự bị',
    description: 'Cầu thủ dự bị không thể bị loại sau khi đã thi đấu',
  },
  bestBall: {
    title: 'Best ball',
    description: 'Đội hình tốt nhất mỗi tuần được tính tự động',
  },
  directInvite: {
    title: 'Chỉ mời theo tên',
    description: 'Bạn bè được mời từng người, không có liên kết',
  },
  vetoes: 'CHO PHÉP PHỦ QUYẾT TRAO ĐỔI',
  vetoVotes: 'Số phiếu để phủ quyết',
  secretVotes: 'Bỏ phiếu kín',
  taxiVeterans: {
    title: 'Cả cầu thủ kỳ cựu',
    description: 'Nếu tắt, chỉ tân binh được vào',
  },
  reserve: {
    title: 'Chỗ cho cầu thủ chấn thương',
    alsoFor: 'Cả {players}',
    out: 'cầu thủ vắng mặt',
    suspended: 'cầu thủ bị treo giò',
    doubtful: 'cầu thủ khó ra sân',
    inactive: 'cầu thủ không hoạt động',
    unreported: 'cầu thủ không trình diện',
    covid: 'cầu thủ mắc COVID-19',
    dayToDay: 'cầu thủ theo dõi từng ngày',
  },
  dailyWaivers: {
    title: 'Waiver hằng ngày',
    description: 'Mỗi ngày trong tuần có quy tắc riêng',
    hour: 'Giờ waiver ({zone})',
    noon: 'Giữa trưa',
  },
  afterGameStart: {
    title: 'Waiver sau khi trận bắt đầu',
    description: 'Cầu thủ đã thi đấu hôm nay phải chờ đến nửa đêm',
  },
  gameMode: {
    title: 'CHẾ ĐỘ CHƠI',
    lockIn: {
      title: 'Lock-In',
      description:
        'Chốt điểm của cầu thủ sau khi trận của họ kết thúc và trước khi trận kế tiếp bắt đầu.',
      details: 'Chi tiết chế độ Lock-In',
      explanation:
        'Sau mỗi trận của một cầu thủ, bạn có thể chốt điểm trong tuần của họ cho đến khi trận kế tiếp bắt đầu. Nếu không chốt, trận cuối cùng trong tuần được tính.',
    },
    gamePick: {
      title: 'Game Pick',
      description:
        'Chọn một trận cho mỗi cầu thủ trước khi trận bắt đầu. Điểm được chốt khi trận đã chọn diễn ra.',
      details: 'Chi tiết Game Pick',
      explanation:
        'Với mỗi cầu thủ đá chính, bạn chọn một trận trong tuần và chỉ trận đó được tính. Khi trận đã bắt đầu, lựa chọn là cuối cùng.',
    },
  },
  roundLength: {
    title: 'Độ dài các vòng',
    oneWeek: {
      title: 'Một tuần',
      description: 'Mỗi vòng được quyết định trong một tuần.',
    },
    twoWeekFinal: {
      title: 'Chung kết hai tuần',
      description: 'Chung kết cộng điểm hai tuần, các vòng khác một tuần.',
    },
    twoWeeks: {
      title: 'Hai tuần',
      description: 'Mỗi vòng cộng điểm của hai tuần.',
    },
  },
  seeds: {
    title: 'Xếp hạt giống',
    fixed: {
      title: 'Nhánh cố định',
      description: 'Ai có thể gặp ai được biết từ đầu.',
    },
    reseeded: {
      title: 'Xếp lại',
      description: 'Mỗi vòng, đội tốt nhất còn lại gặp đội xếp thấp nhất.',
    },
  },
  pool: {
    mostEntries: 'Số bracket tối đa mỗi người',
    hideChampions: 'Ẩn nhà vô địch mọi người chọn cho đến khi các trận bắt đầu',
    pointsPerPick: 'Điểm mỗi lượt đoán',
  },
  copyId: 'SAO CHÉP ID GIẢI',
  copied: 'Đã sao chép!',
};

/**
 * Kept as an object even with a single heading, so playoffSettings.header resolves the same way in
 * both languages. Turning it into a bare string would make .header undefined for Vietnamese only.
 */
export const playoffSettings = {
  header: 'Cài đặt playoff',
};

/**
 * The same actions are worded for a league ('giải đấu') and for a prediction pool ('nhóm dự
 * đoán'), and the right one depends on the key that is read: title or cbbTitle, delete or
 * deleteCbb, options or cbboptions. Nothing falls back from one to the other. In delete and
 * deleteCbb, enterName asks for the name to be typed and confirm states what is lost, so each
 * needs the noun that fits its own kind. delete is a reserved word in JavaScript but valid as a
 * property name, so commish.linear.delete.title works.
 */
export const mainSettings = {
  commish: {
    title: 'Đội của bạn, luật chơi và giải đấu',
    cbbTitle: 'Công cụ quản lý nhóm dự đoán',
    linear: {
      delete: {
        title: 'Xóa giải đấu',
        description: 'Xóa giải này đối với mọi người',
        enterName: 'Nhập tên giải để xác nhận',
        confirm: 'Mọi đội, tin nhắn và lịch sử sẽ mất vĩnh viễn.',
      },
      deleteCbb: {
        title: 'Xóa nhóm dự đoán',
        description: 'Xóa nhóm này đối với mọi người',
        enterName: 'Nhập tên nhóm để xác nhận',
        confirm: 'Mọi nhánh đấu và tin nhắn sẽ mất vĩnh viễn.',
      },
      reset: {
        title: 'Đặt lại giải đấu',
        description: 'Xóa mọi đội hình và quay về trước buổi draft',
        alert: 'Mọi đội hình và kết quả sẽ bị xóa. Không thể hoàn tác.',
      },
    },
    options: {
      games: {
        title: 'Sửa trận đã chọn',
        description: 'Sửa các trận đã chọn của bất kỳ đội nào trong tuần này',
      },
      scores: {
        title: 'Sửa điểm trận đấu',
        description: 'Sửa điểm của bất kỳ tuần nào và tính lại thành tích',
      },
      lineups: {
        title: 'Sửa đội hình',
        description: 'Sửa đội hình tuần của bất kỳ đội nào',
      },
      editWaiver: {
        title: 'Sửa waiver',
        description: 'Đổi thứ tự waiver',
        faabDescription: 'Đổi thứ tự và ngân sách waiver',
        navigateTitle: 'Thứ tự waiver',
        navigateFaabTitle: 'Thứ tự và ngân sách',
      },
      roster: {
        title: 'Sửa đội hình',
        description: 'Thêm hoặc loại cầu thủ của bất kỳ đội nào',
        tradingTitle: 'Đội hình và lượt draft',
        tradingDescription: 'Chuyển cầu thủ và lượt draft của bất kỳ đội nào',
      },
      schedule: {
        title: 'Sửa lịch thi đấu',
        description: 'Chọn cặp đấu cho từng tuần',
        alert: 'Chỉ có thể sửa lịch trong mùa giải chính.',
      },
      seeding: {
        title: 'Hạt giống playoff',
        description: 'Đổi thứ tự hạt giống của các đội',
      },
      updateCommish: {
        title: 'Chủ giải',
        description: 'Chọn người điều hành giải',
      },
    },
  },
  general: {
    groups: { team: 'Đội của bạn', rules: 'Luật', league: 'Giải đấu' },
    supplementalDraft: {
      standard: {
        title: 'Draft bổ sung',
        description: 'Tổ chức thêm một lần draft trong mùa này; các đội giữ nguyên cầu thủ',
      },
    },
    options: {
      keepers: {
        title: 'Keeper',
        description: 'Chọn keeper cho buổi draft sắp tới',
      },
      settings: {
        title: 'Cài đặt giải đấu',
        description: 'Waiver, trao đổi, hạn chót',
      },
      scoring: {
        title: 'Tính điểm',
        description: 'Giá trị của mỗi pha bóng',
      },
      slots: {
        title: 'Vị trí đội hình',
        description: 'Đá chính, dự bị và giới hạn',
      },
      draft: {
        title: 'Draft',
        description: 'Thời gian, thứ tự và số vòng',
      },
      playoffs: {
        title: 'Playoff',
        description: 'Tuần, đội và hạt giống',
      },
      divisions: {
        title: 'Bảng đấu',
        description: 'Đội nào ở bảng nào',
      },
      members: {
        title: 'Thành viên',
        description: 'Ai điều hành đội nào',
      },
      history: {
        title: 'Lịch sử',
        description: 'Nhà vô địch và các mùa trước',
      },
      corrections: {
        title: 'Điều chỉnh thống kê',
        description: 'Điểm số thay đổi sau đó',
      },
      gamePicks: {
        title: 'Cách chọn trận đấu',
        description: 'Giới thiệu ngắn về giải bóng rổ của bạn',
      },
      hide: {
        title: 'Ẩn giải đấu',
        cbbTitle: 'Ẩn nhóm bracket',
        confirm: 'Giải đấu sẽ được chuyển vào mục lưu trữ. Bạn vẫn là thành viên.',
      },
      myTeam: {
        title: 'Đội của tôi',
        description: 'Tên đội, ảnh và biệt danh cầu thủ',
      },
      coOwner: {
        title: 'Đồng sở hữu',
        description: 'Quản lý đội cùng bạn bè',
      },
      leave: {
        title: 'Rời giải đấu',
        cbbTitle: 'Rời nhóm dự đoán',
        confirm: 'Bạn chắc chứ? Bạn sẽ cần lời mời để quay lại.',
      },
    },
    cbboptions: {
      settings: {
        title: 'Cài đặt nhóm dự đoán',
        description: 'Tên, số bảng đấu mỗi thành viên, điểm',
      },
      members: { title: 'Thành viên', description: 'Mọi bảng đấu và chủ nhân' },
      notifications: {
        title: 'Thông báo',
        description: 'Chọn thông báo bạn muốn nhận',
      },
    },
  },
};
