export const introScreen = {
  sessionEnded: 'Phiên đăng nhập đã kết thúc. Vui lòng đăng nhập lại.',
  slideOne: {
    header: 'Chào mừng đến với Tavolen',
  },
  slideTwo: {
    body: 'Tuyển quân, xếp đội hình và so tài với bạn bè mỗi tuần.',
  },
  slideFour: {
    body: 'Bàn chuyện trao đổi, chia sẻ pha bóng hay và khoe từng chiến thắng.',
  },
  loginButton: 'Đăng nhập',
  signupButton: 'Bắt đầu',
  lol: {
    createLeague: 'Tạo giải đấu',
    findLeague: 'Tìm giải đấu',
    howTo: {
      button: 'Cách chơi',
    },
    video: 'Xem video',
  },
};

export const createAccount = {
  header: 'Chọn tên người dùng',
  description: 'Bạn bè sẽ tìm bạn bằng tên này. Bạn có thể đổi sau.',
  username: 'Tên người dùng',
  alreadyTaken: 'Tên này đã có người dùng.',
  cantVerify: 'Không thể xác minh bạn không phải là robot. Vui lòng thử lại.',
  invalid: 'Không thể tạo tài khoản. Vui lòng thử lại.',
  validate: {
    alphanumeric: 'Chỉ dùng chữ cái không dấu và chữ số',
    badLength: 'Dùng từ 3 đến 20 ký tự',
    badUsername: 'Hãy nhập tên người dùng',
  },
};

export const validate = {
  mobileHeader: 'Hãy nhập số điện thoại',
  numbers: 'Chỉ dùng chữ số',
  badMobile: 'Không thể gửi mã đến số này',
  emailHeader: 'Hãy nhập email',
  badEmail: 'Địa chỉ email không hợp lệ',
  userExists: 'Email này đã có tài khoản',
};

export const verifyCodeScreen = {
  description: 'Nhập mã chúng tôi đã gửi đến {target}',
  field: 'Mã xác minh',
  invalid: 'Mã không đúng. Vui lòng thử lại.',
  missing: 'Bạn chưa nhận được mã?',
  resending: 'Đang gửi',
  resendWait: 'Bạn có thể yêu cầu mã mới sau {timeout} giây',
};

export const forgotScreen = {
  header: 'Đặt lại mật khẩu',
  description: 'Chúng tôi sẽ gửi mã để bạn chọn mật khẩu mới.',
  field: 'Email hoặc số điện thoại',
  button: 'Gửi mã',
  validate: 'Hãy nhập email hoặc số điện thoại',
};

export const newPasswordScreen = {
  header: 'Mật khẩu mới',
  validate: {
    password: 'Hãy nhập mật khẩu',
    cantVerify: 'Mã không đúng. Vui lòng thử lại.',
    errorMessage: 'Không thể đổi mật khẩu. Vui lòng thử lại.',
  },
};

export const pushNotification = {
  enableTitle: 'Đừng bỏ lỡ điều gì',
  enableDescription:
    'Nhận tin ngay khi có đề nghị trao đổi, chấn thương hay đến lượt draft của bạn.',
  enableAction: 'Bật thông báo',
};
