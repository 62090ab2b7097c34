/**
 * Holds the Vietnamese navigation labels; `picks` has the same value as in the other languages, so
 * it stays untranslated.
 */
export const navigation = {
  back: 'Quay lại',
  clearSearch: 'Xóa nội dung tìm kiếm',
  fantasy: 'Fantasy',
  feed: 'Bảng tin',
  logOut: 'Đăng xuất',
  logOutQuestion: 'Bạn muốn đăng xuất khỏi tài khoản?',
  minis: 'Minis',
  noInternet: 'KHÔNG CÓ MẠNG',
  picks: 'VUZER',
  profile: 'Hồ sơ',
  scores: 'Tỷ số',
  search: 'Tìm kiếm',
};
