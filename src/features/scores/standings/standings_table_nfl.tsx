/*
 * Draws the standings as a table whose grouping the user picks from a row of chips. Team names
 * come from the team service and the standings from the store, where a loader puts them when they
 * are missing. Every render groups the rows anew, and the same groups feed two columns side by
 * side: names that stay in place and figures that scroll sideways. One list of columns describes
 * both headings and cells, and one list of marks serves both the names and the legend.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type Team, TeamService } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { getFullTeamName } from '@/rules/teams';
import { getTeamStandings, type TeamStanding } from '@/state/score';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { READING_COLUMN, useAppWindowDimensions, useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { ById } from '@/utils/records';
import {
  getPointDifference,
  getWinningShare,
  groupStandings,
  type StandingsGrouping,
} from './group_standings';

const { useTeamsBySport } = TeamService.Hooks;

const GROUPINGS: readonly StandingsGrouping[] = ['division', 'conference', 'league'];

/**
 * The order here is the order on screen. PCT drops a leading zero, so 0.6176 reads ".618" and no
 * wins read ".000", while a full share stays "1.000". `signed` is declared further down, which
 * works because the readers run only when rows are drawn.
 */
const COLUMNS: readonly { label: string; read: (row: TeamStanding) => string | number }[] = [
  { label: 'W', read: ({ w }) => w },
  { label: 'L', read: ({ l }) => l },
  { label: 'T', read: ({ t = 0 }) => t },
  { label: 'PCT', read: (row) => getWinningShare(row).toFixed(3).replace(/^0/, '') },
  { label: 'DIFF', read: (row) => signed(getPointDifference(row)) },
  { label: 'PF', read: ({ points_for: points = 0 }) => points },
  { label: 'PA', read: ({ points_against: points = 0 }) => points },
];

/**
 * Only a gain needs a sign added: 12 becomes "+12", while -5 brings its own and 0 stays bare.
 */
const signed = (difference: number) => (difference > 0 ? `+${difference}` : difference);

/**
 * `status` is compared with a row's `playoff_status`; a row with any other value gets no mark.
 */
const MARKS = [
  { status: 'conference', mark: '*', meaning: 'Won the conference' },
  { status: 'division', mark: 'z', meaning: 'Won the division' },
  { status: 'wildcard', mark: 'y', meaning: 'Sure of a wild card' },
  { status: 'eliminated', mark: 'e', meaning: 'Out of the playoffs' },
];

interface StandingsTableNflProps {
  sport: 'nfl';
  season: string;
}

/** The clubs by divisions, by conferences or all together. */
export function StandingsTableNfl({ sport, season }: StandingsTableNflProps) {
  const styles = themed.useThemedStyles();
  // `group` is the setter here, not a group of rows.
  const [grouping, group] = useState<StandingsGrouping>('division');
  const { data, isPending } = useTeamsBySport(sport);
  const teamsMap: ById<Team> = data?.teamsMap ?? {};
  // Undefined means not loaded yet, an empty list means loaded without any clubs. The returns
  // below depend on that difference.
  const standings = useAppSelector(({ score }) => score.teamStandings[sport]?.[season]);
  // Sport, season and the value of `useReturns` make up the key, so a change in any of them gives
  // a different one.
  const { hasFailed, retry } = useLoadWhenMissing(
    `standings ${sport} ${season} ${useReturns()}`,
    (dispatch) => dispatch(getTeamStandings(sport, season)),
  );

  // Then all columns are in sight, and the names take the rest.
  const isWide = useAppWindowDimensions().width >= ROOMY_WIDTH;

  // Failure is shown only while there is nothing to draw; standings already held outrank a failed
  // request. The loading view also covers the wait for the teams, without which rows would have
  // neither full names nor divisions.
  if (!standings && hasFailed) return <FailedView onRetry={retry} />;
  if (!standings || isPending) return <LoadingView />;
  if (standings.length === 0) {
    return <EmptyView icon="podium-outline" title={`No standings for ${season}`} />;
  }
  // The last argument names the single group of the league view, here "NFL".
  const groups = groupStandings(standings, teamsMap, grouping, sport.toUpperCase());
  // A club that the team map lacks goes by its short name. `team` falls back to `name`, the same
  // way as when the rows are grouped.
  const nameOf = ({ name = '', team = name }: TeamStanding) =>
    teamsMap[team] ? getFullTeamName(teamsMap[team]) : team;
  // Names and figures are separate columns, so a row lines up with its figures only because both
  // go through the same groups in the same order and share the heights of header and row. The
  // column of names is hidden from screen readers, and each row of figures carries the club's name
  // as its label instead.
  return (
    <>
      <View role="radiogroup" style={styles.filters}>
        {GROUPINGS.map((choice) => {
          const isChosen = choice === grouping;
          // A chip is 32 high, and 6 more above and below give a touch area of 44, which still
          // fits in the bar of 48.
          return (
            <OptionPressable
              hitSlop={{ top: 6, bottom: 6 }}
              key={choice}
              onPress={() => group(choice)}
              selected={isChosen}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <AppText style={[styles.chipText, isChosen && styles.chosenText]}>{choice}</AppText>
            </OptionPressable>
          );
        })}
      </View>
      <ScrollView
        contentContainerStyle={READING_COLUMN}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <FixedTextSize>
          <View style={styles.table}>
            <View aria-hidden style={isWide ? styles.allNames : styles.names}>
              {groups.map(({ name, rows }) => (
                <View key={name}>
                  <View style={styles.header}>
                    <AppText numberOfLines={1} style={styles.group}>
                      {name}
                    </AppText>
                  </View>
                  {rows.map((row) => (
                    <TeamCell
                      key={row.team ?? row.name}
                      name={nameOf(row)}
                      row={row}
                      sport={sport}
                    />
                  ))}
                </View>
              ))}
            </View>
            <ScrollView
              horizontal
              keyboardShouldPersistTaps="handled"
              showsHorizontalScrollIndicator={false}
              style={isWide && styles.allFigures}
              tabIndex={0}
            >
              <View>
                {groups.map(({ name, rows }) => (
                  <View aria-label={name} key={name} role="table">
                    <View role="row" style={styles.header}>
                      {COLUMNS.map(({ label }) => (
                        <AppText
                          key={label}
                          role="columnheader"
                          style={[styles.cell, styles.label]}
                        >
                          {label}
                        </AppText>
                      ))}
                    </View>
                    {rows.map((row) => (
                      <View
                        aria-label={nameOf(row)}
                        key={row.team ?? row.name}
                        role="row"
                        style={styles.row}
                      >
                        {COLUMNS.map(({ label, read }) => (
                          <AppText key={label} role="cell" style={styles.cell}>
                            {read(row)}
                          </AppText>
                        ))}
                      </View>
                    ))}
                  </View>
                ))}
              </View>
            </ScrollView>
          </View>
        </FixedTextSize>
        <View style={styles.legend}>
          {MARKS.map(({ mark, meaning }) => (
            <AppText key={mark} style={styles.meaning}>
              {`${mark}  ${meaning}`}
            </AppText>
          ))}
        </View>
        <SafeAreaBottomContainer />
      </ScrollView>
    </>
  );
}

