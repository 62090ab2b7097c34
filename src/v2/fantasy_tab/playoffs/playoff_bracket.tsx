/*
 * Shows a league's upper and lower brackets on two boards that share one drawing function. The
 * league comes from the store and its brackets from usePlayoffs, which also fetches the weeks
 * played in them. While there is no drawn bracket, the screen falls back to loading, failure with
 * a retry, a preview made from the settings, or nothing.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getBracketRounds, PLAYOFF_TYPE } from '@/rules/playoffs';
import { getRostersInLeague, type League } from '@/state/league';
import { FailedView, LoadingView } from '@/ui/feedback';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../hooks';
import { BracketBoard } from './bracket_board';
import { BracketMatchupCell } from './bracket_matchup_cell';
import { LoserBracketHeading } from './loser_bracket_heading';
import { PlayoffBracketPreview } from './playoff_bracket_preview';
import { usePlayoffs } from './use_playoffs';

interface PlayoffBracketProps {
  leagueId: string;
  /** The round played in this week stands out. */
  highlightWeek?: number;
}

/** A league's playoffs, upper and lower. Until the server has drawn them, their preview. */
export function PlayoffBracket({ leagueId, highlightWeek }: PlayoffBracketProps) {
  // Brackets is a component of its own because its hooks need a league that is there; a hook can't
  // be called after a conditional return.
  const league = useLeagueValue(leagueId, (held) => held);
  return league ? <Brackets highlightWeek={highlightWeek} league={league} /> : <LoadingView />;
}

function Brackets({ league, highlightWeek }: { league: League; highlightWeek?: number }) {
  const { league_id: leagueId } = league;
  const styles = themed.useThemedStyles();
  const { playoffs, loading, hasFailed, retry } = usePlayoffs(league);
  // One roster with a rank other than 0 is enough to show the note about edited seeding.
  const isSeededByHand = useAppSelector((state) =>
    getRostersInLeague(state, leagueId).some((roster) => roster.settings?.rank),
  );
  // The team count comes from the league itself and is written last, so it wins over a num_teams
  // already among the settings.
  const settings = { ...league.settings, num_teams: league.total_rosters };

  // Held brackets win over the request's state: a reload that is running or has failed leaves them
  // on screen. Without any, loading is checked before failure, and a league with no first playoff
  // week shows nothing.
  if (!playoffs?.bracket?.length) {
    if (loading) return <LoadingView />;
    if (hasFailed) return <FailedView onRetry={retry} />;
    return league.settings.playoff_week_start ? (
      <PlayoffBracketPreview settings={settings} />
    ) : null;
  }

  // Both boards differ only by this flag. In the lower one losers move on unless the type is
  // consolation, where winners do, as in the upper one.
  const renderBoard = (isLower: boolean) => (
    <BracketBoard
      heading={isLower && <LoserBracketHeading playoffType={league.settings.playoff_type} />}
      highlightWeek={highlightWeek}
      isOver={league.status === 'complete'}
      renderBox={(matchup, weeks) => (
        <BracketMatchupCell
          leagueId={leagueId}
          losersMoveOn={isLower && league.settings.playoff_type !== PLAYOFF_TYPE.CONSOLATION}
          matchup={matchup}
          weeks={weeks}
        />
      )}
      rounds={getBracketRounds(playoffs[isLower ? 'loserBracket' : 'bracket'], isLower, settings)}
      settings={settings}
    />
  );

  return (
    <View style={styles.brackets}>
      {isSeededByHand && (
        <AppText style={styles.note}>(Commish has manually edited playoff seeding)</AppText>
      )}
      {renderBoard(false)}
      {renderBoard(true)}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  brackets: { gap: 12 },
  note: { ...Fonts.Styles.Body3, textAlign: 'center', color: theme.secondaryText },
}));
