/**
 * Interface texts in Vietnamese for loading, failure and password display. answerLost says it is
 * unknown whether a change was saved; answerLostReloaded says stored data was loaded again, yet
 * the change may still go through.
 */
export const feedback = {
  loading: 'Đang tải',
  failedTitle: 'Không tải được',
  failedMessage: 'Hãy kiểm tra kết nối và thử lại.',
  tryAgain: 'Thử lại',
  unexplained: 'Rất tiếc, đã xảy ra lỗi.',
  answerLost: 'Máy chủ không phản hồi nên chưa thể biết thay đổi đã được lưu hay chưa.',
  answerLostReloaded:
    'Máy chủ không phản hồi nên chúng tôi đã tải lại những gì đã được lưu. Nếu chưa thấy thay đổi của bạn, nó vẫn có thể được thực hiện.',
  longWait: 'Việc này lâu hơn bình thường. Nó vẫn tiếp tục ngay cả khi bạn rời trang này.',
  otherTab: 'Một thẻ khác đang ở cùng bước này. Hãy hoàn tất ở đó trước.',
  showPassword: 'Hiện mật khẩu',
  hidePassword: 'Ẩn mật khẩu',
};
