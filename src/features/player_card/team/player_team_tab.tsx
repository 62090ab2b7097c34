/*
 * Shows a team's ranks above its depth chart, or a notice when the player has no team. The ranks
 * need a sport with rank categories and a player who is not a defense, and the depth chart needs a
 * sport that is not a college one.
 */
import { isCollege } from '@/constants/sports';
import { EmptyView } from '@/ui/feedback';
import { CardSection } from '../card_section';
import type { CardValues } from '../card_values';
import { TeamDepthChart } from './team_depth_chart';
import { RANK_CATEGORIES, TeamRankingsRow } from './team_rankings_row';

/** How good his team is, and where he stands in it. */
export function PlayerTeamTab(card: CardValues) {
  const { sport, team, playerId, isDefense, teamRankingSeason, onPressNewPlayerCard } = card;
  // Undefined for a sport without an entry, such as mlb, and then the whole rank section is left
  // out.
  const categories = RANK_CATEGORIES[sport];
  if (!team) {
    return (
      <EmptyView icon="people-outline" title="No depth chart available. Player is a Free Agent." />
    );
  }
  return (
    <>
      {!isDefense && categories && (
        <CardSection title="TEAM RANK">
          <TeamRankingsRow
            rankCategories={categories}
            season={teamRankingSeason}
            sport={sport}
            team={team}
          />
        </CardSection>
      )}
      {!isCollege(sport) && (
        <TeamDepthChart
          onPressPlayer={onPressNewPlayerCard}
          playerId={playerId}
          sport={sport}
          team={team}
        />
      )}
    </>
  );
}
