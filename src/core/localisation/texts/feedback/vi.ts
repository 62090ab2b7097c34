export const feedback = {
  loading: 'Đang tải',
  failedTitle: 'Không tải được',
  failedMessage: 'Hãy kiểm tra kết nối và thử lại.',
  tryAgain: 'Thử lại',
  showPassword: 'Hiện mật khẩu',
  hidePassword: 'Ẩn mật khẩu',
};
