/**
 * Korean chat wording, keyed like its English counterpart, with brace tokens left untranslated for
 * substitution.
 */
export const chatCommand = {
  createPoll: '투표 만들기',
  gif: 'GIF',
  shareDraftboard: '드래프트 보드 공유',
  shareRoster: '로스터 공유',
};

export const chatList = {
  header: '리그 채팅에 오신 것을 환영합니다',
  description: '메시지, 트레이드, 웨이버 결과가 모두 여기에 표시됩니다.',
  cbbHeader: '브래킷 그룹 채팅에 오신 것을 환영합니다',
  cbbDescription: '서로의 예측을 비교하며 토너먼트를 함께 즐기세요.',
  empty: {
    header: '아직 메시지가 없습니다',
    description: '아직은 조용하네요.',
    cta: '첫 메시지를 남겨 보세요',
  },
};

export const dmNav = {
  introMessage: '인사를 건네 보세요!',
};

export const commentEmbedDraftOrder = {
  header: '{numTeams}팀 드래프트 순서',
};

/**
 * The honorific 님 between {user} and the particle 이 keeps the particle correct whatever sound the
 * name ends in.
 */
export const commentEmbedInvite = {
  channel: {
    title: '채널 초대',
    action: '채널 참여',
  },
  draft: {
    title: '드래프트 초대',
    action: '드래프트 참여',
    header: '{user} 님이 {numTeams}팀 드래프트에 초대했습니다',
  },
  league: {
    title: '리그 초대',
    action: '리그 참여',
    confirmed: '리그로 이동',
  },
};

/**
 * 건 is a counter attached to the number, so 5 gives "입찰 5건".
 */
export const commentEmbedLeagueTransaction = {
  bids: '입찰 {bids}건',
  waivers: '웨이버 처리 중입니다',
};
