export const navigation = {
  back: 'Quay lại',
  clearSearch: 'Xóa nội dung tìm kiếm',
  fantasy: 'Fantasy',
  logOut: 'Đăng xuất',
  logOutQuestion: 'Bạn muốn đăng xuất khỏi tài khoản?',
  noInternet: 'KHÔNG CÓ MẠNG',
  profile: 'Hồ sơ',
  search: 'Tìm kiếm',
};
