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
};

export const playoffSettings = {
  header: '플레이오프 설정',
};

export const mainSettings = {
  commish: {
    title: '리그 운영 도구',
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
      notifications: {
        title: '알림',
        description: '받을 알림을 선택하세요',
      },
    },
  },
};
