/**
 * Holds the Korean texts for a league's home cards, schedule, team list and weekly report. ko.ts
 * spreads this module, so each export name here is a top-level key of the Korean table and
 * renaming one renames that key.
 */
export const leagueCountdownCard = {
  cbb: {
    button: '대진표 보기',
    description: '경기가 시작되기 전에 친구들을 초대하세요.',
  },
  lol: {
    title: '곧 시즌이 시작됩니다',
    button: '드래프트 시간 설정',
    summerSplit: '서머 스플릿',
    winterSplit: '윈터 스플릿',
  },
};

export const leagueDraftCard = {
  button: {
    practice: '드래프트 연습',
  },
};

/**
 * The number comes first and takes its counter directly: week 3 gives "3주차 매치업", with no space
 * after the placeholder.
 */
export const leagueSchedule = {
  header: '일정',
  title: '{week}주차 매치업',
  week: '{week}주차',
  currentWeek: '{week}주차 (이번 주)',
};

export const leagueScoringCard = {
  header: '점수 규칙',
  description: '강조된 값은 기본 점수 규칙과 다릅니다.',
};

/**
 * Korean puts the verb last, so "모집 글" reads naturally before "보기", the reverse of the English
 * order.
 */
export const leagueTeamCard = {
  filled: '참가',
  friendsToJoin: '친구와 함께하기',
  fromPublic: '커뮤니티에서',
  invite: '초대',
  recruit: '모집',
  recruitingPost: '모집 글',
  setDraftTimeForRecruit: '모집하기 전에 드래프트 시간을 정해 주세요',
  view: '보기',
};

export const leagueTeamItem = {
  header: '{team} 팀',
  draftPosition: '드래프트 {position}순위',
  noPosition: '드래프트 순번 미정',
};

/**
 * The team pattern repeats leagueTeamItem.header, but as a separate string, so a change of wording
 * has to be made in both.
 */
export const postDraft = {
  lol: {
    leagueDetail: {
      header: '리그',
      standings: '순위',
      team: '{team} 팀',
      activity: {
        header: '활동',
        subheader: '모두 보기',
      },
    },
    starters: {
      header: '선발',
    },
  },
};

export const weeklyReport = {
  header: '주간 리포트',
  bestOfWeek: {
    header: '이번 주의 베스트',
  },
  bestAndWorst: {
    bestHeader: '최고 득점',
    worstHeader: '최저 득점',
  },
  leagueAwards: {
    header: '리그 어워드',
    biggestWinner: '최다 점수 차 승리',
    narrowestWinner: '최소 점수 차 승리',
    highestPointsInLoss: '최다 득점 패배',
    lowestPointsInWin: '최소 득점 승리',
  },
  leagueMatchups: {
    header: '매치업',
  },
  popularPicksAndBans: {
    popularPicks: {
      header: '인기 픽',
    },
    popularBans: {
      header: '인기 밴',
    },
  },
};
