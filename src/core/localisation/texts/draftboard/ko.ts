/**
 * Defines the Korean wording of the live draft board and of the player queue. Several strings
 * attach a counter directly to the token, so the value must be a bare number: 3 for {turns} reads
 * '3턴 후 내 차례', and 2 for {totalRemaining} ends in '2명'. {overall} is likewise followed by '순위'
 * with no space. Other tokens take a particle, as in '{team}에', which keeps its form after any
 * name.
 */
export const draftboard = {
  box: {
    onTheClock: '지명 중',
  },
  header: {
    auctionTurnTracker: '{turns}턴 후 내 차례',
    confirmEnd: {
      header: '드래프트를 종료할까요?',
      description: '종료 후에는 더 이상 지명할 수 없습니다.',
    },
    confirmEndPhase: {
      header: '이번 단계를 종료할까요?',
      nominatingDescription: '선수 추천 시간이 바로 종료됩니다.',
      offeringDescription: '입찰이 바로 종료되고 최고가 입찰자가 선수를 데려갑니다.',
    },
    confirmStart: '{leagueName} 드래프트를 시작할까요?',
    confirmStartMessage: '예정 시각은 {startTimeText}입니다. 미리 시작할까요?',
    convertToLeague: '리그로 전환',
    copyUrl: '링크 복사',
    deleteDraft: '드래프트 삭제',
    duplicate: '드래프트 복제',
    duplicateComplete: '드래프트를 복제했습니다',
    endButton: '드래프트 종료',
    endPhaseButton: '단계 종료',
    leaveDraft: '드래프트 나가기',
    mute: '소리 끄기',
    unmute: '소리 켜기',
    notificationSettings: '알림 설정',
    pauseButton: '드래프트 일시 정지',
    resumeButton: '드래프트 재개',
    settings: '드래프트 설정',
    startButton: '드래프트 시작 ({type})',
    timesUp: '시간 종료',
  },
  main: {
    showPlayer: '선수 보기',
    removePick: '픽 취소',
    choosePlayer: '선수 선택',
    cpuPick: '컴퓨터가 픽',
    setNominator: '이 팀이 지명',
    setKeeper: '키퍼 배치',
    reassignPick: '픽 재지정',
    returnPick: '픽 되돌리기',
  },
  message: {
    draftStart: '드래프트가 시작되었습니다. 행운을 빕니다!',
    draftPause: '드래프트가 일시 정지되었습니다.',
    draftResume: '드래프트가 재개되었습니다.',
    draftEnd: '드래프트가 끝났습니다.',
  },
  playerList: {
    draft: '지명',
    drafted: '지명됨',
    limit: '한도',
    projPick: '내 예상 픽: {round}라운드, 전체 {overall}순위',
  },
  screen: {
    claimButton: '선택',
    invite: {
      header: '친구를 초대하세요',
      description: '함께하면 더 재미있어요',
    },
    keepers: {
      header: '배정할 키퍼: {totalRemaining}명',
    },
    setPlayer: '{number}번 픽의 선수를 고르세요',
    setPlayerAuction: '{team}에 배정할 선수를 고르세요',
    shareMockDone: {
      header: '모의 드래프트 완료',
      description: '친구들에게 결과를 보여 주세요',
    },
  },
  tabPlayer: {
    searchPlayer: '선수 검색',
    searchResult: '검색 결과',
    showDraftedPlayers: '지명된 선수 보기',
    sortBy: '정렬 기준',
  },
  tabQueue: {
    empty: {
      header: '대기열이 비어 있습니다',
      description: '원하는 선수를 담아 두면 내 차례에 바로 지명할 수 있어요.',
    },
  },
};

/**
 * The noun '선수' stands between {playerName} and the object particle. It ends in a vowel, so '를' is
 * right whatever the name ends in; attached to the name itself, the particle would have to vary
 * between '을' and '를'.
 */
export const queue = {
  add: '{playerName} 선수를 대기열에 추가했습니다',
  remove: '{playerName} 선수를 대기열에서 뺐습니다',
  update: '대기열을 업데이트했습니다',
  saveError: '대기열을 저장하지 못했습니다',
};
