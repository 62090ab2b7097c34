/*
 * Reports channels, messages, reactions, voice chat and the steps of sharing, each as an
 * independent event through `track`. Only kinds, ids, sports and durations are passed, not the
 * text of a message.
 */
import { track } from '../senders';

export const socialOccurrences = {
  trackChannelCreate: () => track('channel_create'),
  trackChannelJoin: (sport?: string | null) => track('channel_join', { sport }),
  trackTopicCreate: () => track('topic_create'),
  // `place` is optional, and spreading undefined adds nothing, so a message without one still
  // sends `parentType` and `kind`. These two come last and win over equal keys.
  trackSendMessage: (
    parentType: string,
    kind: string,
    place?: { parentId?: string; channelId?: string | null },
  ) => track('send_message', { ...place, parentType, kind }),
  trackChatMessageSportType: (sport?: string, seasonType?: string) =>
    track('chat_message_sport_type', { sport, seasonType }),
  trackReaction: () => track('reaction'),
  trackBeerReaction: (parentType: string) => track('beer_reaction', { parentType }),
  trackShowPinnedMessages: (place: { leagueId?: string | null }) =>
    track('show_pinned_messages', place),
  trackJoinVoiceChat: (sport?: string) => track('join_voice_chat', { sport }),
  trackLeaveVoiceChat: (sport: string | undefined, minutes: number) =>
    track('leave_voice_chat', { sport, minutes }),

  // Sharing is followed by separate events that have `shareType` in common; the external one adds
  // the target.
  trackShareButtonPress: (shareType: string) => track('share_button_press', { shareType }),
  trackReshareButtonPress: (shareType: string) => track('reshare_button_press', { shareType }),
  trackShareViewed: (shareType: string) => track('share_viewed', { shareType }),
  trackShareComplete: (shareType: string) => track('share_complete', { shareType }),
  trackShareExternalComplete: (shareType: string, target: string) =>
    track('share_external_complete', { shareType, target }),
};
