/*
 * Draws horizontal strips of player cards, one per position of a sport, for the week's performers
 * and for the top NBA free agents. Both exported sections hand PlayerStrip a render function; the
 * strip calls it for each position in the sport's table and passes it a callback that opens a
 * player's own card. The strip alone holds which player was tapped and whether his modal is
 * visible, so the sections stay stateless. A position for which the render function returns null
 * takes no place in the strip.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type RootState, useAppSelector } from '@/core/store';
import { PlayerMultipleModal } from '@/features/player_card/player_multiple_modal';
import { getPlayerPositionList } from '@/rules/players';
import type { PlayerEntry, ReportPlayer } from '@/rules/reports';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { toLegible } from '@/ui/theme';
import { GOLD, ReportSection, ReportText, useReportTheme } from '../report_parts';
import { describeTeam, isFilled, type ReportProps } from '../report_record';
import { ReportPlayerCard } from './report_player_card';

type Schedules = RootState['team']['schedulesMap'];

/**
 * The order of the keys matters as well as the colors: the NBA strip takes its positions from
 * Object.keys, so its cards run PG, SG, SF, PF, C.
 */
const COURT_COLORS: Record<string, string> = {
  PG: '#FD5F87',
  SG: '#FEAE58',
  SF: '#20CEB8',
  PF: '#1ABAFF',
  C: '#9057df',
};

/**
 * What differs between the sports: the positions in the order of their cards, and how an entry's
 * game is put into words for the footnote.
 */
const SPORTS = {
  nfl: {
    positions: ['QB', 'RB', 'WR', 'TE', 'K', 'DL', 'DB', 'LB', 'DEF'],
    // The entry doesn't say where the game was played, so the schedule is asked. Season 2024, team
    // KC, week 3 reads schedules.nfl['2024_regular'].KC.week_3; a value that starts with "@" gives
    // "@ DEN", another gives "vs DEN". If any step of that path is absent the opponent stands
    // alone, and without an opponent the result is empty and the card draws no footnote.
    describeGame({ stats = {} }: PlayerEntry, schedules: Schedules) {
      const { sport = '', season, team = '', week = 0, opponent } = stats;
      const game = schedules[sport]?.[`${season}_regular`]?.[team]?.[`week_${week}`];
      return opponent && game ? `${game.startsWith('@') ? '@' : 'vs'} ${opponent}` : opponent;
    },
  },
  nba: {
    positions: Object.keys(COURT_COLORS),
    // Here the entry itself names the home team, so the schedules passed by the caller go unused.
    describeGame: ({ team, home_team, opponent }: PlayerEntry) =>
      opponent && `${team === home_team ? 'vs' : '@'} ${opponent}`,
  },
};

/**
 * The court colors go first, then the shared position colors, with gold as the fallback handed to
 * that lookup. "PG" stops at the first step, "QB" goes on to the second.
 */
const getColor = (position: string) =>
  COURT_COLORS[position] ?? getColorForPosition(position, GOLD);

interface PlayerStripProps {
  title: string;
  leagueId: string;
  sport: keyof typeof SPORTS;
  /**
   * Returns the card for one position, or null to leave the position out. The results form a list,
   * so the card must carry its own key.
   */
  renderCard: (position: string, open: (player: ReportPlayer) => void) => ReactNode;
}

/** A card for each position. A player's own card opens above the report. */
function PlayerStrip({ title, leagueId, sport, renderCard }: PlayerStripProps) {
  // Stays set after closing: only isOpen goes back to false, so the modal remains mounted with its
  // last player. Before the first tap there is no player and no modal at all.
  const [shown, setShown] = useState<ReportPlayer>();
  const [isOpen, setIsOpen] = useState(false);
  const open = (player: ReportPlayer) => {
    setShown(player);
    setIsOpen(true);
  };
  return (
    <ReportSection title={title}>
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        {SPORTS[sport].positions.map((position) => renderCard(position, open))}
      </ScrollView>
      {shown && (
        <PlayerMultipleModal
          leagueId={leagueId}
          sport={sport}
          onClose={() => setIsOpen(false)}
          playerId={shown.player_id}
          team={shown.team}
          visible={isOpen}
        />
      )}
    </ReportSection>
  );
}

type PerformersSectionProps = ReportProps &
  Omit<PlayerStripProps, 'renderCard'> & { part: 'stars' | 'bench' };

/** The week's best of each position: of those who started, or of those who sat. */
export function PerformersSection({ report, part, ...strip }: PerformersSectionProps) {
  const { sport } = strip;
  // Read here and not in renderCard, which runs as a callback inside another component's loop,
  // where a hook may not be called.
  const schedules = useAppSelector(({ team }) => team.schedulesMap);
  return (
    <PlayerStrip
      {...strip}
      renderCard={(position, open) => {
        const entry = report[part]?.[position];
        if (!entry || !isFilled(entry.player)) return null;
        // The player's own team wins, and the entry's fills in when he has none. The same object
        // goes to the card and to open, so the modal shows the same team as the card.
        const player = { ...entry.player, team: entry.player.team ?? entry.team };
        return (
          <ReportPlayerCard
            key={position}
            sport={sport}
            position={position}
            player={player}
            color={getColor(position)}
            footnote={SPORTS[sport].describeGame(entry, schedules)}
            holder={describeTeam(report, entry.roster_id)}
            onPress={() => open(player)}
            points={entry.points}
          />
        );
      }}
    />
  );
}

export function NbaTopFreeAgentsSection({ leagueId, report }: ReportProps) {
  const { grounds } = useReportTheme();
  return (
    <PlayerStrip
      leagueId={leagueId}
      renderCard={(position, open) => {
        // A free agent carries his points himself, with no entry around him, and gets neither a
        // holder nor a footnote. His team and positions go in as the card's children instead.
        const player = report.top_free_agents?.[position];
        if (!isFilled(player)) return null;
        return (
          <ReportPlayerCard
            key={position}
            position={position}
            player={player}
            color={getColor(position)}
            onPress={() => open(player)}
            points={player.points}
            sport="nba"
          >
            <ReportText isQuiet look="small">
              {player.team}
            </ReportText>
            <Row style={styles.positions}>
              {getPlayerPositionList(player.position, player.fantasy_positions).map((name) => (
                <ReportText
                  color={toLegible(getColor(name), grounds.card)}
                  key={name}
                  look="smallStrong"
                >
                  {name}
                </ReportText>
              ))}
            </Row>
          </ReportPlayerCard>
        );
      }}
      sport="nba"
      title="TOP FREE AGENTS (AVG FPTS)"
    />
  );
}

/**
 * The padding of 16 inside makes up for the margin of -16 outside, so at rest the first card still
 * lines up with the rest of the section.
 */
const styles = StyleSheet.create({
  // The cards scroll out to the edges of the page.
  strip: { marginHorizontal: -16 },
  cards: { gap: 8, paddingHorizontal: 16 },
  positions: { gap: 3 },
});
