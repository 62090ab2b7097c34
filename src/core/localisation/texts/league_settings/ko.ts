/**
 * Supplies the Korean wording under the same four exports and key paths as the English and Spanish
 * files. Word order differs, so placeholders move: {sportName} opens its sentence, and NBA gives
 * "NBA 경력 1년까지." for oneYear. The particles set directly after inserted values, such as 에 and 까지
 * behind {timezone}, keep one form whatever sound comes before them. Particles like 은/는 or 이/가
 * change with that sound, so putting one behind a placeholder would make the sentence depend on
 * the value. The 50 in tooLong is plain text, so a different limit means editing this string in
 * each language.
 */
export const leagueSettings = {
  header: '리그 설정',
  readOnly: '커미셔너만 변경할 수 있습니다',
  leagueName: { title: '리그 이름' },
  validate: {
    leagueName: {
      none: '리그 이름을 입력하세요',
      tooLong: '이름이 50자를 넘습니다',
    },
  },
  leagueType: {
    title: '리그 유형',
    redraft: {
      title: '리드래프트',
      description: '매년 모든 팀이 새로 시작하며 선수를 유지하지 않습니다.',
    },
    keeper: {
      title: '키퍼',
      description: '각 팀이 다음 시즌까지 몇 명을 유지합니다. 인원은 직접 정하세요.',
    },
    dynasty: {
      title: '다이너스티',
      description: '팀이 선수를 계속 보유하고 매년 신인을 드래프트합니다.',
    },
  },
  pickBan: {
    header: '픽과 밴',
    description: '매 경기 전에 두 팀이 챔피언을 픽하고 밴합니다.',
  },
  waiverTypes: {
    title: '웨이버 방식',
    tooltip: '여러 팀이 원하는 선수를 누가 데려가는지 정합니다.',
    rolling: { title: '순환', description: '선수를 얻은 팀은 맨 뒤로 갑니다.' },
    reverseStandings: {
      title: '순위 역순',
      description: '매주 순위가 가장 낮은 팀이 먼저입니다.',
    },
    faabBidding: {
      title: 'FAAB 입찰',
      description: '최고 입찰이 선수를 얻습니다. 예산은 시즌 내내 써야 합니다.',
    },
    budget: '예산',
    bidMin: '최소 입찰',
  },
  waiverDayOfWeek: {
    title: '주간 웨이버 요일',
    tooltip: '경기가 시작된 선수는 이 요일까지 영입할 수 없습니다.',
  },
  waiverClearDay: {
    title: '웨이버 기간',
    tooltip: '방출된 선수가 웨이버에 머무는 기간입니다.',
  },
  tradeReviewDays: {
    title: '트레이드 검토 기간',
    tooltip: '수락된 트레이드가 적용되기 전에 리그가 검토하는 기간입니다.',
  },
  tradeDeadline: { title: '트레이드 마감' },
  maxKeepers: '최대 키퍼 수',
  keeperDeadline: {
    title: '키퍼 마감',
    tooltip: '드래프트 얼마 전까지 키퍼를 정해야 하는지입니다.',
  },
  maxTradeableRounds: {
    title: '트레이드 가능한 라운드',
    tooltip: '앞으로의 드래프트마다 트레이드할 수 있는 라운드 수입니다.',
  },
  taxi: {
    title: '택시 스쿼드 자리',
    tooltip: '로스터 밖에 두는 어린 선수의 자리입니다. 선발로 뛸 수 없습니다.',
  },
  taxiDuration: {
    title: '택시 스쿼드 기간',
    none: { title: '제한 없음', description: '팀이 원하는 만큼 머물 수 있습니다.' },
    oneYear: { title: '1년', description: '{sportName} 경력 1년까지.' },
    twoYears: { title: '2년', description: '{sportName} 경력 2년까지.' },
    threeYears: { title: '3년', description: '{sportName} 경력 3년까지.' },
    fourYears: { title: '4년', description: '{sportName} 경력 4년까지.' },
  },
  taxiDeadline: {
    title: '택시 스쿼드 마감',
    none: { title: '마감 없음', description: '시즌 내내 넣을 수 있습니다.' },
    weekOne: { title: '1주차', description: '1주차 이후에는 넣을 수 없습니다.' },
    weekTwo: { title: '2주차', description: '2주차 이후에는 넣을 수 없습니다.' },
    weekThree: { title: '3주차', description: '3주차 이후에는 넣을 수 없습니다.' },
    weekFour: { title: '4주차', description: '4주차 이후에는 넣을 수 없습니다.' },
  },
  leagueAverageMatch: {
    title: '리그 중앙값 경기',
    tooltip: '매주 모든 팀이 리그 중앙값 점수와도 겨룹니다.',
  },
  offseasonAdds: {
    title: '비시즌 영입',
    tooltip: '시즌이 끝난 뒤 다음 드래프트까지 선수를 영입할 수 있습니다.',
  },
  disableAdds: { title: '영입 금지', tooltip: '아무도 선수를 영입할 수 없습니다.' },
  capacityOverride: {
    title: '로스터 초과 허용',
    tooltip: '자리보다 많은 선수를 보유할 수 있습니다.',
  },
  playoffsStartWeek: {
    title: '플레이오프 시작 주',
    tooltip: '플레이오프의 첫 주입니다. 정규 시즌은 그 전 주에 끝납니다.',
    disabled: '플레이오프 없음',
  },
  playoffTeams: { title: '플레이오프 팀', tooltip: '플레이오프에 오르는 팀 수입니다.' },
  playoffType: {
    title: '하위 대진',
    tooltip: '플레이오프에 오르지 못한 팀이 겨루는 방식입니다.',
    toiletBowl: {
      name: '토일렛 볼',
      description: '진 팀이 올라가며 꼴찌를 가립니다.',
    },
    consolationBracket: {
      name: '순위 결정전',
      description: '이긴 팀이 올라가며 나머지 중 가장 높은 순위를 다툽니다.',
    },
  },
  continuousWaivers: {
    descriptions: {
      freeAgents: '하루 종일 누구나 영입할 수 있습니다.',
      waivers: '웨이버 시간에 신청이 처리됩니다.',
      locked: '아무도 영입할 수 없습니다.',
      waiverFa: '신청이 처리된 뒤 누구나 영입할 수 있습니다.',
    },
    warning: '주간 웨이버({time})보다 먼저입니다',
  },
  continuousWaiversDays: {
    title: '일일 웨이버 일정',
    tooltip: '요일마다 무엇이 가능한지입니다.',
    header: '요일마다 가능한 것을 고르세요',
    modalHeader: '웨이버',
    FA: { title: '{day}: 종일 자유 계약' },
    waiver: { title: '{day}: {time} {timezone}에 웨이버 처리' },
    locked: { title: '{day}: 잠김' },
    waiverfa: { title: '{day}: {time} {timezone}까지 웨이버, 이후 자유 계약' },
  },
};

