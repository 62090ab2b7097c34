import type { TourSamples } from '@/navigation';
import type { Comment } from '@/state/comment';
import type { messageMenuScreens } from './screens';

const comment: Comment = {
  message_id: '1',
  parent_id: '1',
  parent_type: 'dm',
  text: 'Have you looked at my offer yet?',
  author_id: '1',
  author_display_name: 'ben',
  created: 0,
};

export const messageMenuSamples = {
  edit_comment: () => ({ comment }),
  reaction_menu: () => ({
    comment,
    chatType: 'dm',
    parentId: comment.parent_id,
    position: 400,
    across: 200,
  }),
} satisfies TourSamples<typeof messageMenuScreens>;
