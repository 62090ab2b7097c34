/**
 * Supplies the Korean texts for choosing a game, setting up a league and inviting friends to it,
 * with the export names and nesting of the English module. `begins` ends in a colon, so it reads
 * as a label in front of a value, and `season` has no parentheses.
 */
export const chooseGame = {
  nfl: {
    name: '미식축구',
  },
  nba: {
    name: '농구',
  },
  cbb: {
    name: 'Bracket Rally',
  },
  overUnder: {
    description: '선수 기록이 기준보다 높을지 낮을지 맞혀 보세요',
  },
  gameItem: {
    begins: '시작:',
    play: '플레이',
    season: '시즌',
  },
};

export const createLeague = {
  lol: {
    nameReminder: '나중에 설정에서 바꿀 수 있습니다.',
  },
};

/**
 * `cbb` texts speak of a bracket group where the others speak of a league, and of filling in a
 * bracket where the others set a draft time.
 */
export const notification = {
  leagueCreated: {
    header: '리그가 만들어졌습니다',
    description: '친구를 초대하고 드래프트 시간을 정하세요.',
    cbbHeader: '브래킷 그룹이 만들어졌습니다',
    cbbDescription: '친구를 초대하고 대진표를 채워 보세요.',
  },
};

/**
 * The commissioner's title is written as a loanword in Hangul, and so is the live draft.
 */
export const leagueScreen = {
  onboarding: {
    commish: '이제 커미셔너입니다',
    commishDuty: '리그는 이렇게 시작하세요',
    fillLeague: '리그의 빈자리를 모두 채우세요',
    liveDraft: '라이브 드래프트 진행',
    pickPlayers: '선수를 한 명씩 모아 팀을 만드세요',
    seasonBegins: '시즌 개막',
    gameOn: '이제 승부입니다!',
  },
};

export const leagueInviteFriendsButton = {
  title: '친구 초대',
};

/**
 * The league and mock draft descriptions use casual speech, as from friend to friend, while the
 * labels and headers stay neutral or polite. Korean puts the app's name first with the particle
 * for "in" attached directly to it, so replacing the name means checking that particle too.
 */
export const inviteFriends = {
  list: {
    contacts: '연락처',
    friends: '친구',
    recommended: '추천',
    search: '사용자 이름으로 검색',
    users: '사용자',
    friendInvite: {
      header: 'Tavolen에서 함께해요',
      description: 'Tavolen에서 친구로 추가해 줘!',
    },
    mockDraft: {
      header: 'Tavolen 모의 드래프트 초대',
      description: 'Tavolen에서 모의 드래프트 같이 하자!',
    },
    leagueInvite: {
      cbb: {
        header: 'Tavolen 브래킷 그룹 초대',
        description: 'Tavolen에서 내 브래킷 그룹에 들어와!',
      },
      nfl: {
        header: 'Tavolen 판타지 미식축구 리그 초대',
        description: 'Tavolen에서 내 판타지 미식축구 리그에 들어와!',
      },
      nba: {
        header: 'Tavolen 판타지 농구 리그 초대',
        description: 'Tavolen에서 내 판타지 농구 리그에 들어와!',
      },
      lcs: {
        header: 'Tavolen 판타지 LCS 리그 초대',
        description: 'Tavolen에서 내 판타지 LCS 리그에 들어와!',
      },
      lec: {
        header: 'Tavolen 판타지 LEC 리그 초대',
        description: 'Tavolen에서 내 판타지 LEC 리그에 들어와!',
      },
      lck: {
        header: 'Tavolen 판타지 LCK 리그 초대',
        description: 'Tavolen에서 내 판타지 LCK 리그에 들어와!',
      },
      vcs: {
        header: 'Tavolen 판타지 VCS 리그 초대',
        description: 'Tavolen에서 내 판타지 VCS 리그에 들어와!',
      },
      cblol: {
        header: 'Tavolen 판타지 CBLOL 리그 초대',
        description: 'Tavolen에서 내 판타지 CBLOL 리그에 들어와!',
      },
    },
  },
};
