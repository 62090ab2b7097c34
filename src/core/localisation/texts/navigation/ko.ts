/**
 * Holds the Korean navigation labels; even `fantasy` and `minis` are written in Hangul, unlike
 * `picks`.
 */
export const navigation = {
  back: '뒤로',
  clearSearch: '검색어 지우기',
  fantasy: '판타지',
  feed: '피드',
  logOut: '로그아웃',
  logOutQuestion: '로그아웃하시겠습니까?',
  minis: '미니',
  noInternet: '인터넷 연결 없음',
  picks: 'VUZER',
  profile: '프로필',
  scores: '스코어',
  search: '검색',
};
