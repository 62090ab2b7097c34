/*
 * Shows one team's week as a list: the total on top, then a starter card beside the icon of each
 * position that the league plays. It loads the week itself and listens for live scores, which go
 * into the store, from where the cards and the total read them. What is drawn depends on the
 * load's status together with what the store already holds. It has no scroll view of its own.
 */
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { getLolPositions } from '@/rules/lol';
import { getRosterMatchup } from '@/state/league';
import { RetryNotice } from '@/ui/feedback';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueSport, useLeagueValue } from '../../hooks';
import { canAddUpWeek } from '../../matchups/totals/matchup_totals';
import { MissingWeek } from '../../matchups/weeks/missing_week';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import { RosterSectionTitle } from '../../rosters/roster_section';
import { ShareRosterButton, TeamWeekSelector } from '../../rosters/week_controls';
import { LolCardsLoading } from './lol_cards_loading';
import { LolRosterScoreCell } from './lol_roster_score_cell';
import { LolStarterCard } from './lol_starter_card';

interface LolTeamRosterProps {
  leagueId: string;
  rosterId: number;
  week: number;
  showWeekSelector?: boolean;
}

/** A League of Legends team in one week, with the same cards as its matchup. Its host scrolls. */
export function LolTeamRoster({ showWeekSelector, ...team }: LolTeamRosterProps) {
  // The rest, with league, roster and week, is handed on whole to the cards and the controls.
  const { leagueId, week } = team;
  const styles = themed.useThemedStyles();
  const slots = useLeagueValue(leagueId, (league) => league?.roster_positions) ?? [];
  const load = useLeagueWeek(leagueId, week);
  // Needed besides the load, which fetches the week: the listener writes later scores to the store
  // while this is mounted.
  useScoreListener(useLeagueSport(leagueId), { dispatchToStore: true });
  const { leg } = useAppSelector((state) => getRosterMatchup(state, leagueId, week, team.rosterId));
  const isHeld = useAppSelector((state) => canAddUpWeek(state, leagueId, week));

  const renderCards = () => {
    // The order of the checks matters. Loading comes first, so a week still on its way isn't
    // reported as missing, but a reload with the leg and the scores at hand keeps the cards in
    // place.
    if (load.status === 'loading' && !(leg && isHeld)) return <LolCardsLoading />;
    // From here on the leg is certain, which the total below relies on. The load goes along whole,
    // so the notice has its status and its reload.
    if (!leg) return <MissingWeek {...load} />;
    // The week is part of the key, so another week mounts new cards, and matches unfolded in the
    // old one don't stay open.
    const cards = getLolPositions()
      .filter((position) => slots.includes(position))
      .map((position) => (
        <View key={`${position} ${week}`} style={styles.row}>
          <View aria-label={position} role="img" style={styles.position}>
            <Picture size={24} source={getLolPositionIcon(position, true)} />
          </View>
          <LolStarterCard {...team} flipped={false} position={position} />
        </View>
      ));
    return (
      <>
        <View style={styles.total}>
          <AppText style={styles.label}>{localize(KEYS.scoreBreakdown.totalPoints)}</AppText>
          <LolRosterScoreCell matchupRoster={leg} />
        </View>
        {cards}
      </>
    );
  };
  // The retry notice appears only above a team that can still be shown; without a leg, MissingWeek
  // takes its place, so a failure isn't reported twice.
  return (
    <View>
      <RosterSectionTitle
        controls={
          <>
            {showWeekSelector && <TeamWeekSelector {...team} />}
            <ShareRosterButton {...team} />
          </>
        }
        title={localize(KEYS.roster.starters)}
      />
      {leg && load.status === 'failed' && (
        <RetryNotice onPress={load.reload} text={localize(KEYS.roster.scoresFailed)} />
      )}
      <View style={styles.cards}>{renderCards()}</View>
    </View>
  );
}

/**
 * The column is as wide as the icon, 24. Its padding puts the icon's middle at 16 + 12 = 28, close
 * to that of the player's photo at 2 + 8 + 20 = 30.
 */
const themed = createThemedStyleSheet((theme) => ({
  cards: { gap: 12, padding: 12 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
  row: { flexDirection: 'row', gap: 12 },
  position: { width: 24, paddingTop: 16 },
}));
