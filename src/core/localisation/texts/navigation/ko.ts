export const navigation = {
  back: '뒤로',
  clearSearch: '검색어 지우기',
  fantasy: '판타지',
  logOut: '로그아웃',
  logOutQuestion: '로그아웃하시겠습니까?',
  noInternet: '인터넷 연결 없음',
  profile: '프로필',
  search: '검색',
};
