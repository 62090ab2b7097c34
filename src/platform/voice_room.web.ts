import {
  LEVEL_INTERVAL,
  type VoiceCall,
  type VoiceListener,
  type VoiceRoom,
} from './voice_room_types';

export type * from './voice_room_types';

interface Peer {
  connection: RTCPeerConnection;
  audio: HTMLAudioElement;
  readVolume: () => number;
}

/** Addresses that take longer to find are of no use. */
const LONGEST_SEARCH = 2000;
const LOUDEST = 255;

/** Tells how loud a stream has been at most since about the last report. */
function openMeter(context: AudioContext, stream: MediaStream): Peer['readVolume'] {
  const analyser = context.createAnalyser();
  const samples = (context.sampleRate * LEVEL_INTERVAL) / 1000;
  analyser.fftSize = 2 ** Math.min(15, Math.ceil(Math.log2(samples)));
  context.createMediaStreamSource(stream).connect(analyser);
  const wave = new Float32Array(analyser.fftSize);
  return () => {
    analyser.getFloatTimeDomainData(wave);
    const peak = wave.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
    return Math.min(LOUDEST, Math.round(peak * LOUDEST));
  };
}

const findAddresses = (connection: RTCPeerConnection) =>
  new Promise<void>((resolve) => {
    const check = () => connection.iceGatheringState === 'complete' && resolve();
    connection.onicegatheringstatechange = check;
    setTimeout(resolve, LONGEST_SEARCH);
    check();
  });

/** Browsers talk to each other directly: each newcomer calls those who are there already. */
export async function joinVoiceRoom(
  { voiceId, isMuted, browserHelper, send }: VoiceRoom,
  { onLevels }: VoiceListener,
): Promise<VoiceCall> {
  const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
  const context = new AudioContext();
  const readOwnVolume = openMeter(context, microphone);
  const peers = new Map<number, Peer>();
  let isSpeakerOn = true;

  const mute = (isOff: boolean) => {
    for (const track of microphone.getAudioTracks()) track.enabled = !isOff;
  };
  mute(isMuted);

  function drop(id: number) {
    const peer = peers.get(id);
    peers.delete(id);
    peer?.connection.close();
    if (peer) peer.audio.srcObject = null;
  }

  function meetOne(id: number): Peer {
    drop(id);
    const connection = new RTCPeerConnection({
      iceServers: browserHelper ? [{ urls: browserHelper }] : [],
    });
    const peer: Peer = { connection, audio: new Audio(), readVolume: () => 0 };
    peer.audio.muted = !isSpeakerOn;
    for (const track of microphone.getTracks()) connection.addTrack(track, microphone);
    connection.ontrack = ({ streams: [stream] }) => {
      peer.audio.srcObject = stream;
      // It is refused only when the call has ended meanwhile.
      peer.audio.play().catch(() => undefined);
      peer.readVolume = openMeter(context, stream);
    };
    peers.set(id, peer);
    return peer;
  }

  /** An offer, or the answer to one, with all addresses in it. */
  async function describe(id: number, { connection }: Peer) {
    await connection.setLocalDescription();
    await findAddresses(connection);
    if (connection.signalingState !== 'closed') {
      send(id, JSON.stringify(connection.localDescription));
    }
  }

  function call(id: number) {
    const peer = meetOne(id);
    const { connection } = peer;
    connection.onconnectionstatechange = () => {
      if (connection.connectionState === 'failed') call(id);
    };
    describe(id, peer).catch(() => undefined);
  }

  async function take(from: number, description: RTCSessionDescriptionInit) {
    const isCall = description.type === 'offer';
    const peer = isCall ? meetOne(from) : peers.get(from);
    await peer?.connection.setRemoteDescription(description);
    if (peer && isCall) await describe(from, peer);
  }

  const reporting = setInterval(() => {
    const volumes = [...peers].map(([id, peer]) => ({ voiceId: id, volume: peer.readVolume() }));
    volumes.push({ voiceId, volume: readOwnVolume() });
    onLevels(volumes.sort((one, other) => other.volume - one.volume));
  }, LEVEL_INTERVAL);

  return {
    meet(voiceIds) {
      for (const id of peers.keys()) if (!voiceIds.includes(id)) drop(id);
      const earlier = voiceIds.slice(0, Math.max(0, voiceIds.indexOf(voiceId)));
      for (const id of earlier) if (!peers.has(id)) call(id);
    },
    // Fails for an answer to a call that has been replaced since.
    hear: (from, signal) => void take(from, JSON.parse(signal)).catch(() => undefined),
    mute,
    setSpeaker(isOn) {
      isSpeakerOn = isOn;
      for (const { audio } of peers.values()) audio.muted = !isOn;
    },
    leave() {
      clearInterval(reporting);
      for (const id of [...peers.keys()]) drop(id);
      for (const track of microphone.getTracks()) track.stop();
      context.close();
    },
  };
}
