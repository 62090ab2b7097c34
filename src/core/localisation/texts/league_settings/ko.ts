export const leagueSettings = {
  header: '리그 설정',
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
    options: {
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
