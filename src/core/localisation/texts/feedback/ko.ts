export const feedback = {
  loading: '불러오는 중',
  failedTitle: '불러오지 못했습니다',
  failedMessage: '연결을 확인하고 다시 시도해 주세요.',
  tryAgain: '다시 시도',
  showPassword: '비밀번호 표시',
  hidePassword: '비밀번호 숨기기',
};
