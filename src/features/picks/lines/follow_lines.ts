import { mainSocket } from '@/core/realtime';
import type { LineGroup } from '@/rules/picks';
import { gather } from '@/utils/time_windows';

interface LineFollower {
  topic: string;
  /** How long updates are gathered, in milliseconds. */
  window: number;
  onBatch: (lineGroups: LineGroup[]) => void;
  /** From now on updates arrive: after every break, what changed meanwhile must be asked for. */
  onJoined?: () => void;
}

/** Hands the updates of a topic's lines on in batches. Returns the way to stop. */
export function followLines({ topic, window, onBatch, onJoined }: LineFollower): () => void {
  const channel = mainSocket.openChannel(topic);
  const add = gather(window, onBatch);
  const take = (lineGroup: LineGroup | null) => {
    if (lineGroup) add(lineGroup);
  };
  channel.on('line.updated', take);
  channel.on('line.closed', take);
  if (onJoined) channel.on('topic_joined', onJoined);
  channel.join();
  return () => {
    add.cancel();
    channel.leave();
  };
}
