/*
 * Draws a table whose team names stay in place at the left while the figures scroll sideways. Each
 * roster becomes one row that holds, for each column, a number to sort by and a text to show. A
 * press on a heading adds to a list of sorts, and the rows are built and sorted from that list in
 * each render. Names and figures are two separate lists drawn from the same rows, so they line up
 * only while both keep the same order, line height and heading height.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getFormattedTeamRecord } from '@/rules/teams';
import { getTeamOwner, type League, type Roster } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useOwnerName } from '../rosters/use_owner_name';
import { getSeasonPoints, getWaiverStanding } from './standings_figures';

/** The least that each needs: together they fit a small phone. */
const WIDTHS = { RANK: 42, WAIVER: 56, PF: 46, 'MAX PF': 52, PA: 46 };

type Column = keyof typeof WIDTHS;

/**
 * The order of the keys in WIDTHS is the order of the columns on screen, and the keys are also the
 * texts of the headings.
 */
const COLUMNS = Object.keys(WIDTHS) as Column[];

/**
 * Headings and figures both take their size from here. If only one of them did, a column's figures
 * would no longer stand under its heading.
 */
const sizeOf = (column: Column) => ({ flexGrow: 1, width: WIDTHS[column] });

interface Sort {
  column: Column;
  isDescending: boolean;
}

function toRow(league: League, roster: Roster, rank: number) {
  // The number is kept beside its text because texts would sort wrongly: "98.50" comes after
  // "101.00" when compared letter by letter.
  const points = (field: Parameters<typeof getSeasonPoints>[1]) => {
    const value = getSeasonPoints(roster, field);
    return { value, text: formatPoints(value) };
  };
  return {
    roster,
    RANK: { value: rank, text: `${rank}` },
    WAIVER: getWaiverStanding(league, roster),
    PF: points('fpts'),
    'MAX PF': points('ppts'),
    PA: points('fpts_against'),
  };
}

/** The teams' figures beside their names, sorted by whichever heading was pressed. */
export function LeagueStandingsGrid({
  league,
  rosters,
}: {
  league: League;
  /**
   * In order of standing: the rank is counted from this order and stays with the team when another
   * column is sorted.
   */
  rosters: readonly Roster[];
}) {
  const styles = themed.useThemedStyles();
  const { mint, gray200, secondaryText } = useAppTheme();
  // Every sort so far, the latest first: teams that are equal in it keep the order of the one before.
  const [sorts, setSorts] = useState<Sort[]>([]);
  // Undefined until a heading is pressed; the rows then stand as they were passed in.
  const sort = sorts.at(0);
  // Goes from the oldest sort to the latest, so the latest has the last word. With PA pressed and
  // then PF, the rows are put in order of PA and then of PF, and since sort is stable, teams level
  // on PF stay in order of PA. It sorts in place, which leaves the rosters prop alone because map
  // has made a new array.
  const rows = sorts.reduceRight(
    (sorted, { column, isDescending }) =>
      sorted.sort(
        (one, other) => (one[column].value - other[column].value) * (isDescending ? -1 : 1),
      ),
    rosters.map((roster, index) => toRow(league, roster, index + 1)),
  );

  const renderHeading = (column: Column) => {
    const isSorted = column === sort?.column;
    // False for a column that is not the latest sorted, so its first press sorts highest first and
    // a second press in a row turns it round. Coming back from another column starts with highest
    // first again.
    const isDescending = isSorted && sort.isDescending;
    const color = isSorted ? mint : secondaryText;
    return (
      <Touchable
        key={column}
        onPress={() => setSorts([{ column, isDescending: !isDescending }, ...sorts])}
        style={[sizeOf(column), styles.heading]}
      >
        <AppText color={color} style={Fonts.Styles.Overline}>
          {column}
        </AppText>
        {column === (sort?.column ?? 'RANK') && (
          <Icon color={color} name={isDescending ? 'caret-up' : 'caret-down'} size={11} />
        )}
      </Touchable>
    );
  };

  return (
    <View style={styles.grid}>
      <View style={styles.names}>
        {rows.map(({ roster }) => (
          <TeamName key={roster.roster_id} leagueId={league.league_id} roster={roster} />
        ))}
      </View>
      <ScrollView
        contentContainerStyle={styles.figures}
        horizontal
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
      >
        <FixedTextSize>
          <Row style={styles.columns}>{COLUMNS.map(renderHeading)}</Row>
          {rows.map((row) => (
            <Row key={row.roster.roster_id} style={[styles.line, styles.columns]}>
              {COLUMNS.map((column) => (
                <AppText
                  color={column === sort?.column ? mint : gray200}
                  key={column}
                  style={[sizeOf(column), styles.figure]}
                >
                  {row[column].text}
                </AppText>
              ))}
            </Row>
          ))}
        </FixedTextSize>
      </ScrollView>
    </View>
  );
}

function TeamName({ leagueId, roster }: { leagueId: string; roster: Roster }) {
  const styles = themed.useThemedStyles();
  const owner = useAppSelector((state) => getTeamOwner(state, leagueId, roster.roster_id));
  const name = useOwnerName(leagueId, roster.roster_id);
  // A roster without settings hands three undefined values to the formatter instead of failing
  // here.
  const { wins, losses, ties } = roster.settings ?? {};
  return (
    <Row style={[styles.line, styles.team]}>
      <Avatar
        avatar={owner?.avatar}
        displayName={name}
        leagueId={leagueId}
        noBorder
        rosterId={roster.roster_id}
        showLatestWinnerIndicator
        userId={owner?.user_id}
        width={24}
      />
      <View style={styles.texts}>
        <TightText style={styles.name}>{name}</TightText>
        <TightText style={styles.record}>{getFormattedTeamRecord(wins, losses, ties)}</TightText>
      </View>
    </Row>
  );
}

/**
 * The names have no heading of their own. This height is left blank above them and given to the
 * headings, so that the first name stands beside the first line of figures.
 */
const HEADING_HEIGHT = 44;

const themed = createThemedStyleSheet((theme) => ({
  grid: { flexDirection: 'row', paddingBottom: 16 },
  // On a wider phone most of the spare room goes to the names.
  names: { flexGrow: 3, flexBasis: 106, minWidth: 0, paddingTop: HEADING_HEIGHT },
  scroller: { flexGrow: 1 },
  figures: { flexGrow: 1, flexDirection: 'column' },
  columns: { paddingRight: 8 },
  line: { height: 52, borderTopWidth: 1, borderColor: theme.backgroundCard },
  heading: {
    height: HEADING_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
  },
  figure: {
    ...Fonts.Styles.Body3,
    fontSize: 11,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  team: { gap: 6, paddingLeft: 12 },
  texts: { flex: 1, minWidth: 0 },
  name: { ...Fonts.Styles.Body3Bold, lineHeight: 17, color: theme.primaryText },
  record: { ...Fonts.Styles.Body3, fontSize: 11, color: theme.secondaryText },
}));
