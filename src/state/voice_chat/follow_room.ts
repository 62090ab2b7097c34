import { mainSocket } from '@/core/realtime';
import type { Operation } from '@/core/store';
import {
  closeVoiceChat,
  getVoiceIdFromUserIdString,
  joinedVoiceChat,
  leftVoiceChat,
  mutedInVoiceChat,
} from './actions';

interface Person {
  user_id: string;
  is_muted: boolean;
}

export interface VoiceRoomListener {
  /** The room is in reach, at first or after a break: there, nobody remembers the user. */
  onReady: () => void;
  /** The room is closed to the user. */
  onRefused: () => void;
  /** Who is in the room now, in the order in which they came. */
  onPeople: (voiceIds: readonly number[]) => void;
  onSignal: (from: number, signal: string) => void;
  /** The user has joined on another device. */
  onClosed: () => void;
}

/** What the user's device tells a room. */
export interface VoiceRoomLine {
  enter: (isMuted: boolean) => void;
  leave: () => void;
  mute: (isMuted: boolean) => void;
  send: (to: number, signal: string) => void;
  /** Stops listening. */
  close: () => void;
}

const voiceIdOf = ({ user_id: id }: { user_id: string }) => Number(getVoiceIdFromUserIdString(id));

/** Keeps the store told of who is in a voice room, also while the user is not. */
export const followVoiceRoom =
  (channelId: string, listener: VoiceRoomListener): Operation<VoiceRoomLine> =>
  (dispatch, getState) => {
    const topic = mainSocket.openChannel(`voice:${channelId}`);
    let people: readonly Person[] = [];
    let isIn = false;

    function take(next: readonly Person[]) {
      people = next;
      const present = next.map(voiceIdOf);
      const { voiceChatUserIds, mutedVoiceIds, currentActiveVoiceChatId } = getState().voiceChat;
      const held = voiceChatUserIds[channelId] ?? [];
      for (const id of held) if (!present.includes(id)) dispatch(leftVoiceChat(channelId, id));
      const ownId = getVoiceIdFromUserIdString(getState().auth.user?.user_id);
      for (const id of present) {
        const isOwn = isIn && id === ownId;
        const isNews = isOwn && currentActiveVoiceChatId !== channelId;
        if (isNews || !held.includes(id)) dispatch(joinedVoiceChat(channelId, id, isOwn));
      }
      const muted = next.filter(({ is_muted }) => is_muted).map(voiceIdOf);
      if (String(muted) !== String(mutedVoiceIds[channelId] ?? [])) {
        dispatch(mutedInVoiceChat(channelId, muted));
      }
      listener.onPeople(present);
    }

    topic.on('topic_joined', listener.onReady);
    topic.on('topic_refused', listener.onRefused);
    topic.on('voice_room', ({ people: next }: { people: Person[] }) => take(next));
    topic.on('voice_signal', ({ from, signal }: { from: string; signal: string }) =>
      listener.onSignal(voiceIdOf({ user_id: from }), signal),
    );
    topic.on('voice_closed', listener.onClosed);
    topic.join();

    return {
      enter(isMuted) {
        isIn = true;
        topic.push('enter', { is_muted: isMuted });
      },
      leave() {
        isIn = false;
        topic.push('leave', {});
        dispatch(closeVoiceChat(channelId));
        // Those who stay are still seen from outside.
        const { user } = getState().auth;
        take(people.filter(({ user_id }) => user_id !== user?.user_id));
      },
      mute: (isMuted) => topic.push('mute', { is_muted: isMuted }),
      send(to, signal) {
        const addressee = people.find((person) => voiceIdOf(person) === to);
        if (addressee) topic.push('signal', { to: addressee.user_id, signal });
      },
      close: topic.leave,
    };
  };
