/**
 * Gives the login screen its Korean wording in polite speech, under the same keys as the English
 * object. `phoneHeader` asks specifically for a mobile number, where English says just "phone".
 */
export const loginScreen = {
  header: '계정에 로그인',
  emailHeader: '이메일 또는 사용자 이름',
  login: '로그인',
  password: '비밀번호',
  emailTitle: '이메일 또는 사용자 이름으로 로그인',
  emailPlaceholder: '이메일 또는 사용자 이름 입력',
  unknownAccount: '해당 이름의 계정이 없습니다. 확인하고 다시 시도해 주세요.',
  unknownNumber: '해당 번호의 계정이 없습니다. 번호를 확인하거나 계정을 만들어 주세요.',
  refused: '로그인하지 못했습니다. 다시 시도해 주세요.',
  offline: '오프라인 상태입니다. 연결을 확인하고 다시 시도해 주세요.',
  validate: {
    email: '이메일 또는 사용자 이름을 입력하세요',
    password: '비밀번호를 입력하세요',
  },
  phoneHeader: '휴대폰 번호',
  forgot: '비밀번호를 잊으셨나요?',
  signupButton: '계정 만들기',
};
