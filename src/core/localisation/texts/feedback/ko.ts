/**
 * Supplies the Korean loading, failure and password-toggle texts, where longWait says the work
 * continues after leaving the page and so suits only work that really does.
 */
export const feedback = {
  loading: '불러오는 중',
  failedTitle: '불러오지 못했습니다',
  failedMessage: '연결을 확인하고 다시 시도해 주세요.',
  tryAgain: '다시 시도',
  unexplained: '죄송합니다. 문제가 발생했습니다.',
  answerLost: '서버가 응답하지 않아 저장되었는지 아직 알 수 없습니다.',
  answerLostReloaded:
    '서버가 응답하지 않아 서버에 저장된 내용을 다시 불러왔습니다. 변경 사항이 보이지 않으면 나중에 반영될 수도 있습니다.',
  longWait: '평소보다 오래 걸리고 있습니다. 이 페이지를 나가도 계속 진행됩니다.',
  otherTab: '다른 탭에서 같은 작업을 진행 중입니다. 먼저 그 탭에서 마쳐 주세요.',
  showPassword: '비밀번호 표시',
  hidePassword: '비밀번호 숨기기',
};
