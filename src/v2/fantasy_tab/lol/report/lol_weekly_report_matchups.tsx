/*
 * Lists a league's matchups for the report's week, each as a row with two sides. The report
 * supplies the week and the teams' names, whereas matchups, points and champions are read from the
 * store. Only a roster id goes from the list to a row; the row finds both legs itself, settles
 * which side leads, and hands each leg to the same side component, mirrored for the right.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import type { LolWeeklyReport } from '@/rules/reports';
import {
  getMyRosterId,
  getRosterMatchup,
  getSortedUniqueMatchupsInLeague,
  type Matchup,
} from '@/state/league';
import { getLolSide } from '@/state/score';
import { AvatarChampion } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import { ReportAvatar, ReportSection, ReportText } from '../../reports/report_parts';
import { describeTeam, formatScore } from '../../reports/report_record';
import { useShownPoints } from '../matchup/shown_points';

interface LolWeeklyReportMatchupsProps {
  leagueId: string;
  sport: string;
  report: LolWeeklyReport;
}

/** The week's matchups, the user's own first. Their points are worked out, as everywhere else. */
export function LolWeeklyReportMatchups(props: LolWeeklyReportMatchupsProps) {
  const { leagueId, report } = props;
  // A missing week, or week 0, gives nothing. The test stands out here because the hooks in
  // `Matchups` need a week and may not be called conditionally. The key makes another league start
  // with a fresh component.
  return report.week ? <Matchups {...props} key={leagueId} week={report.week} /> : null;
}

/**
 * The report's week once it is known to be there, so that nothing further down has to test it
 * again.
 */
type WeekProps = LolWeeklyReportMatchupsProps & { week: number };

function Matchups(props: WeekProps) {
  const { leagueId, week } = props;
  const styles = themed.useThemedStyles();
  // Returns nothing that is used here: it is called for the week's data, which reaches the rows
  // through the store.
  useLeagueWeek(leagueId, week);
  // One leg stands for each matchup, and its roster becomes the left side of the row.
  const matchups = useAppSelector((state) =>
    getSortedUniqueMatchupsInLeague(state, leagueId, week, getMyRosterId(state, leagueId)),
  );
  return (
    <ReportSection title={localize(KEYS.weeklyReport.leagueMatchups.header).toUpperCase()}>
      <View style={styles.rows} testID="lol-report-matchups">
        {matchups.map(({ roster_id: rosterId }) => (
          <LolWeeklyReportMatchupRow {...props} key={rosterId} rosterId={rosterId} />
        ))}
      </View>
    </ReportSection>
  );
}

function LolWeeklyReportMatchupRow({ rosterId, ...props }: WeekProps & { rosterId: number }) {
  const { leagueId, week } = props;
  const styles = themed.useThemedStyles();
  const { leg, opponentLeg } = useAppSelector((state) =>
    getRosterMatchup(state, leagueId, week, rosterId),
  );
  // Without the roster's own leg there is no row. The opponent's leg may be missing by itself: an
  // empty side then keeps the left one at half the width.
  if (!leg) return null;
  // Only the sign counts: 52.5 against 47 gives 5.5, so the left side wins; below 0 it is the
  // right one, and at 0 neither. The figures on show don't come from here but from
  // `useShownPoints`.
  const lead = (leg.max_points ?? 0) - (opponentLeg?.max_points ?? 0);
  return (
    <View style={styles.row}>
      <LolWeeklyReportRosterScore {...props} flip={false} roster={leg} winner={lead > 0} />
      {opponentLeg ? (
        <LolWeeklyReportRosterScore {...props} flip roster={opponentLeg} winner={lead < 0} />
      ) : (
        <View style={styles.side} />
      )}
      <View style={styles.badge}>
        <ReportText look="smallStrong">{localize(KEYS.common.vs)}</ReportText>
      </View>
    </View>
  );
}

type RosterScoreProps = WeekProps & { roster: Matchup; flip: boolean; winner: boolean };

function LolWeeklyReportRosterScore(props: RosterScoreProps) {
  const { leagueId, sport, report, week, roster, flip, winner } = props;
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  // The hook takes a list of legs, and each side hands in just its own. The adjusted points stand
  // large, the base points small and in brackets below.
  const { basePoints, adjustedPoints } = useShownPoints([roster]);
  const { cards } = useAppSelector((state) => getLolSide(state, leagueId, week, roster.roster_id));
  const team = describeTeam(report, roster.roster_id);
  // On the right everything runs from the outer edge inwards: `row-reverse` mirrors avatar, score
  // and champions, and the texts are aligned to the right. On the left both extras are false,
  // which a style list ignores.
  const line = [styles.line, flip && styles.flipped];
  const aligned = flip && styles.right;
  const base = localize(KEYS.league.lol.scoring.base);
  return (
    <View style={styles.side}>
      <View style={line}>
        <ReportAvatar team={team} width={32} />
        <View style={styles.names}>
          <ReportText look="strong" style={aligned}>
            {team.teamName}
          </ReportText>
          <ReportText isQuiet look="small" style={aligned}>
            {team.displayName ? `@${team.displayName}` : ''}
          </ReportText>
        </View>
      </View>
      <FixedTextSize>
        <View style={line}>
          <ReportText isQuiet={!winner} look="score">
            {formatScore(adjustedPoints)}
          </ReportText>
          {winner && (
            <View aria-label="Winner" role="img">
              <Icon color={yellow} name="trophy" size={14} />
            </View>
          )}
        </View>
        <ReportText isQuiet look="small" style={aligned}>
          {`(${base}) ${formatScore(basePoints)}`}
        </ReportText>
      </FixedTextSize>
      <View style={[line, styles.champions]}>
        {Object.values(cards).map(({ position, matches }) => {
          // One avatar for each card: the games of all its matches are put in a single row, and
          // the first with a champion supplies it. Games with none, 12 and 40 show 12. If no game
          // has one, the avatar is still drawn with an undefined id, so that the position keeps
          // its place.
          const games = matches.flatMap((match) => match.games);
          const heroId = games.find((game) => game.heroId)?.heroId;
          return <AvatarChampion championId={heroId} key={position} sport={sport} width={22} />;
        })}
      </View>
    </View>
  );
}

/**
 * Diameter of the round badge between the sides. Being absolute it takes up no room, so the row's
 * gap of 34 leaves it 2 on either side. `left: '50%'` puts its left edge in the middle, and the
 * margin of -15 moves its centre there.
 */
const BADGE = 30;

const themed = createThemedStyleSheet((theme) => ({
  rows: { gap: 8 },
  row: {
    flexDirection: 'row',
    gap: BADGE + 4,
    padding: 12,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  side: { flex: 1, minWidth: 0, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  flipped: { flexDirection: 'row-reverse' },
  right: { textAlign: 'right' },
  names: { flex: 1, minWidth: 0 },
  champions: { gap: 3, marginTop: 4 },
  badge: {
    position: 'absolute',
    top: 50,
    left: '50%',
    // Measured from the row's padding.
    marginLeft: -BADGE / 2,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
}));
