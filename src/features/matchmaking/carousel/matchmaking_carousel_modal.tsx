import { useState } from 'react';
import { View } from 'react-native';
import type { ListedLobby } from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { useAppWindowDimensions } from '@/ui/hooks';
import { PageCarousel } from '@/ui/onboarding';
import { useTextScale } from '@/ui/text';
import { MatchmakingCarouselCard } from './matchmaking_carousel_card';

interface MatchmakingCarouselModalProps {
  /** The one that it opens on. */
  lobbyId: string;
  lobbies?: readonly ListedLobby[];
  /** Invitations, in place of `lobbies`. */
  requests?: readonly FriendRequest[];
  onConfirm: (lobby: ListedLobby, request?: FriendRequest, close?: () => void) => void;
  onClose?: () => void;
}

const PEEK = 30;
const CARD_HEIGHT = 450;
/** Above and below a card together, however large the texts are. */
const LEAST_MARGIN = 40;

/** Lobbies as large cards side by side, one of them in front. */
export function MatchmakingCarouselModal(props: MatchmakingCarouselModalProps) {
  const { lobbies, requests = [], onConfirm, onClose } = props;
  const { width, height: windowHeight } = useAppWindowDimensions();
  const height = Math.min(CARD_HEIGHT * useTextScale(), windowHeight - LEAST_MARGIN);
  // An answered invitation leaves its list while its card is still looked at.
  const [cards] = useState(
    () =>
      lobbies?.map(({ lobby_id: lobbyId }) => ({ lobbyId, request: undefined })) ??
      requests.map((request) => ({ lobbyId: request.type_id, request })),
  );
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      cards.findIndex(({ lobbyId }) => lobbyId === props.lobbyId),
    ),
  );
  return (
    <PageCarousel
      index={index}
      onIndexChange={setIndex}
      peek={PEEK}
      style={{ height }}
      testID="lobbies"
      width={width}
    >
      {cards.map((card, page) => (
        <View key={card.lobbyId} style={{ height, paddingHorizontal: 6 }}>
          {Math.abs(page - index) <= 1 && (
            <MatchmakingCarouselCard
              {...card}
              active={page === index}
              onConfirm={(lobby) => onConfirm(lobby, card.request, onClose)}
            />
          )}
        </View>
      ))}
    </PageCarousel>
  );
}
