import { CardSection } from '../card_section';
import type { CardValues } from '../card_values';
import { PlayerTransactionHistory } from '../history/player_transaction_history';

export function PlayerCareerTab({ leagueId, playerId }: CardValues) {
  return (
    !!leagueId && (
      <CardSection title="TRANSACTION HISTORY">
        <PlayerTransactionHistory leagueId={leagueId} playerId={playerId} />
      </CardSection>
    )
  );
}
