export const leagueSettings = {
  header: 'Cài đặt giải đấu',
  readOnly: 'Chỉ quản lý giải mới có thể thay đổi',
  leagueName: { title: 'Tên giải đấu' },
  validate: {
    leagueName: {
      none: 'Giải đấu của bạn cần có tên',
      tooLong: 'Tên dài hơn 50 ký tự',
    },
  },
};

export const playoffSettings = {
  header: 'Cài đặt playoff',
};

export const mainSettings = {
  commish: {
    title: 'Công cụ quản lý giải',
    cbbTitle: 'Công cụ quản lý nhóm dự đoán',
    linear: {
      delete: {
        title: 'Xóa giải đấu',
        description: 'Xóa giải này đối với mọi người',
        enterName: 'Nhập tên giải để xác nhận',
        confirm: 'Mọi đội, tin nhắn và lịch sử sẽ mất vĩnh viễn.',
      },
      deleteCbb: {
        title: 'Xóa nhóm dự đoán',
        description: 'Xóa nhóm này đối với mọi người',
        enterName: 'Nhập tên nhóm để xác nhận',
        confirm: 'Mọi nhánh đấu và tin nhắn sẽ mất vĩnh viễn.',
      },
      reset: {
        title: 'Đặt lại giải đấu',
        description: 'Xóa mọi đội hình và quay về trước buổi draft',
        alert: 'Mọi đội hình và kết quả sẽ bị xóa. Không thể hoàn tác.',
      },
    },
    options: {
      editWaiver: {
        title: 'Sửa waiver',
        description: 'Đổi thứ tự waiver',
        faabDescription: 'Đổi thứ tự và ngân sách waiver',
        navigateTitle: 'Thứ tự waiver',
        navigateFaabTitle: 'Thứ tự và ngân sách',
      },
      roster: {
        title: 'Sửa đội hình',
        description: 'Thêm hoặc loại cầu thủ của bất kỳ đội nào',
        tradingTitle: 'Đội hình và lượt draft',
        tradingDescription: 'Chuyển cầu thủ và lượt draft của bất kỳ đội nào',
      },
      schedule: {
        title: 'Sửa lịch thi đấu',
        description: 'Chọn cặp đấu cho từng tuần',
        alert: 'Chỉ có thể sửa lịch trong mùa giải chính.',
      },
      seeding: {
        title: 'Hạt giống playoff',
        description: 'Đổi thứ tự hạt giống của các đội',
      },
      updateCommish: {
        title: 'Chủ giải',
        description: 'Chọn người điều hành giải',
      },
    },
  },
  general: {
    groups: { team: 'Đội của bạn', rules: 'Luật', league: 'Giải đấu' },
    supplementalDraft: {
      standard: {
        title: 'Draft bổ sung',
        description: 'Tổ chức thêm một lần draft trong mùa này; các đội giữ nguyên cầu thủ',
      },
    },
    options: {
      settings: {
        title: 'Cài đặt giải đấu',
        description: 'Waiver, trao đổi, hạn chót',
      },
      scoring: {
        title: 'Tính điểm',
        description: 'Giá trị của mỗi pha bóng',
      },
      slots: {
        title: 'Vị trí đội hình',
        description: 'Đá chính, dự bị và giới hạn',
      },
      draft: {
        title: 'Draft',
        description: 'Thời gian, thứ tự và số vòng',
      },
      playoffs: {
        title: 'Playoff',
        description: 'Tuần, đội và hạt giống',
      },
      divisions: {
        title: 'Bảng đấu',
        description: 'Đội nào ở bảng nào',
      },
      members: {
        title: 'Thành viên',
        description: 'Ai điều hành đội nào',
      },
      history: {
        title: 'Lịch sử',
        description: 'Nhà vô địch và các mùa trước',
      },
      corrections: {
        title: 'Điều chỉnh thống kê',
        description: 'Điểm số thay đổi sau đó',
      },
      gamePicks: {
        title: 'Cách chọn trận đấu',
        description: 'Giới thiệu ngắn về giải bóng rổ của bạn',
      },
      hide: {
        title: 'Ẩn giải đấu',
        cbbTitle: 'Ẩn nhóm bracket',
        confirm: 'Giải đấu sẽ được chuyển vào mục lưu trữ. Bạn vẫn là thành viên.',
      },
      myTeam: {
        title: 'Đội của tôi',
        description: 'Tên đội, ảnh và biệt danh cầu thủ',
      },
      coOwner: {
        title: 'Đồng sở hữu',
        description: 'Quản lý đội cùng bạn bè',
      },
      leave: {
        title: 'Rời giải đấu',
        cbbTitle: 'Rời nhóm dự đoán',
        confirm: 'Bạn chắc chứ? Bạn sẽ cần lời mời để quay lại.',
      },
    },
    cbboptions: {
      notifications: {
        title: 'Thông báo',
        description: 'Chọn thông báo bạn muốn nhận',
      },
    },
  },
};
