/**
 * Carries the Vietnamese wording for the same account journey as the Spanish, Korean and
 * Portuguese texts: introduction, registration, code check, password reset, notifications and
 * system settings. Callers pick an exported object and walk down its keys to a string; nothing is
 * computed on the way. Vietnamese diacritics are typed directly in the literals, so the file has
 * to stay in a Unicode encoding. Brace tokens may move within a sentence to suit the grammar, but
 * their names must not be translated.
 */
export const introScreen = {
  welcomeText: 'Chơi cùng bạn bè và tận hưởng nhiều môn thể thao trên Tavolen!',
  fantasyTitle: 'Chơi fantasy thể thao',
  liveTitle: 'Trực tiếp và số liệu',
  liveText: 'Cảm nhận sự kịch tính của từng trận đấu trực tiếp như chưa từng có.',
  chatTitle: 'Trò chuyện với bạn bè',
  picksTitle: 'Thắng tới 100x $$',
  picksText: 'Chơi VUZER và chia sẻ cuộc thi cùng phân tích với bạn bè!',
  feedTitle: 'Bảng tin thời gian thực',
  feedText: 'Nhận tin tức và thông báo mới nhất về môn thể thao bạn yêu thích!',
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

/**
 * validate.alphanumeric is more explicit than a plain "letters and numbers": it asks for letters
 * without diacritics. As worded, "Dung2" fits and "Dũng2" does not. Keep that detail when
 * rewording, since accented letters are normal in Vietnamese names.
 */
export const createAccount = {
  phoneTitle: 'Đăng ký bằng số di động',
  emailTitle: 'Đăng ký bằng email',
  orEmail: 'Hoặc đăng ký bằng email',
  orPhone: 'Hoặc đăng ký bằng số di động',
  enterPhone: 'nhập số di động',
  enterEmail: 'nhập email',
  codeAgain: 'Nhập lại mã',
  alreadyMade: 'Có vẻ tài khoản của bạn đã được tạo. Hãy đăng nhập.',
  passwordTitle: 'Tạo mật khẩu',
  avatarTitle: 'Chọn ảnh đại diện',
  orAvatar: 'Hoặc chọn ảnh đại diện',
  codeText: 'Chúng tôi sẽ gửi mã để xác nhận đó là bạn.',
  email: 'Email',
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

/**
 * mobileHeader and emailHeader prompt for input, while the other entries report a problem with
 * what was entered. numbers limits the phone entry to digits, so as worded a plus sign or spaces
 * do not fit.
 */
export const validate = {
  mobileHeader: 'Hãy nhập số điện thoại',
  numbers: 'Chỉ dùng chữ số',
  badMobile: 'Không thể gửi mã đến số này',
  emailHeader: 'Hãy nhập email',
  badEmail: 'Địa chỉ email không hợp lệ',
  userExists: 'Email này đã có tài khoản',
};

/**
 * {timeout} comes before the word for seconds, which does not change with the count: 1 and 30 read
 * "1 giây" and "30 giây". resending is the label while a send is in progress, and resendWait
 * explains why another request has to wait.
 */
export const verifyCodeScreen = {
  title: 'Xác nhận đó là bạn',
  verify: 'XÁC NHẬN',
  resend: 'Gửi lại mã',
  description: 'Nhập mã chúng tôi đã gửi đến {target}',
  field: 'Mã xác minh',
  invalid: 'Mã không đúng. Vui lòng thử lại.',
  missing: 'Bạn chưa nhận được mã?',
  resending: 'Đang gửi',
  resendWait: 'Bạn có thể yêu cầu mã mới sau {timeout} giây',
};

/**
 * The prompt in validate accepts either an email or a phone number, in step with field and
 * placeholder. Dropping one of the two options means changing all three strings.
 */
export const forgotScreen = {
  header: 'Đặt lại mật khẩu',
  description: 'Chúng tôi sẽ gửi mã để bạn chọn mật khẩu mới.',
  field: 'Email hoặc số điện thoại',
  placeholder: 'nhập email hoặc số di động',
  button: 'Gửi mã',
  validate: 'Hãy nhập email hoặc số điện thoại',
};

/**
 * The number 2 in minUniqueCharacters counts kinds of character, not characters: "matkhau1" has a
 * letter and a digit and so qualifies, while "matkhaud" has letters alone. Both are 8 characters
 * long, the minimum that minLength states. These figures live only in the wording, so editing them
 * changes what the user reads, not what is checked.
 */
export const newPasswordScreen = {
  text: 'Tạo mật khẩu mạnh đáp ứng mọi điều kiện dưới đây.',
  placeholder: 'nhập mật khẩu',
  rules: {
    noEmail: 'không chứa email của bạn',
    minLength: 'có ít nhất 8 ký tự',
    minUniqueCharacters: 'có 2 trong các loại sau:',
    letter: '• 1 chữ cái (phân biệt hoa thường)',
    number: '• 1 chữ số',
    special: '• 1 ký tự đặc biệt (! @ # $ % ^ & *)',
    met: 'Đã đạt',
    notMet: 'Chưa đạt',
  },
  title: 'Tạo mật khẩu mới',
  done: 'Mật khẩu của bạn đã được đặt!',
  backToLogin: 'QUAY LẠI ĐĂNG NHẬP',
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

/**
 * languageText and fontSizeText concern following the device, so each describes a switch rather
 * than a list of choices. picturesText and dataText describe one-off actions, and each has its own
 * confirmation in picturesDone and dataDone.
 */
export const systemSettings = {
  title: 'Cài đặt hệ thống',
  language: 'DÙNG NGÔN NGỮ HỆ THỐNG',
  languageText:
    'Nếu bật, ứng dụng chọn ngôn ngữ theo khu vực của thiết bị. Nếu không, ứng dụng dùng tiếng Anh.',
  fontSize: 'DÙNG CỠ CHỮ HỆ THỐNG',
  fontSizeText: 'Quyết định chữ trong ứng dụng có theo cài đặt của thiết bị hay không.',
  fontSizeSaved: 'Đã cập nhật cỡ chữ. Hãy khởi động lại ứng dụng.',
  draftStats: 'HIỆN SỐ LIỆU DAILY DRAFT',
  draftStatsText: 'Nếu bật, các giải fantasy của bạn sẽ hiện thêm số liệu Daily Draft.',
  pictures: 'XÓA HÌNH ẢNH ĐÃ LƯU',
  picturesText: 'Xóa hình linh vật cũ khỏi thiết bị. Các tệp mới nhất sẽ được tải về thay thế.',
  picturesDone: 'Đã xóa hình ảnh đã lưu.',
  data: 'LÀM MỚI DỮ LIỆU ĐÃ LƯU',
  dataText: 'Bỏ dữ liệu đã lưu của ứng dụng để nhận dữ liệu mới.',
  dataDone: 'Dữ liệu đã lưu sẽ được làm mới.',
};
