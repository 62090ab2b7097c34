/**
 * Holds the Korean texts for trades and waiver claims. `{player}` comes before `{count}` in every
 * `multi` text, and the honorific after `{player}` in offers and proposals attaches to whatever
 * name is filled in.
 */
export const leagueTransactions = {
  header: '트랜잭션',
  history: {
    header: '내역',
  },
  meta: {
    freeAgency: '자유 계약',
  },
  view: '눌러서 보기',
  trade: {
    single: '{player} 간 트레이드',
    multi: '{player} 간 {count}팀 트레이드',
  },
  tradeOffer: {
    single: '{player} 님의 트레이드 제안',
    multi: '{player} 님의 {count}팀 트레이드 제안',
  },
  proposal: {
    single: '{player} 님에게 트레이드를 제안했습니다',
    multi: '{player} 님에게 {count}팀 트레이드를 제안했습니다',
  },
  waiverClaims: {
    header: '웨이버 신청',
    edit: '순서 편집',
    none: '대기 중인 신청이 없습니다',
    failed: '신청 내역을 불러오지 못했습니다. 다시 시도',
  },
  waiverPriority: {
    header: '신청 우선순위',
    description: '신청은 위에서부터 처리됩니다. 가장 원하는 선수를 맨 위에 두세요.',
    faabDescription:
      '입찰가가 높은 신청부터 처리됩니다. 입찰가가 같은 신청끼리는 순서를 바꿀 수 있습니다.',
  },
};
