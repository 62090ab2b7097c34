import { useEffect } from 'react';
import { ApiClient } from '@/core/api';
import type { LineGroup } from '@/rules/picks';
import { useAppState } from '@/ui/hooks';
import { followLines } from './follow_lines';
import { onLineGroupUpdates } from './writers';

const TOPIC = 'dfs:line_group_updates.pre_game.v1:all';

function writeBatch(lineGroups: readonly LineGroup[]): void {
  const bySport: Record<string, LineGroup[]> = {};
  for (const group of lineGroups) {
    bySport[group.sport] ??= [];
    bySport[group.sport].push(group);
  }
  onLineGroupUpdates(bySport);
}

/** What changed while nobody listened is only in a whole answer. */
const refetchShownLines = () =>
  ApiClient.Client.invalidateQueries({ queryKey: ['picks', 'lines'] }, { cancelRefetch: false });

/** Keeps the lines of all coming games up to date while it is mounted and the app is in front. */
export function PreGameOverUnderDataHandler() {
  const isInFront = useAppState() !== 'background';
  useEffect(() => {
    if (!isInFront) return;
    return followLines({
      topic: TOPIC,
      window: 500,
      onBatch: writeBatch,
      onJoined: refetchShownLines,
    });
  }, [isInFront]);
  return null;
}
