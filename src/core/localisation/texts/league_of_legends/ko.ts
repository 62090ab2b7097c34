/**
 * Supplies the Korean League of Legends texts, from scoring settings and introductory slides to
 * player cards, champion choice and score details. ko.ts spreads the module, so league, onboarding
 * and the other exports become top-level keys. "CS" stays in Latin letters, and minions adds the
 * 15-minute lead to it. A single game of a series is called "세트": scores of 20, 35 and 28 lose the
 * 20 under twoHighestGames.
 */
export const league = {
  lol: {
    scoring: {
      base: '기본',
      stats: '기록',
      individual: '개인',
      team: '팀',
      kills: '킬',
      deaths: '데스',
      assists: '어시스트',
      cs: 'CS',
      laneSoloKill: '라인 솔로 킬',
      firstBlood: '퍼스트 블러드',
      minions: '15분 CS 우위',
      soulDrake: '드래곤 영혼',
      firstDrake: '첫 드래곤',
      firstBaron: '첫 바론',
      firstTurret: '첫 포탑',
      elderDrake: '장로 드래곤',
      pickBonus: '픽 보너스',
      banPenalty: '밴 페널티',
      pickBanTitle: '픽과 밴',
      pickBonusForm: '픽한 챔피언의 점수 배율',
      banPenaltyForm: '밴된 챔피언의 점수 배율',
      autoPickBan: {
        title: '자동 픽/밴',
        description: '직접 정하지 않은 팀의 챔피언을 자동으로 선택합니다.',
      },
      bestOfThree: {
        title: '3전 2선승제 점수',
        standard: {
          title: '기본',
          description: '모든 세트를 반영합니다',
        },
        twoHighestGames: {
          title: '상위 2세트',
          description: '선수별 최고 점수 2세트만 반영합니다',
        },
      },
    },
  },
};

/**
 * The ban text says outright that the opponent's score falls, since the sentence would otherwise
 * leave open whose points change.
 */
export const onboarding = {
  lol: {
    slides: {
      team: {
        title: '다섯 선수, 다섯 역할',
        body: '역할마다 한 선수가 뛰며, 한 주의 모든 경기가 점수에 반영됩니다.',
      },
      pick: {
        title: '챔피언 선택',
        body: '내 선수가 플레이할 챔피언을 고르세요. 맞히면 점수가 올라갑니다.',
      },
      ban: {
        title: '챔피언 금지',
        body: '상대 선수가 플레이할 챔피언을 예측하세요. 맞히면 상대 점수가 줄어듭니다.',
      },
      live: {
        title: '실시간으로 보기',
        body: '경기가 진행되는 동안 점수가 올라갑니다. 더 잘한 팀이 한 주를 이깁니다.',
      },
    },
  },
};

/**
 * The season leads the header, so {season} stands first in both strings that use it.
 */
export const lolPlayerSummary = {
  analysis: {
    header: '분석',
  },
  avgStats: {
    header: '{season} 평균 기록',
  },
  bestWorst: {
    header: '{season} 최고 및 최저',
  },
  depthChart: {
    header: '뎁스 차트',
  },
  highlights: {
    header: '하이라이트',
  },
  lastPlayed: {
    header: '최근 경기',
    noData: '아직 출전 기록이 없습니다',
  },
  mostPlayed: {
    header: '모스트 챔피언',
  },
  news: {
    header: '최신 뉴스',
  },
};

/**
 * "기록" is the label for statsTab and also for scoring.stats, while gameLogTab adds "경기" to tell
 * the two tabs apart.
 */
export const playerCard = {
  summaryTab: {
    header: '요약',
  },
  gameLogTab: {
    header: '경기 기록',
  },
  careerTab: {
    header: '커리어',
  },
  statsTab: {
    header: '기록',
  },
  newsTab: {
    header: '뉴스',
  },
  historyTab: {
    header: '이력',
  },
  depthTab: {
    header: '팀',
  },
  champsTab: {
    header: '챔피언',
  },
  heroTab: {
    champion: '챔피언',
    fpts: '점수',
    kda: 'KDA',
    rate: '승률',
  },
};

/**
 * The champion's name precedes the action, as in "Ahri 픽", so a button text cannot be built by
 * adding a name after a fixed verb.
 */
export const pickBanModal = {
  pick: {
    header: '챔피언을 픽하세요',
    confirm: '{heroName} 픽',
  },
  ban: {
    header: '챔피언을 밴하세요',
    confirm: '{heroName} 밴',
  },
  playerInfo: {
    header: '선수 정보',
  },
  search: {
    placeholder: '챔피언 검색',
    none: '그렇게 시작하는 챔피언이 없습니다',
    results: '검색 결과',
    suggestions: '추천',
  },
};

/**
 * The unit "점" is attached to the number without a space: "킬" and 12 give "킬: 12점".
 */
export const scoreBreakdown = {
  header: '{week}주차 점수 내역',
  noMatches: '아직 출전 기록이 없습니다',
  playerPoints: '선수 점수',
  teamPoints: '팀 점수',
  totalPoints: '총점',
  points: '{description}: {value}점',
};

/**
 * The title asks the question, and description repeats just the name of the thing asked for.
 */
export const summonerNameScreen = {
  title: '소환사 이름이 무엇인가요?',
  description: '소환사 이름',
  nameNotFound: '소환사를 찾을 수 없습니다',
};
