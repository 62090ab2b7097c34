/**
 * Provides the Vietnamese wording for draft setup, pick times and mock drafts, as constants whose
 * tokens in braces are filled in when a text is shown. Some terms recur and should change
 * together: 'Đảo chiều' names the snake type and also appears in the third-round option, and 'bốc
 * thăm' runs through the draft order and randomize texts. noLimit is split so that 'Không' comes
 * before 'Giới hạn'. In autopause, range joins two times with 'đến', so 22:00 and 08:00 read
 * '22:00 đến 08:00'. The 50 in nameTooLong is fixed text.
 */
export const draftSettings = {
  header: 'Cài đặt draft',
  budget: {
    title: 'Ngân sách draft',
    reset: 'ĐẶT LẠI',
    everybody: 'Mỗi đội có {amount}.',
    tooLow: 'Ngân sách không được nhỏ hơn số vòng draft.',
  },
  timePerNomination: 'Thời gian mỗi lượt đề cử',
  noLimit: { title: 'Không', description: 'Giới hạn' },
  startTime: {
    title: 'Giờ bắt đầu draft',
    none: 'Chưa đặt giờ',
    edit: 'SỬA GIỜ',
    set: 'ĐẶT GIỜ',
    notSaved: 'Không thể lưu giờ draft',
  },
  autopause: {
    title: 'Tự tạm dừng draft chậm',
    description: 'Tạm dừng draft chậm trong khung giờ đã chọn.',
    from: 'TẠM DỪNG TỪ',
    to: 'ĐẾN',
    range: '{from} đến {to}',
    pauses: 'Draft tạm dừng mỗi ngày vào giờ này ({zone})',
    resumes: 'Draft tiếp tục mỗi ngày vào giờ này ({zone})',
  },
  slotsNote: 'Những gì mỗi đội chọn. Các vị trí cho cả mùa nằm trong cài đặt đội hình.',
  done: 'Xong!',
  supplementalAdded: 'Đã thêm draft bổ sung! Hãy mở lại cài đặt draft để chỉnh sửa.',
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
    auction: {
      title: 'Đấu giá',
      description: 'Quỹ lương',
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
    title: 'Kiểu tính điểm',
    dynasty: 'Dynasty {type}',
    standard: 'Tiêu chuẩn',
    ppr: 'PPR',
    halfPpr: 'Nửa PPR',
    twoQb: '2QB',
  },
  validate: {
    nameTooLong: 'Tên chỉ được dài tối đa 50 ký tự',
  },
};

/**
 * In halfMinutes the word 'rưỡi' already means 'and a half', so {minutes} takes the whole minutes
 * alone: 150 seconds is passed as 2 and reads '2 phút rưỡi'. The noun 'giờ' does not change with
 * number, yet oneHour stays as its own key because the other languages have it too.
 */
export const pickTimer = {
  seconds: '{seconds} giây',
  minutes: '{minutes} phút',
  halfMinutes: '{minutes} phút rưỡi',
  minSec: '{minutes} phút {seconds} giây',
  oneHour: '1 giờ',
  hours: '{hours} giờ',
  perPick: 'mỗi lượt',
};

/**
 * The name 'Draft thử' is used in both header and start, so a new term has to replace it in both.
 */
export const mockDraft = {
  header: 'Draft thử',
  description: 'Luyện tập chiến thuật draft',
  leagueDescription: 'Luyện tập với cài đặt của giải bạn',
  start: 'Bắt đầu draft thử',
};
