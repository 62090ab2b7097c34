import { FeatureGate } from '@/ui/conditions';
import { CardSection } from '../card_section';
import type { CardValues } from '../card_values';
import { getCardPosition, getCardSeasons } from '../grid/card_seasons';
import { PlayerTransactionHistory } from '../history/player_transaction_history';
import { PlayerSeasonStatsTable } from './player_season_stats_table';

/** Where he has been in the league, and what he has done season by season. */
export function PlayerCareerTab(card: CardValues) {
  const { sport, leagueId, playerId } = card;
  return (
    <>
      {!!leagueId && (
        <FeatureGate featureName="transaction_history">
          <CardSection title="TRANSACTION HISTORY">
            <PlayerTransactionHistory leagueId={leagueId} playerId={playerId} />
          </CardSection>
        </FeatureGate>
      )}
      <CardSection title="CAREER">
        <PlayerSeasonStatsTable
          playerId={playerId}
          position={getCardPosition(card)}
          scoring={leagueId ? card.scoringSettings : undefined}
          seasons={getCardSeasons(card, card.player.years_exp)}
          sport={sport}
        />
      </CardSection>
    </>
  );
}
