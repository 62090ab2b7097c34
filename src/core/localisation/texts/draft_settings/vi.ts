export const draftSettings = {
  draftName: {
    title: 'Tên buổi draft',
  },
  rounds: {
    title: 'Số vòng',
  },
  timePerPick: 'Thời gian mỗi lượt',
  selectTeam: 'Chọn một đội',
  availablePlayers: {
    title: 'Cầu thủ có thể chọn',
  },
  alphaSort: {
    title: 'Xếp theo bảng chữ cái',
    description: 'Liệt kê cầu thủ theo tên thay vì thứ hạng',
  },
  cpuAutopick: {
    title: 'Tự động chọn',
    description: 'Máy sẽ chọn thay cho đội hết giờ',
  },
  draftOrder: {
    title: 'Thứ tự draft',
    description: 'Tự xếp từng đội hoặc bốc thăm ngẫu nhiên',
  },
  draftType: {
    title: 'Kiểu draft',
    snake: {
      title: 'Đảo chiều',
      description: 'Thứ tự đảo ngược sau mỗi vòng',
    },
    linear: {
      title: 'Cố định',
      description: 'Thứ tự giữ nguyên ở mọi vòng',
    },
  },
  thirdRoundReversal: {
    title: 'Đảo chiều ở vòng ba',
    description: 'Vòng 3 lặp lại thứ tự vòng 2, sau đó tiếp tục đảo chiều',
  },
  randomize: {
    title: 'Bốc thăm thứ tự draft?',
    button: 'Bốc thăm',
    confirm: 'Mọi người trong giải sẽ thấy thứ tự mới.',
    complete: 'Đã bốc thăm thứ tự draft',
  },
  reset: {
    title: 'Đặt lại buổi draft',
    description: 'Xóa mọi lượt chọn và bắt đầu lại',
    confirm: 'Mọi lượt chọn sẽ bị xóa. Không thể hoàn tác.',
  },
  scoringType: {
    standard: 'Tiêu chuẩn',
    ppr: 'PPR',
    halfPpr: 'Nửa PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'Tên chỉ được dài tối đa 50 ký tự',
  },
};

export const pickTimer = {
  seconds: '{seconds} giây',
  minutes: '{minutes} phút',
  halfMinutes: '{minutes} phút rưỡi',
  minSec: '{minutes} phút {seconds} giây',
  oneHour: '1 giờ',
  hours: '{hours} giờ',
  perPick: 'mỗi lượt',
};

export const mockDraft = {
  header: 'Draft thử',
  description: 'Luyện tập chiến thuật draft',
  leagueDescription: 'Luyện tập với cài đặt của giải bạn',
  start: 'Bắt đầu draft thử',
};
