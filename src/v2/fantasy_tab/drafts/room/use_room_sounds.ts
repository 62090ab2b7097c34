import { useState } from 'react';
import * as sounds from '@/core/sounds';
import { type RootState, useAppStore } from '@/core/store';
import { getIsAudioEnabled } from '@/state/audio';
import { type DraftRoomEvent, getIsOwnTurn, selectDraft } from '@/state/draft';
import { Duration } from '@/utils/duration';
import { getRoomPlace, type RoomProps } from './room_place';

/** Sounds play one after the other: when picks come faster, most of them are silent. */
const APART = Duration.seconds(1);

interface RoomSound {
  play: () => void;
  /** Heard in any case. */
  matters?: boolean;
}

function chooseSound(
  event: DraftRoomEvent,
  before: RootState,
  after: RootState,
  room: RoomProps,
): RoomSound | undefined {
  const [was, is] = [before, after].map((state) => selectDraft(state, room.draftId));
  if (!was || !is) return undefined;
  if (was.status !== is.status) {
    if (was.status === 'pre_draft') return { play: sounds.playDraftBegin, matters: true };
    if (is.status === 'complete') return { play: sounds.playDraftComplete, matters: true };
  }

  const { leagueId, ownerId, slot } = getRoomPlace(after, room);
  const [wasOwnTurn, isOwnTurn] = [before, after].map((state) =>
    getIsOwnTurn(state, room.draftId, leagueId, ownerId),
  );
  const isAuction = is.type === 'auction';
  if (isOwnTurn && !wasOwnTurn) {
    return { play: isAuction ? sounds.playMyNomination : sounds.playMyTurn, matters: true };
  }
  switch (event) {
    case 'player_picked':
      return { play: sounds.playDrafted };
    case 'draft_updated_by_pick': {
      const sold = is.draftPicks?.findLast((pick, index) => pick && !was.draftPicks?.[index]);
      const isOwn = slot > 0 && Number(sold?.metadata?.slot) === slot;
      return { play: isOwn ? sounds.playMyBidWin : sounds.playLeaguemateBidWin };
    }
    case 'draft_updated_by_nomination':
    case 'draft_updated_by_offer':
      return { play: sounds.playOffered };
    default:
      return undefined;
  }
}

/** Plays what a live change sounds like. What a load brings is silent. */
export function useRoomSounds(room: RoomProps) {
  const store = useAppStore();
  const [playSound] = useState(() => {
    let silentUntil = 0;
    return (event: DraftRoomEvent, before: RootState) => {
      const after = store.getState();
      if (!getIsAudioEnabled(after)) return;
      const sound = chooseSound(event, before, after, room);
      if (!sound || (Date.now() < silentUntil && !sound.matters)) return;
      silentUntil = Date.now() + APART;
      sound.play();
    };
  });
  return playSound;
}
