/*
 * Chooses a player's summary in the picks: the research view for the NBA, the squad overview for
 * anything else. hasPicksSummary answers beforehand whether a card qualifies, which for the NBA
 * also takes a team. PicksSummaryTab doesn't repeat that check, so the caller has to make it.
 */
import { useAppSelector } from '@/core/store';
import type { CardValues } from '@/features/player_card/card_values';
import { useReadNews } from '@/features/player_card/summary/recent_news';
import { SquadNbaPlayerResearch } from './squad_nba_player_research';
import { SquadPlayerOverview } from './squad_player_overview';

/** The sports whose summary in the picks is one of their own. */
export const hasPicksSummary = ({ sport, team }: CardValues) =>
  sport === 'mlb' || (sport === 'nba' && !!team);

export function PicksSummaryTab(card: CardValues) {
  const { sport, playerId, player, team = '', currentSeason: season } = card;
  // A sport whose week isn't known counts as being in week 1.
  const week = useAppSelector(({ sportInfo }) => sportInfo[sport]?.week ?? 1);
  useReadNews(sport, playerId);
  return sport === 'nba' ? (
    <SquadNbaPlayerResearch
      sport={sport}
      playerId={playerId}
      player={player}
      team={team}
      season={season}
      week={week}
      isPlayerCard
      hidePicksContent={card.hidePicksPlayerCardPicksContent}
    />
  ) : (
    <SquadPlayerOverview
      sport={sport}
      playerId={playerId}
      position={player.position ?? undefined}
      season={season}
    />
  );
}
