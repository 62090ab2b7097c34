import { createContext, use } from 'react';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import type { CardPlayer, CardProps } from './types';

/** What every player on a card needs of its message, however deep in the card he stands. */
export const CardMessage = createContext<
  Pick<CardProps<unknown>, 'leagueId' | 'showReactionsOnLongPress'>
>({});

export const openCardOf = ({ player_id: playerId, sport, team }: CardPlayer, leagueId?: string) =>
  openPlayerCard({ playerId, sport, team, leagueId });

/** Opens a player's card. A long press is the message's, as everywhere on it. */
export function PlayerLink({ player, ...props }: TouchableProps & { player: CardPlayer }) {
  const { leagueId, showReactionsOnLongPress } = use(CardMessage);
  return (
    <Touchable
      onLongPress={showReactionsOnLongPress}
      onPress={() => openCardOf(player, leagueId)}
      {...props}
    />
  );
}
