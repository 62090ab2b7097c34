/*
 * Draws a league's standings as a card: a header with up to three value titles, then one row per
 * roster in the order that getLeagueStandings gives. A roster's index in that list decides its
 * rank, so nothing is sorted here. The weekly report and the season view differ in their reader
 * function, and both readers return three values that meet their titles by position alone. The
 * selectors and hooks run first, and a league that isn't in the store ends the render with null.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getOwnerLabel, getRecordText, getTeamAvatar, getTeamName } from '@/rules/teams';
import { getLeagueStandings, type League, type Roster } from '@/state/league';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { getSeasonPoints, getWaiverStanding } from '../../standings/standings_figures';
import { useLastWeekRanks } from '../../standings/standings_race';
import { StandingsTableRow, valueColumn } from './standings_table_row';

interface StandingsTableProps {
  leagueId: string;
  value1Title?: string;
  value2Title?: string;
  value3Title?: string;
  /** The win streak, and how often picks and bans were right, in place of waivers and points. */
  isWeeklyReport?: boolean;
  /** How far each team has moved since the week before `reportWeek`. */
  showStandingChanges?: boolean;
  reportWeek?: number;
}

const texts = KEYS.postDraft.lol.leagueDetail;

/** Of "WWLWW", the wins at the end. */
const countStreak = (record = '') => /W*$/.exec(record)![0].length;

/**
 * A total of zero gives "0.0%" instead of dividing by zero. 7 of 10 becomes "70.0%", and 1 of 3
 * becomes "33.3%".
 */
const describeShare = (right = 0, total = 0) =>
  `${(total ? (100 * right) / total : 0).toFixed(1)}%`;

/**
 * The order must match the titles that the caller passes. A roster without metadata or settings
 * still yields a streak of 0 and two shares of "0.0%".
 */
const readReport = ({ metadata, settings }: Roster) => [
  countStreak(metadata?.record),
  describeShare(settings?.correct_picks, settings?.total_picks),
  describeShare(settings?.correct_bans, settings?.total_bans),
];

/**
 * Number() drops the zeros that toFixed leaves at the end, so 101.50 is shown as 101.5.
 */
const readSeason = (league: League, roster: Roster) => [
  getWaiverStanding(league, roster).text,
  Number(getSeasonPoints(roster, 'fpts').toFixed(2)),
  Number(getSeasonPoints(roster, 'fpts_against').toFixed(2)),
];

/** The teams of a League of Legends league in their order, each with three values. */
export function StandingsTable(props: StandingsTableProps) {
  const { leagueId, isWeeklyReport, showStandingChanges, reportWeek } = props;
  const styles = themed.useThemedStyles();
  const league = useLeagueValue(leagueId, (held) => held);
  const { rosters } = useAppSelector((state) => getLeagueStandings(state, leagueId));
  const users = useAppSelector((state) => state.league.usersInLeagueMap[leagueId]) ?? {};
  // A hook can't be skipped between renders, so week 0 is passed where no changes are wanted.
  const ranksBefore = useLastWeekRanks(leagueId, showStandingChanges ? reportWeek : 0);
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // This return has to stay below the hooks, since React needs the same ones in each render.
  if (!league) return null;
  return (
    <View style={styles.card}>
      <Row style={styles.header}>
        <AppText role="heading" style={styles.title}>
          {localize(texts.standings)}
        </AppText>
        <FixedTextSize>
          {[props.value1Title, props.value2Title, props.value3Title].map((title, index) => (
            <AppText key={index} style={[styles.label, isSmallScreen && valueColumn.narrow]}>
              {title}
            </AppText>
          ))}
        </FixedTextSize>
      </Row>
      {rosters.map((roster, index) => {
        const { roster_id: rosterId, owner_id: ownerId } = roster;
        // The user can be missing, which is why both name helpers also take the roster's id.
        const user = users[ownerId ?? ''];
        // A team that was fifth and is now third gets 5 - 3 = 2, a gain of two places. Without an
        // earlier rank the current one is used, which gives 0. Outside the weekly report the
        // difference is 0 whatever showStandingChanges says.
        const rank = index + 1;
        return (
          <StandingsTableRow
            displayName={getOwnerLabel(user, rosterId)}
            teamName={getTeamName(user, rosterId)}
            avatar={isWeeklyReport ? user?.avatar : getTeamAvatar(user)}
            key={rosterId}
            ownerId={ownerId}
            rank={rank}
            rankDifference={isWeeklyReport ? (ranksBefore[rosterId] ?? rank) - rank : 0}
            record={getRecordText(roster)}
            sport={league.sport}
            values={isWeeklyReport ? readReport(roster) : readSeason(league, roster)}
          />
        );
      })}
    </View>
  );
}

/**
 * A title starts from the same column width as the values below it, and both take the narrow width
 * on a small screen, so a change to one side alone would break the columns.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  header: { paddingTop: 16, paddingBottom: 8, paddingLeft: 16, paddingRight: 12 },
  title: { ...Fonts.Styles.Subhead, flex: 1, color: theme.primaryText },
  label: {
    ...Fonts.Styles.Overline,
    ...valueColumn.usual,
    color: theme.secondaryText,
  },
}));
