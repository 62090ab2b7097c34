/*
 * Connects the user to a voice room. An effect keeps a line to the room open, which tells who is
 * present and passes signals, even while the user is not in the call. Joining asks for the
 * microphone, sets up the call and then announces the user on the line; leaving undoes this. The
 * session ref holds the line, the call and the times, while the caller keeps connected and
 * speakerMode. As the call is stored as a promise, actions can be queued on it before it is ready.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { buildSettings } from '@/core/config';
import { messageStream, showToast } from '@/core/message_bus';
import { requestMicrophone } from '@/core/prompts';
import { playChannelJoin, playChannelLeave } from '@/core/sounds';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { joinVoiceRoom, type Speaker, type VoiceCall } from '@/platform/voice_room';
import {
  followVoiceRoom,
  getVoiceIdFromUserIdString,
  toggleDisableAudio,
  type VoiceRoomLine,
} from '@/state/voice_chat';
import { Duration } from '@/utils/duration';

/**
 * Adds the voice events to the bus's own types, so that sending and listening are type-checked.
 */
declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    voice_chat: {
      show_voice_chat: { channelId: string };
      audio_volume_indication: { voiceId: number; index: number };
    };
  }
}

export interface VoiceChatProps {
  /** The room: a league's id, or a draft's without a league. */
  channelId: string;
  sport: string;
}

export interface VoiceConnection {
  /** From the press on JOIN on, before the room has confirmed it. */
  connected: boolean;
  /** The voices come from the loudspeaker. */
  speakerMode: boolean;
}

/** What is under way: it changes without anything being drawn. */
interface Session {
  line?: VoiceRoomLine;
  /**
   * Also marks which attempt is current: a set-up that finishes late compares itself with this.
   */
  call?: Promise<VoiceCall>;
  joinedAt: number;
  /** When somebody was last heard. */
  activeAt: number;
  present: readonly number[];
  /** The room is closed to the user, as a league's is to the guests of its mock drafts. */
  isRefused?: boolean;
}

/**
 * Lower levels are ignored: they are not sent on and do not count as a sign of life.
 */
const QUIETEST_SPEECH = 30;
const SILENT_MINUTES = 15;

const sayImpossible = () =>
  showToast({ icon: 'error', text: 'Voice chat can’t be used on this device' });

const sayRefused = () =>
  showToast({ icon: 'error', text: 'Only the league’s members can join its voice chat' });

/**
 * Whole minutes, rounded down: 90 seconds give 1.
 */
const minutesSince = (time: number) => Math.floor((Date.now() - time) / Duration.minutes(1));

