/*
 * Draws a ranked table of teams, with labels on top and a pressable line for each team. Nothing is
 * sorted here: the order of the rosters passed in is the ranking, and the place is the index plus
 * one. Each line reads what it needs of the league's state, works out its figures and compares its
 * place with the one it had a week ago. That comparison needs the other teams too, which is why
 * each line is given the whole table's props.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getCommishUserIdsMap, type League, type Roster } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { InTurn, Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { useMyRosterId } from '../hooks';
import { LeagueRosterTeamHeader } from '../rosters/league_roster_team_header';
import { RankChange } from './rank_change';
import { getSeasonPoints, getWaiverStanding } from './standings_figures';

export interface LeagueStandingsTableProps {
  league: League;
  /** The leader first. */
  rosters: readonly Roster[];
  onPress: (roster: Roster) => void;
  /** Roster id → whether the team is sure of its place. */
  clinched?: Partial<Record<string, true>>;
  /** Roster id → its place in the whole league a week ago. */
  lastWeekRankMap?: ById<number>;
  /**
   * Leaves the remaining budget without the place behind it. In a league that doesn't bid for
   * claims the place is the only waiver figure, and it is shown all the same.
   */
  hideWaiverPlace?: boolean;
}

/** Teams in their order, each with its waiver standing and its points for and against. */
export function LeagueStandingsTable(props: LeagueStandingsTableProps) {
  // A roster with no settings gets no line but still uses up its index: if the second of three has
  // none, the places shown are 1 and 3.
  const styles = themed.useThemedStyles();
  return (
    <View>
      <Row style={styles.labels}>
        <FixedTextSize>
          {['WAIVER', 'PF', 'PA'].map((label, index) => (
            <AppText
              key={label}
              style={[styles.column, index === 0 && styles.waiver, styles.label]}
            >
              {label}
            </AppText>
          ))}
        </FixedTextSize>
      </Row>
      {props.rosters.map(
        (roster, index) =>
          Object.keys(roster.settings ?? {}).length > 0 && (
            <InTurn key={roster.roster_id} placeholder={<View style={styles.row} />}>
              <StandingsRow {...props} place={index + 1} roster={roster} />
            </InTurn>
          ),
      )}
    </View>
  );
}

/** Among the table's own teams, so that a division's moves match its places. */
function getFormerPlace(
  { rosters, lastWeekRankMap = {} }: LeagueStandingsTableProps,
  rosterId: number,
) {
  // Counts the teams of this table that stood level with or above this one a week ago, itself
  // included. If three teams of a division were 2nd, 5th and 9th in the league, the one that was
  // 5th had place 2 here. Teams missing from the map are not counted, as a comparison with
  // undefined is false; a team that is missing itself gets undefined.
  const own = lastWeekRankMap[rosterId];
  return own
    ? rosters.filter(({ roster_id }) => lastWeekRankMap[roster_id] <= own).length
    : undefined;
}

function StandingsRow(props: LeagueStandingsTableProps & { roster: Roster; place: number }) {
  const { league, roster, place } = props;
  const { league_id: leagueId } = league;
  const { roster_id: rosterId, owner_id: ownerId } = roster;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const isOwn = useMyRosterId(leagueId) === rosterId;
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const isCommish = useAppSelector((state) => getCommishUserIdsMap(state, leagueId)[ownerId ?? '']);
  // Positive when the team has climbed: from place 5 to place 3 gives 2. Without a former place
  // the present one stands in for it, which gives 0 and so no mark. A roster without an owner gets
  // 0 as well.
  const change = ownerId ? (getFormerPlace(props, rosterId) ?? place) - place : 0;
  // In the same order as the labels WAIVER, PF and PA. The first entry gets the wider column in
  // both, so a change here needs the same change there.
  const figures = [
    getWaiverStanding(league, roster, { hidePlace: props.hideWaiverPlace }).text,
    formatPoints(getSeasonPoints(roster, 'fpts')),
    formatPoints(getSeasonPoints(roster, 'fpts_against')),
  ];

  return (
    <Touchable
      onPress={() => props.onPress(roster)}
      style={[styles.row, isOwn && styles.ownRow]}
      underlayColor={theme.gray600}
    >
      <View style={styles.rank}>
        <AppText style={styles.place}>{`${place}${props.clinched?.[rosterId] ? '*' : ''}`}</AppText>
        <RankChange change={change} />
      </View>
      <View style={styles.team}>
        <LeagueRosterTeamHeader
          avatarSize={isSmallScreen ? 18 : 24}
          interactable={false}
          leagueId={leagueId}
          rosterId={rosterId}
          showCommishBadge={isCommish}
        />
      </View>
      <FixedTextSize>
        {figures.map((figure, index) => (
          <AppText key={index} style={[styles.column, index === 0 && styles.waiver, styles.figure]}>
            {figure}
          </AppText>
        ))}
      </FixedTextSize>
    </Touchable>
  );
}

/**
 * The labels and the rows share their right padding and column widths, and that alone keeps each
 * label above its figures.
 */
const themed = createThemedStyleSheet((theme) => ({
  labels: { justifyContent: 'flex-end', paddingRight: 12, paddingBottom: 6 },
  column: { width: 51, textAlign: 'right' },
  // A full budget and a place of two digits stand in one line.
  waiver: { width: 56 },
  label: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingRight: 12,
  },
  ownRow: { backgroundColor: `${theme.mint}1f` },
  rank: { width: 34, alignItems: 'center' },
  place: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  team: { flex: 1, minWidth: 0 },
  figure: {
    ...Fonts.Styles.Body3,
    fontSize: 11,
    fontVariant: ['tabular-nums'],
    color: theme.gray200,
  },
}));
