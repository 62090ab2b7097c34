/** Holds the user's place in a voice room, and the panel of those in it. */
export function VoiceChatController(_props: { channelId: string; sport: string }) {
  return null;
}