/**
 * In alsoFor the {players} placeholder comes after a colon, so each reserve fragment can be a bare
 * noun phrase with no particle: with out it reads "추가 대상: 결장 선수". Adding an ending to a fragment
 * would break that pattern. Korean script has no capitals, so vetoes, gameMode.title and copyId
 * look like ordinary text here although English writes them in upper case; any emphasis would have
 * to come from styling. The two mode names are spelt in Hangul, and title and details repeat the
 * same spelling, so they should change together.
 */
export const leagueRules = {
  pickTrading: {
    title: '드래프트 픽 트레이드',
    description: '앞으로의 드래프트 픽을 트레이드할 수 있습니다',
  },
  disableTrades: {
    title: '트레이드 금지',
    description: '팀끼리 제안을 보낼 수 없습니다',
  },
  benchLock: {
    title: '벤치 잠금',
    description: '벤치 선수는 경기를 치른 뒤 방출할 수 없습니다',
  },
  bestBall: {
    title: '베스트볼',
    description: '매주 가장 좋은 라인업이 자동으로 반영됩니다',
  },
  directInvite: {
    title: '이름으로만 초대',
    description: '친구를 한 명씩 초대하며 링크는 없습니다',
  },
  vetoes: '트레이드 거부권 허용',
  vetoVotes: '거부에 필요한 표',
  secretVotes: '익명 투표',
  taxiVeterans: {
    title: '베테랑도 가능',
    description: '끄면 신인만 들어올 수 있습니다',
  },
  reserve: {
    title: '부상자 명단 자리',
    alsoFor: '추가 대상: {players}',
    out: '결장 선수',
    suspended: '출전 정지 선수',
    doubtful: '출전 불투명 선수',
    inactive: '비활동 선수',
    unreported: '미합류 선수',
    covid: '코로나19 선수',
    dayToDay: '매일 상태를 보는 선수',
  },
  dailyWaivers: {
    title: '매일 웨이버',
    description: '요일마다 규칙이 다릅니다',
    hour: '웨이버 시각 ({zone})',
    noon: '정오',
  },
  afterGameStart: {
    title: '경기 시작 후 웨이버',
    description: '오늘 뛴 선수는 자정까지 기다립니다',
  },
  gameMode: {
    title: '게임 모드',
    lockIn: {
      title: '락인',
      description: '선수의 경기가 끝난 뒤 다음 경기가 시작되기 전에 점수를 확정하세요.',
      details: '락인 모드 안내',
      explanation:
        '선수의 경기가 끝날 때마다 다음 경기가 시작되기 전까지 그 주의 점수를 확정할 수 있습니다. 확정하지 않으면 그 주의 마지막 경기가 반영됩니다.',
    },
    gamePick: {
      title: '게임 픽',
      description:
        '경기가 시작되기 전에 선수마다 한 경기를 고르세요. 고른 경기가 시작되면 확정됩니다.',
      details: '게임 픽 안내',
      explanation:
        '선발 선수마다 그 주의 경기 하나를 고르며, 그 경기만 반영됩니다. 경기가 시작되면 바꿀 수 없습니다.',
    },
  },
  roundLength: {
    title: '라운드 길이',
    oneWeek: {
      title: '1주',
      description: '모든 라운드가 1주 만에 결정됩니다.',
    },
    twoWeekFinal: {
      title: '2주 결승',
      description: '결승은 2주를 합산하고 나머지 라운드는 1주입니다.',
    },
    twoWeeks: {
      title: '2주',
      description: '모든 라운드가 2주의 점수를 합산합니다.',
    },
  },
  seeds: {
    title: '시드 배정',
    fixed: {
      title: '고정 대진',
      description: '누구와 만날 수 있는지 처음부터 정해집니다.',
    },
    reseeded: {
      title: '재배정',
      description: '매 라운드 남은 팀 중 최상위와 최하위가 만납니다.',
    },
  },
  pool: {
    mostEntries: '사용자당 최대 브래킷 수',
    hideChampions: '경기가 시작될 때까지 모두의 우승팀 선택 숨기기',
    pointsPerPick: '픽당 점수',
  },
  copyId: '리그 ID 복사',
  copied: '복사했습니다!',
};

