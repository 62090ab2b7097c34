/*
 * Shows a player's games of one week with their projections in a row that scrolls sideways. In a
 * league the user can change the week and open the score breakdown of a game. The selected week
 * decides which games are listed, while a pressed game is kept in breakdown, from which the modal
 * takes its game, stats and week.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { CARD_INSET, SectionTitle, SidewaysRow } from '@/features/player_card/card_section';
import { ScoreBreakdownModal } from '@/features/scores/breakdown/score_breakdown_modal';
import type { ScheduledGame } from '@/state/player';
import { Row } from '@/ui/layout';
import { LeagueWeekSelector } from '../../matchups/weeks/league_week_selector';
import { useSelectedWeek } from '../../matchups/weeks/week_events';
import { NbaWeekProjectionResearchItem } from './nba_week_projection_research_item';
import { PanelNote, PanelPlaceholder } from './research_panel';
import { type ClubSeason, findGameLine, getScheduledGames } from './week_games';

interface NbaWeekProjectionResearchProps extends ClubSeason {
  playerId: string;
  /** In a league, other weeks can be chosen, and a game opens the breakdown of its points. */
  leagueId?: string;
  /**
   * The week to start from; a choice in the week selector arrives through useSelectedWeek.
   */
  week: number;
  showPlaceholder?: boolean;
}

const TITLE = 'FPTS PROJECTIONS';

/** The games of his club in a week, with what he is expected to score in each. */
export function NbaWeekProjectionResearch(props: NbaWeekProjectionResearchProps) {
  const { sport, season, team, playerId, leagueId, showPlaceholder } = props;
  // The name has to match the type given to LeagueWeekSelector, as that is what links its choices
  // to this panel.
  const week = useSelectedWeek('pick_modal', props.week);
  // Looked up by the selected week. The row below is keyed by that week too, so a change mounts it
  // anew instead of keeping the old scroll position.
  const games = useAppSelector((state) => getScheduledGames(state, props, week));
  // It keeps its game while it slides away.
  const [breakdown, setBreakdown] = useState<{ game: ScheduledGame; visible: boolean }>();
  // Undefined until a game has been pressed, and also when the game has no stat line. It goes by
  // the pressed game and not by the selected week, so the modal's figures stay with their game.
  const stat = useAppSelector(
    (state) => breakdown && findGameLine(state, 'playerStats', props, breakdown.game)?.stats,
  );
  // Spread into the items and the modal alike, so both are about the same player, season and
  // league.
  const who = { sport, season, playerId, leagueId };

  return (
    <View>
      <Row style={styles.heading}>
        <SectionTitle>{TITLE}</SectionTitle>
        {!!leagueId && !showPlaceholder && (
          <LeagueWeekSelector
            leagueId={leagueId}
            sport={sport}
            week={week}
            disableExtraRightPadding
            type="pick_modal"
          />
        )}
      </Row>
      {showPlaceholder && <PanelPlaceholder height={92} />}
      {!showPlaceholder && games.length === 0 && <PanelNote text="No games this week" />}
      {!showPlaceholder && (
        <SidewaysRow key={week}>
          {games.map((game) => (
            <NbaWeekProjectionResearchItem
              {...who}
              team={team}
              game={game}
              key={game.game_id}
              onPress={leagueId ? () => setBreakdown({ game, visible: true }) : undefined}
            />
          ))}
        </SidewaysRow>
      )}
      {breakdown && (
        <ScoreBreakdownModal
          {...who}
          gameId={breakdown.game.game_id}
          onClose={() => setBreakdown({ ...breakdown, visible: false })}
          showExtraData
          stat={stat}
          visible={breakdown.visible}
          week={breakdown.game.week}
        />
      )}
    </View>
  );
}

/**
 * The fixed height keeps the content below from jumping when the week selector appears.
 */
const styles = StyleSheet.create({
  heading: {
    height: 44,
    justifyContent: 'space-between',
    paddingLeft: CARD_INSET,
    paddingRight: 4,
  },
});
