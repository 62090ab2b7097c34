/**
 * Gives the login screen its Vietnamese wording, which the Vietnamese table places under the key
 * `loginScreen`. The type of that table requires the nested `validate` object as well, so its two
 * prompts cannot be flattened into the outer level.
 */
export const loginScreen = {
  header: 'Đăng nhập vào tài khoản',
  emailHeader: 'Email hoặc tên người dùng',
  login: 'Đăng nhập',
  password: 'Mật khẩu',
  emailTitle: 'Đăng nhập bằng email hoặc tên người dùng',
  emailPlaceholder: 'nhập email hoặc tên người dùng',
  unknownAccount: 'Không có tài khoản nào với tên đó. Hãy kiểm tra và thử lại.',
  unknownNumber: 'Không có tài khoản nào với số đó. Hãy kiểm tra lại hoặc tạo tài khoản.',
  refused: 'Không thể đăng nhập. Vui lòng thử lại.',
  offline: 'Bạn đang ngoại tuyến. Hãy kiểm tra kết nối và thử lại.',
  validate: {
    email: 'Hãy nhập email hoặc tên người dùng',
    password: 'Hãy nhập mật khẩu',
  },
  phoneHeader: 'Số điện thoại',
  forgot: 'Bạn quên mật khẩu?',
  signupButton: 'Tạo tài khoản',
};
