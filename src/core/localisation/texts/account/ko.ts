/**
 * Holds the Korean text for the account flow, from the welcome slides through sign-up, code entry
 * and password reset to notification and system settings. The objects contain only string literals
 * and nested groups of them, under the same keys as the Spanish, Portuguese and Vietnamese
 * versions. Only values are translated; keys and brace tokens keep their spelling, because lookup
 * and substitution depend on it.
 */
export const introScreen = {
  welcomeText: 'Tavolen에서 친구들과 다양한 스포츠를 즐겨 보세요!',
  fantasyTitle: '판타지 스포츠를 즐기세요',
  liveTitle: '실시간 중계와 기록',
  liveText: '모든 경기의 짜릿함을 실시간으로 느껴 보세요.',
  chatTitle: '친구들과 채팅하세요',
  picksTitle: '최대 100배 $$를 받으세요',
  picksText: 'VUZER를 플레이하고 콘테스트와 분석을 친구들과 나누세요!',
  feedTitle: '실시간 피드',
  feedText: '좋아하는 스포츠의 최신 소식과 알림을 받아 보세요!',
  sessionEnded: '세션이 종료되었습니다. 다시 로그인해 주세요.',
  slideOne: {
    header: 'Tavolen에 오신 것을 환영합니다',
  },
  slideTwo: {
    body: '팀을 드래프트하고 라인업을 짜서 매주 친구들과 겨뤄 보세요.',
  },
  slideFour: {
    body: '트레이드를 논의하고 명장면을 공유하며 승리를 마음껏 자랑하세요.',
  },
  loginButton: '로그인',
  signupButton: '시작하기',
  lol: {
    createLeague: '리그 만들기',
    findLeague: '리그 찾기',
    howTo: {
      button: '플레이 방법',
    },
    video: '영상 보기',
  },
};

/**
 * validate.alphanumeric asks for English letters and digits, so a name in Hangul falls outside the
 * stated rule even when its length lies within 3 to 20 characters.
 */
export const createAccount = {
  phoneTitle: '휴대폰 번호로 가입하기',
  emailTitle: '이메일로 가입하기',
  orEmail: '또는 이메일로 가입',
  orPhone: '또는 휴대폰 번호로 가입',
  enterPhone: '휴대폰 번호 입력',
  enterEmail: '이메일 입력',
  codeAgain: '코드 다시 입력',
  alreadyMade: '계정이 이미 만들어진 것 같습니다. 로그인해 주세요.',
  passwordTitle: '비밀번호 만들기',
  avatarTitle: '아바타 선택',
  orAvatar: '또는 아바타 선택',
  codeText: '본인 확인을 위해 코드를 보내 드립니다.',
  email: '이메일',
  header: '사용자 이름을 정하세요',
  description: '친구들이 이 이름으로 회원님을 찾습니다. 나중에 바꿀 수 있어요.',
  username: '사용자 이름',
  alreadyTaken: '이미 사용 중인 이름입니다.',
  cantVerify: '로봇이 아님을 확인하지 못했습니다. 다시 시도해 주세요.',
  invalid: '계정을 만들지 못했습니다. 다시 시도해 주세요.',
  validate: {
    alphanumeric: '영문과 숫자만 사용할 수 있습니다',
    badLength: '3~20자로 입력해 주세요',
    badUsername: '사용자 이름을 입력해 주세요',
  },
};

export const validate = {
  mobileHeader: '휴대폰 번호를 입력해 주세요',
  numbers: '숫자만 입력해 주세요',
  badMobile: '이 번호로 인증 코드를 보내지 못했습니다',
  emailHeader: '이메일을 입력해 주세요',
  badEmail: '올바른 이메일 주소가 아닙니다',
  userExists: '이미 가입된 이메일입니다',
};

/**
 * The particle after {target} is written as (으)로 because its form depends on the final sound of
 * the inserted value, which is unknown here. {timeout} sits directly against 초, the word for
 * seconds, so 30 reads "30초 후에".
 */
export const verifyCodeScreen = {
  title: '본인 확인',
  verify: '확인',
  resend: '코드 다시 보내기',
  description: '{target}(으)로 보낸 인증 코드를 입력하세요',
  field: '인증 코드',
  invalid: '코드가 올바르지 않습니다. 다시 시도해 주세요.',
  missing: '코드를 받지 못하셨나요?',
  resending: '보내는 중',
  resendWait: '{timeout}초 후에 다시 요청할 수 있습니다',
};

export const forgotScreen = {
  header: '비밀번호 재설정',
  description: '새 비밀번호를 설정할 수 있도록 인증 코드를 보내 드립니다.',
  field: '이메일 또는 휴대폰 번호',
  placeholder: '이메일 또는 휴대폰 번호 입력',
  button: '코드 보내기',
  validate: '이메일 또는 휴대폰 번호를 입력해 주세요',
};

/**
 * The heading minUniqueCharacters asks for two of the three bulleted kinds, so a password with
 * letters and digits but no special character satisfies it. met and notMet are status words for a
 * rule, not rules themselves.
 */
export const newPasswordScreen = {
  text: '아래 조건을 모두 충족하는 안전한 비밀번호를 만드세요.',
  placeholder: '비밀번호 입력',
  rules: {
    noEmail: '이메일을 포함하지 않음',
    minLength: '8자 이상',
    minUniqueCharacters: '다음 중 2가지 포함:',
    letter: '• 문자 1개 (대소문자 구분)',
    number: '• 숫자 1개',
    special: '• 특수 문자 1개 (! @ # $ % ^ & *)',
    met: '충족',
    notMet: '미충족',
  },
  title: '새 비밀번호 만들기',
  done: '비밀번호가 설정되었습니다!',
  backToLogin: '로그인으로 돌아가기',
  header: '새 비밀번호',
  validate: {
    password: '비밀번호를 입력해 주세요',
    cantVerify: '코드가 올바르지 않습니다. 다시 시도해 주세요.',
    errorMessage: '비밀번호를 변경하지 못했습니다. 다시 시도해 주세요.',
  },
};

export const pushNotification = {
  enableTitle: '중요한 소식을 놓치지 마세요',
  enableDescription: '트레이드 제안, 부상 소식, 드래프트 차례를 바로 알려 드립니다.',
  enableAction: '알림 켜기',
};

/**
 * fontSizeText explains the choice, while fontSizeSaved is the message after a change and asks for
 * an app restart. languageText names English as the result of switching the option off.
 */
export const systemSettings = {
  title: '시스템 설정',
  language: '시스템 언어 사용',
  languageText: '켜면 기기의 지역에 맞는 언어를 사용하고, 끄면 영어를 사용합니다.',
  fontSize: '시스템 글자 크기 사용',
  fontSizeText: '앱의 글자 크기가 기기 설정을 따를지 정합니다.',
  fontSizeSaved: '글자 크기가 바뀌었습니다. 앱을 다시 시작해 주세요.',
  draftStats: '데일리 드래프트 기록 보기',
  draftStatsText: '켜면 판타지 리그에 데일리 드래프트 기록이 더 표시됩니다.',
  pictures: '저장된 이미지 삭제',
  picturesText: '기기에 저장된 이전 마스코트 이미지를 지우고 최신 파일을 내려받습니다.',
  picturesDone: '저장된 이미지를 지웠습니다.',
  data: '저장된 데이터 새로 고침',
  dataText: '앱에 저장된 데이터를 버리고 새 데이터를 받습니다.',
  dataDone: '저장된 데이터를 새로 고칩니다.',
};
