/**
 * Korean texts for league status and brackets. teamsJoined puts the total first: 8 of 10 gives
 * "10개 팀 중 8개 참가".
 */
export const leagueNav = {
  status: {
    pre_draft: '드래프트 전',
    drafting: '드래프트 중',
    complete: '종료',
  },
  teamsJoined: '{total}개 팀 중 {joined}개 참가',
  bracketCount: {
    one: '이 풀의 브래킷 1개',
    many: '이 풀의 브래킷 {count}개',
  },
  bestBracket: {
    one: '내 최고 브래킷: {place}위, 1점',
    many: '내 최고 브래킷: {place}위, {points}점',
  },
  sharedPlace: '공동 {place}',
  final: '종료',
  projected: '예상 {points}',
  unread: '읽지 않은 메시지',
};
