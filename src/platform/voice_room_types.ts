/** The room that is joined, and as whom. People in it are known by numbers, their voice ids. */
export interface VoiceRoom {
  room: string;
  voiceId: number;
  isMuted: boolean;
  /** Of the service that carries the voices of phones. */
  appId: string;
  /** For browsers: the address of a server that tells them how the other's network sees them. */
  browserHelper?: string;
  /** For browsers, which introduce themselves to each other: brings a text to somebody's `hear`. */
  send: (to: number, signal: string) => void;
}

export interface Speaker {
  voiceId: number;
  /** From 0 to 255. */
  volume: number;
}

export interface VoiceListener {
  /** Several times a second: how loud people are, the loudest first. */
  onLevels: (speakers: readonly Speaker[]) => void;
  /** The service has thrown the user out, or has given up reaching him. */
  onClosed: () => void;
}

export interface VoiceCall {
  /** For browsers: who is in the room now, in the order in which they came. */
  meet: (voiceIds: readonly number[]) => void;
  hear: (from: number, signal: string) => void;
  mute: (isMuted: boolean) => void;
  /** Phones hold the voices to the ear otherwise, browsers are silent. */
  setSpeaker: (isOn: boolean) => void;
  leave: () => void;
}

/** Milliseconds between two reports of how loud people are. */
export const LEVEL_INTERVAL = 300;