/** The user's place in a voice room: follows who is there, and joins when it is told to. */
export function useInitializeAgora(
  { connected, speakerMode }: VoiceConnection,
  setState: (changed: Partial<VoiceConnection>) => void,
  { channelId, sport }: VoiceChatProps,
) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const voiceId = useAppSelector(({ auth }) => getVoiceIdFromUserIdString(auth.user?.user_id));
  const session = useRef<Session>({ joinedAt: 0, activeAt: 0, present: [] });
  /** Reaches the call also while it is being set up; one that failed is gone. */
  const inCall = (act: (call: VoiceCall) => void) =>
    session.current.call?.then(act, () => undefined);
  const isMuted = () => getState().voiceChat.audioDisabled;

  function leaveChannel() {
    // Makes it harmless to call this again, as several paths may end the same call.
    if (!session.current.call) return;
    // Must come before the call is cleared, since inCall reads it. If the call is still being set
    // up, it is left as soon as it is there.
    inCall((call) => call.leave());
    session.current.call = undefined;
    session.current.line?.leave();
    AnalyticsTracker.trackLeaveVoiceChat(sport, minutesSince(session.current.joinedAt));
    setState({ connected: false });
    // Muting does not outlast the call, so the next one starts with the microphone on.
    if (isMuted()) dispatch(toggleDisableAudio(false));
  }

  function onLevels(speakers: readonly Speaker[]) {
    speakers.forEach(({ voiceId: speaker, volume }, index) => {
      if (volume < QUIETEST_SPEECH) return;
      // Just the first entry of the list, if loud enough, puts off the end for silence.
      if (index === 0) session.current.activeAt = Date.now();
      const event = { type: 'voice_chat', action: 'audio_volume_indication' } as const;
      messageStream.onNext({ ...event, voiceId: speaker, index });
    });
  }

  async function join() {
    const { line } = session.current;
    // The question for the microphone may have outlasted the view, or been answered twice.
    if (!line || !voiceId || session.current.call) return;
    AnalyticsTracker.trackJoinVoiceChat(sport);
    session.current.joinedAt = session.current.activeAt = Date.now();
    setState({ connected: true });
    const joining = joinVoiceRoom(
      { ...buildSettings.voiceChat, room: channelId, voiceId, isMuted: isMuted(), send: line.send },
      { onLevels, onClosed: leaveChannel },
    );
    // Stored before the wait, so that leaving, muting or a second join finds the attempt at once.
    session.current.call = joining;
    try {
      const call = await joining;
      // The user has left or joined anew during the wait. The old attempt must not announce them,
      // and below, its failure must not end the newer call.
      if (session.current.call !== joining) return;
      // Both may have been pressed meanwhile.
      call.mute(isMuted());
      call.setSpeaker(speakerMode);
      // The room learns of the user only now that the call stands.
      line.enter(isMuted());
    } catch {
      if (session.current.call !== joining) return;
      leaveChannel();
      sayImpossible();
    }
  }

  async function joinChannel() {
    // A join during a call starts afresh, and a refused room is answered before the microphone is
    // asked for.
    leaveChannel();
    if (session.current.isRefused) return sayRefused();
    const microphone = await requestMicrophone('Allow Audio permissions for voice chat');
    if (microphone === 'granted') await join();
    // An answer other than these two ends here without a message.
    if (microphone === 'unavailable') sayImpossible();
  }

  function toggleAudio() {
    const audioDisabled = !isMuted();
    dispatch(toggleDisableAudio(audioDisabled));
    inCall((call) => call.mute(audioDisabled));
    // Outside a call the choice is merely kept in the store, and join passes it on.
    if (session.current.call) session.current.line?.mute(audioDisabled);
  }

  function toggleSpeakerMode() {
    inCall((call) => call.setSpeaker(!speakerMode));
    setState({ speakerMode: !speakerMode });
  }

  // Runs when the room is ready, possibly again during a call, in which case the user is announced
  // once more.
  const onReady = useEffectEvent(() => {
    session.current.isRefused = false;
    inCall((call) => {
      // The others have lost sight of the user, and are called anew.
      call.meet([]);
      session.current.line?.enter(isMuted());
    });
  });
  const onRefused = useEffectEvent(() => {
    session.current.isRefused = true;
    // Someone who is not in the call gets no message now, but does on pressing JOIN.
    if (!session.current.call) return;
    leaveChannel();
    sayRefused();
  });
  const onPeople = useEffectEvent((present: readonly number[]) => {
    const before = session.current.present;
    // Kept up to date outside a call too, so that those already there do not sound like newcomers
    // after joining.
    session.current.present = present;
    if (!session.current.call) return;
    inCall((call) => call.meet(present));
    const isOther = (id: number) => id !== voiceId;
    // The user's own coming and going is silent. If the list goes from 1, 2 to 1, 3 and the user
    // is 1, only the joining sound plays, although 2 has left.
    if (present.some((id) => isOther(id) && !before.includes(id))) playChannelJoin();
    else if (before.some((id) => isOther(id) && !present.includes(id))) playChannelLeave();
  });
  const onSignal = useEffectEvent((from: number, signal: string) => {
    inCall((call) => call.hear(from, signal));
  });
  const leave = useEffectEvent(leaveChannel);

  useEffect(() => {
    // Without a voice id there is no line, and join does nothing.
    if (!voiceId) return;
    const line = dispatch(
      followVoiceRoom(channelId, {
        onReady: () => onReady(),
        onRefused: () => onRefused(),
        onPeople: (present) => onPeople(present),
        onSignal: (from, signal) => onSignal(from, signal),
        onClosed: () => leave(),
      }),
    );
    session.current.line = line;
    return () => {
      // Leaving comes first, because it still needs the session's line to tell the room; after
      // that the line can be dropped and closed. This also runs when the room or the user changes.
      leave();
      session.current.line = undefined;
      session.current.isRefused = false;
      line.close();
    };
  }, [dispatch, channelId, voiceId]);

  const endSilence = useEffectEvent(() => {
    // The check runs once a minute. After 14.4 silent minutes it counts 14 and warns; a minute
    // later it counts 15 and leaves, unless somebody has spoken.
    const minutes = minutesSince(session.current.activeAt);
    if (minutes >= SILENT_MINUTES) leaveChannel();
    else if (minutes >= SILENT_MINUTES - 1) {
      showToast({
        icon: 'voice',
        slideTop: true,
        text: 'The voice chat is inactive and will disconnect in 1 minute',
      });
    }
  });
  useEffect(() => {
    // The clock runs just while connected; leaving sets that to false and so stops it.
    if (!connected) return;
    const checking = setInterval(() => endSilence(), Duration.minutes(1));
    return () => clearInterval(checking);
  }, [connected]);

  return { joinChannel, leaveChannel, toggleAudio, toggleSpeakerMode };
}
