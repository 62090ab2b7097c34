/*
 * Prepares sample parameters for the share screens and modals, built from the demo's own league,
 * topic and conversation. Most samples are functions that load what they need first, and several
 * share the league lookup. The `satisfies` clause checks the samples against the declared screens
 * while keeping their exact types.
 */
import { findTopic } from '@/features/chat/screens.tour';
import { conversationOf } from '@/features/direct_messages/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import { getMessages } from '@/state/comment';
import { getImageUrl } from '@/ui/images';
import type { ShareScreensInterface } from './screens';

async function roster({ loadLeague }: Demo) {
  const { leagueId, rosterId } = await loadLeague();
  const shareData = { league_id: leagueId, roster_id: rosterId };
  return { shareType: 'roster' as const, shareData, leagueIds: [leagueId] };
}

async function topicMessage(demo: Demo) {
  const { topic, channel } = await findTopic(demo, 'on a tear');
  // Takes the first message returned for the topic; without one, `comment` and its id stay
  // undefined.
  const comment = (await demo.dispatch(getMessages(topic.topic_id))).messages?.[0];
  return {
    shareType: 'topic_message' as const,
    shareData: { message_id: comment?.message_id, ...topic },
    shareParams: { topic, channel, comment },
    dmIds: [(await conversationOf('group')(demo)).dmId],
  };
}

/**
 * Borrows only `leagueIds` from the roster sample. The spread must come first, as the type and the
 * data after it replace the roster's.
 */
const mini = async (demo: Demo) => ({
  ...(await roster(demo)),
  shareType: 'mini' as const,
  shareData: { type: 'mini', id: 'trivia', name: 'Trivia', description: 'Five questions a day' },
});

const leagueChat = async ({ loadLeague }: Demo) => ({
  chatType: 'league' as const,
  parentId: (await loadLeague()).leagueId,
});

export const shareSamples = {
  ShareToDmScreen: roster,
  ShareContentScreen: { roster, topicMessage, mini },
  share_draftboard: leagueChat,
  share_roster: leagueChat,
  // Needs no loading, since the picture's address comes from the signed-in user already in the
  // store.
  screenshot: ({ getState }) => ({
    uri: getImageUrl('user', { avatar: getState().auth.user?.avatar ?? '' }),
    type: 'roster',
    sport: 'nfl',
  }),
} satisfies TourSamples<typeof ShareScreensInterface>;
