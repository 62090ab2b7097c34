/**
 * Supplies the Korean wording for setting up a draft, for showing pick times and for mock drafts.
 * The strings are constants holding tokens such as {amount} and {zone}, which whatever displays
 * them must replace, so token names stay untranslated. noLimit is one phrase split over two
 * strings, '제한' then '없음', with the noun first. The tooLow text lets the budget equal the number
 * of rounds: with 15 rounds, 15 is enough and 14 is not. The 50 in nameTooLong is plain text, so
 * it has to be edited by hand if the length limit changes.
 */
export const draftSettings = {
  header: '드래프트 설정',
  budget: {
    title: '드래프트 예산',
    reset: '예산 초기화',
    everybody: '각 팀의 예산은 {amount}입니다.',
    tooLow: '예산은 드래프트 라운드 수 이상이어야 합니다.',
  },
  timePerNomination: '지명당 시간',
  noLimit: { title: '제한', description: '없음' },
  startTime: {
    title: '드래프트 시작 시각',
    none: '아직 정해지지 않았습니다',
    edit: '시각 변경',
    set: '시각 설정',
    notSaved: '드래프트 시각을 저장하지 못했습니다',
  },
  autopause: {
    title: '느린 드래프트 자동 일시정지',
    description: '정한 시간대에 느린 드래프트를 멈춥니다.',
    from: '시작',
    to: '끝',
    range: '{from} ~ {to}',
    pauses: '매일 이 시각에 드래프트가 멈춥니다 ({zone})',
    resumes: '매일 이 시각에 드래프트가 다시 시작됩니다 ({zone})',
  },
  slotsNote: '각 팀이 드래프트하는 자리입니다. 시즌 내내 쓰는 자리는 로스터 설정에 있습니다.',
  done: '완료!',
  supplementalAdded: '추가 드래프트가 생겼습니다! 드래프트 설정을 다시 열어 수정하세요.',
  draftName: {
    title: '드래프트 이름',
  },
  rounds: {
    title: '라운드 수',
  },
  timePerPick: '픽당 제한 시간',
  selectTeam: '팀 선택',
  availablePlayers: {
    title: '지명 가능 선수',
  },
  alphaSort: {
    title: '이름순 정렬',
    description: '선수를 순위 대신 이름순으로 표시합니다',
  },
  cpuAutopick: {
    title: '자동 지명',
    description: '시간이 초과되면 컴퓨터가 대신 지명합니다',
  },
  draftOrder: {
    title: '드래프트 순서',
    description: '순서를 직접 정하거나 무작위로 정하세요',
  },
  draftType: {
    title: '드래프트 방식',
    snake: {
      title: '스네이크',
      description: '라운드마다 순서가 뒤바뀝니다',
    },
    linear: {
      title: '고정 순서',
      description: '모든 라운드의 순서가 같습니다',
    },
    auction: {
      title: '경매',
      description: '샐러리 캡',
    },
  },
  thirdRoundReversal: {
    title: '3라운드 역순',
    description: '3라운드는 2라운드와 같은 순서로 진행한 뒤 다시 번갈아 진행합니다',
  },
  randomize: {
    title: '순서를 무작위로 정할까요?',
    button: '무작위로 정하기',
    confirm: '리그의 모든 멤버에게 새 순서가 공개됩니다.',
    complete: '드래프트 순서를 무작위로 정했습니다',
  },
  reset: {
    title: '드래프트 초기화',
    description: '모든 픽을 지우고 다시 시작합니다',
    confirm: '모든 픽이 삭제되며 되돌릴 수 없습니다.',
  },
  scoringType: {
    title: '점수 방식',
    dynasty: '다이너스티 {type}',
    standard: '스탠더드',
    ppr: 'PPR',
    halfPpr: '하프 PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: '이름은 50자까지 입력할 수 있습니다',
  },
};

/**
 * halfMinutes writes the 30 seconds itself, so {minutes} must be the whole minutes alone: 90
 * seconds is passed as 1 and reads '1분 30초'. perPick brings its own brackets.
 */
export const pickTimer = {
  seconds: '{seconds}초',
  minutes: '{minutes}분',
  halfMinutes: '{minutes}분 30초',
  minSec: '{minutes}분 {seconds}초',
  oneHour: '1시간',
  hours: '{hours}시간',
  perPick: '(픽당)',
};

/**
 * leagueDescription promises practice under the league's own settings, while description speaks of
 * strategy alone, so the two are not interchangeable.
 */
export const mockDraft = {
  header: '모의 드래프트',
  description: '드래프트 전략을 연습해 보세요',
  leagueDescription: '리그 설정 그대로 연습해 보세요',
  start: '모의 드래프트 시작',
};
