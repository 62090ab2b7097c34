/**
 * Korean texts for viewing a league, which ko.ts keeps nested under leagueDetail.
 */
export const leagueDetail = {
  gone: '이 리그는 더 이상 없습니다',
  goneHint: '리그가 삭제되었거나 더 이상 회원이 아닙니다.',
  noMatchup: '이번 주에는 대결이 없습니다',
  previousWeek: '이전 주',
  nextWeek: '다음 주',
  draftAhead: '드래프트가 아직 시작되지 않았습니다',
  draftRunning: '드래프트가 진행 중입니다',
};