interface TeamCellProps {
  row: TeamStanding;
  name: string;
  sport: string;
}

function TeamCell({ row, name, sport }: TeamCellProps) {
  const styles = themed.useThemedStyles();
  // The empty object lets the destructuring pass when no status matches, and then no mark is
  // drawn.
  const { mark } = MARKS.find(({ status }) => status === row.playoff_status) ?? {};
  return (
    <View style={[styles.row, styles.team]}>
      <PlayerImage sport={sport} team={row.team ?? row.name} width={24} />
      <AppText numberOfLines={2} style={styles.name}>
        {name}
        {!!mark && (
          <AppText inheritStyles style={styles.mark}>
            {`\u00a0\u00a0${mark}`}
          </AppText>
        )}
      </AppText>
    </View>
  );
}

/**
 * Headings and cells share this width, which keeps them aligned. Seven columns take 322 in all.
 */
const CELL_WIDTH = 46;
/**
 * At this width the 322 of the figures leave up to 278 for the names, more than the 232 that they
 * get at most on a narrow window.
 */
const ROOMY_WIDTH = 600;

/**
 * On a narrow window the names take half the table up to 232: a table of 390 gives them 195, one
 * of 500 stops at 232. On a wide one the figures neither grow nor shrink, and the names fill what
 * is left. The fixed heights of `header` and `row` hold the two columns level, so neither may be
 * made to depend on its content.
 */
const themed = createThemedStyleSheet((theme) => ({
  filters: {
    ...READING_COLUMN,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 16,
  },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.gray600,
    backgroundColor: theme.backgroundCard,
  },
  chosen: { borderColor: theme.white, backgroundColor: theme.white },
  chipText: { ...Fonts.Styles.Menu, textTransform: 'uppercase', color: theme.white },
  chosenText: { color: theme.backgroundDark },
  table: { flexDirection: 'row' },
  names: { width: '50%', maxWidth: 232 },
  allNames: { flex: 1 },
  allFigures: { flexGrow: 0, flexShrink: 0 },
  header: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: theme.backgroundCard,
  },
  group: { ...Fonts.Styles.Body3Bold, flex: 1, paddingLeft: 16, color: theme.primaryText },
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  team: { paddingLeft: 16, paddingRight: 4 },
  name: {
    ...Fonts.Styles.Body3Bold,
    flexShrink: 1,
    marginLeft: 8,
    color: theme.primaryText,
  },
  mark: { ...Fonts.Styles.Caption1Bold, color: theme.mint },
  cell: {
    ...Fonts.Styles.Body3,
    width: CELL_WIDTH,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  label: { ...Fonts.Styles.Caption1Bold, color: theme.secondaryText },
  legend: { gap: 4, padding: 16 },
  meaning: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
