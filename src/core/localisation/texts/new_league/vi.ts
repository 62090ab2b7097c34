/**
 * Supplies the Vietnamese texts for choosing a game, setting up a league and inviting friends to
 * it. The Vietnamese table spreads this module whole, so the export names are the top-level keys
 * and have to equal the English ones. `season` carries its own parentheses, whereas `begins` is a
 * plain word without a colon or preposition.
 */
export const chooseGame = {
  nfl: {
    name: 'Bóng bầu dục',
  },
  nba: {
    name: 'Bóng rổ',
  },
  cbb: {
    name: 'Bracket Rally',
  },
  overUnder: {
    description: 'Đoán chỉ số cầu thủ cao hơn hay thấp hơn',
  },
  gameItem: {
    begins: 'Bắt đầu',
    play: 'Chơi',
    season: '(mùa giải)',
  },
};

/**
 * "Đổi sau" means changing it later; what is changed is left unsaid, so the hint relies on
 * standing beside the name.
 */
export const createLeague = {
  lol: {
    nameReminder: 'Bạn có thể đổi sau trong phần cài đặt.',
  },
};

/**
 * `cbb` texts call the pool a prediction group and speak of filling in a bracket, while "draft"
 * stays an English word in the league text.
 */
export const notification = {
  leagueCreated: {
    header: 'Giải của bạn đã sẵn sàng',
    description: 'Hãy mời bạn bè và đặt giờ draft.',
    cbbHeader: 'Nhóm dự đoán của bạn đã sẵn sàng',
    cbbDescription: 'Hãy mời bạn bè và điền nhánh đấu của bạn.',
  },
};

/**
 * The commissioner is rendered as the owner of the league, with the same word for league, "giải",
 * as in the notifications and invitations.
 */
export const leagueScreen = {
  onboarding: {
    commish: 'Bạn là chủ giải',
    commishDuty: 'Đây là cách khởi động giải của bạn',
    fillLeague: 'Lấp đầy mọi chỗ trong giải',
    liveDraft: 'Tổ chức draft trực tiếp',
    pickPlayers: 'Lập đội của bạn, từng cầu thủ một',
    seasonBegins: 'Mùa giải bắt đầu',
    gameOn: 'Vào trận thôi!',
  },
};

export const leagueInviteFriendsButton = {
  title: 'Mời bạn bè',
};

/**
 * The sender speaks as "mình" in the descriptions, a familiar word for oneself, whereas the
 * interface texts address the user as "bạn". Descriptions add "của mình" to show whose league it
 * is, while the headers leave the owner out, so the two texts of a pair are not interchangeable.
 */
export const inviteFriends = {
  list: {
    contacts: 'Danh bạ',
    friends: 'Bạn bè',
    recommended: 'Gợi ý',
    search: 'Tìm theo tên người dùng',
    users: 'Người dùng',
    friendInvite: {
      header: 'Tham gia Tavolen cùng mình',
      description: 'Này, kết bạn với mình trên Tavolen nhé',
    },
    mockDraft: {
      header: 'Lời mời draft thử trên Tavolen',
      description: 'Này, vào draft thử với mình trên Tavolen nhé',
    },
    leagueInvite: {
      cbb: {
        header: 'Lời mời vào nhóm dự đoán trên Tavolen',
        description: 'Này, vào nhóm dự đoán của mình trên Tavolen nhé',
      },
      nfl: {
        header: 'Lời mời vào giải fantasy bóng bầu dục trên Tavolen',
        description: 'Này, vào giải fantasy bóng bầu dục của mình trên Tavolen nhé',
      },
      nba: {
        header: 'Lời mời vào giải fantasy bóng rổ trên Tavolen',
        description: 'Này, vào giải fantasy bóng rổ của mình trên Tavolen nhé',
      },
      lcs: {
        header: 'Lời mời vào giải fantasy LCS trên Tavolen',
        description: 'Này, vào giải fantasy LCS của mình trên Tavolen nhé',
      },
      lec: {
        header: 'Lời mời vào giải fantasy LEC trên Tavolen',
        description: 'Này, vào giải fantasy LEC của mình trên Tavolen nhé',
      },
      lck: {
        header: 'Lời mời vào giải fantasy LCK trên Tavolen',
        description: 'Này, vào giải fantasy LCK của mình trên Tavolen nhé',
      },
      vcs: {
        header: 'Lời mời vào giải fantasy VCS trên Tavolen',
        description: 'Này, vào giải fantasy VCS của mình trên Tavolen nhé',
      },
      cblol: {
        header: 'Lời mời vào giải fantasy CBLOL trên Tavolen',
        description: 'Này, vào giải fantasy CBLOL của mình trên Tavolen nhé',
      },
    },
  },
};