/**
 * Even with one text, the export keeps the object shape of the other languages, so the same path,
 * playoffSettings.header, works for each. Turning it into a bare string would break that path for
 * Korean alone.
 */
export const playoffSettings = {
  header: '플레이오프 설정',
};

/**
 * None of these texts contains a placeholder, so they can be shown as they are; one added here
 * would appear with its braces unless the caller fills it in. Descriptions are written as short
 * phrases or plain sentences, mostly without a closing full stop, while the confirm and alert
 * texts are full sentences with punctuation. In supplementalDraft the wording sits one level
 * deeper, under standard, so the path is general.supplementalDraft.standard.title. The alert under
 * schedule explains a limit, that editing works during the regular season, whereas the alert under
 * reset warns of a loss, so the same key name doesn't mean the same kind of message.
 */
export const mainSettings = {
  commish: {
    title: '내 팀, 규칙, 리그',
    cbbTitle: '브래킷 그룹 운영 도구',
    linear: {
      delete: {
        title: '리그 삭제',
        description: '모든 멤버에게서 이 리그를 삭제합니다',
        enterName: '확인을 위해 리그 이름을 입력하세요',
        confirm: '모든 팀, 메시지, 기록이 영구적으로 삭제됩니다.',
      },
      deleteCbb: {
        title: '그룹 삭제',
        description: '모든 멤버에게서 이 그룹을 삭제합니다',
        enterName: '확인을 위해 그룹 이름을 입력하세요',
        confirm: '모든 대진표와 메시지가 영구적으로 삭제됩니다.',
      },
      reset: {
        title: '리그 초기화',
        description: '모든 로스터를 비우고 드래프트 전으로 되돌립니다',
        alert: '모든 로스터와 결과가 삭제되며 되돌릴 수 없습니다.',
      },
    },
    options: {
      games: {
        title: '선택한 경기 수정',
        description: '이번 주 어느 팀이든 선택한 경기를 바꿉니다',
      },
      scores: {
        title: '매치업 점수 수정',
        description: '어느 주든 점수를 고치고 전적을 다시 계산합니다',
      },
      lineups: {
        title: '라인업 수정',
        description: '어느 팀이든 주간 라인업을 바꿉니다',
      },
      editWaiver: {
        title: '웨이버 편집',
        description: '웨이버 순서를 변경합니다',
        faabDescription: '웨이버 순서와 예산을 변경합니다',
        navigateTitle: '웨이버 순서',
        navigateFaabTitle: '웨이버 순서 및 예산',
      },
      roster: {
        title: '로스터 편집',
        description: '모든 팀의 선수를 영입하거나 방출합니다',
        tradingTitle: '로스터 및 지명권',
        tradingDescription: '모든 팀의 선수와 지명권을 옮깁니다',
      },
      schedule: {
        title: '일정 편집',
        description: '주차별 대진을 정합니다',
        alert: '일정은 정규 시즌 중에만 편집할 수 있습니다.',
      },
      seeding: {
        title: '플레이오프 시드',
        description: '팀의 시드를 변경합니다',
      },
      updateCommish: {
        title: '커미셔너',
        description: '리그 운영자를 지정합니다',
      },
    },
  },
  general: {
    groups: { team: '내 팀', rules: '규칙', league: '리그' },
    supplementalDraft: {
      standard: {
        title: '추가 드래프트',
        description: '이번 시즌에 드래프트를 한 번 더 진행합니다. 팀은 선수를 그대로 유지합니다',
      },
    },
    options: {
      keepers: {
        title: '키퍼',
        description: '다음 드래프트의 키퍼를 정합니다',
      },
      settings: {
        title: '리그 설정',
        description: '웨이버, 트레이드, 마감일',
      },
      scoring: {
        title: '득점',
        description: '플레이별 점수',
      },
      slots: {
        title: '로스터 슬롯',
        description: '선발, 벤치, 제한',
      },
      draft: {
        title: '드래프트',
        description: '시간, 순서, 라운드',
      },
      playoffs: {
        title: '플레이오프',
        description: '주차, 팀, 시드',
      },
      divisions: {
        title: '디비전',
        description: '팀별 소속 디비전',
      },
      members: {
        title: '멤버',
        description: '팀별 운영자',
      },
      history: {
        title: '역사',
        description: '챔피언과 지난 시즌',
      },
      corrections: {
        title: '기록 정정',
        description: '나중에 바뀐 점수',
      },
      gamePicks: {
        title: '경기 선택 방법',
        description: '농구 리그 간단 안내',
      },
      hide: {
        title: '리그 숨기기',
        cbbTitle: '브래킷 그룹 숨기기',
        confirm: '보관된 리그로 이동합니다. 멤버 자격은 유지됩니다.',
      },
      myTeam: {
        title: '내 팀',
        description: '팀 이름, 사진, 선수 별명',
      },
      coOwner: {
        title: '공동 구단주',
        description: '친구와 함께 팀을 운영하세요',
      },
      leave: {
        title: '리그 나가기',
        cbbTitle: '그룹 나가기',
        confirm: '정말 나가시겠어요? 다시 들어오려면 초대가 필요합니다.',
      },
    },
    cbboptions: {
      settings: { title: '풀 설정', description: '이름, 멤버당 브래킷 수, 점수' },
      members: { title: '멤버', description: '모든 브래킷과 소유자' },
      notifications: {
        title: '알림',
        description: '받을 알림을 선택하세요',
      },
    },
  },
};
