/*
 * Lets the scores of a scored week be changed and that week's matchup records be worked out again.
 * The outer screen holds the chosen week and offers those from 1 to the last one scored. The part
 * below it loads the week's legs, lists the teams with a score to edit, and has the button for the
 * recalculation. The two steps are separate requests: each row saves its own score, and the button
 * is meant to be pressed once the scores are right.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import { getPresentWeek } from '@/rules/league';
import { isInPlayoffs } from '@/rules/playoffs';
import {
  getLeagueDetail,
  getMultipleMatchupLegs,
  getRostersInLeague,
  type League,
  recalculateMatchupScoring,
} from '@/state/league';
import { GradientButton } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { HorizontalOptionSelector } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { EditRosterWeekScoreRow } from './edit_roster_week_score_row';

/** Where a commissioner corrects the scores of a week that is over. */
export function EditLeagueMatchupsScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const league = useLeagueValue(leagueId, (held) => held);
  // Zero while the league is not in the store and also before any week is scored; both cases end
  // in the empty view.
  const lastScored = league?.settings.last_scored_leg ?? 0;
  // Undefined until a week is picked, so that the selection follows lastScored. Had the state
  // started from lastScored itself, it would keep the 0 of a first render without the league.
  const [chosenWeek, setWeek] = useState<number>();
  const week = chosenWeek ?? lastScored;
  // With 3 as the last scored week, this offers 1, 2 and 3.
  const weeks = Array.from({ length: lastScored }, (_, index) => ({
    value: index + 1,
    name: `${index + 1}`,
    description: 'wk.',
  }));

  return (
    <CollapsingTitleScreen
      subtitle="Only past weeks are allowed to be updated"
      title="Edit Matchup Scores"
    >
      {league && lastScored > 0 ? (
        <View style={styles.content}>
          <AppText style={styles.label}>SELECT WEEK</AppText>
          <HorizontalOptionSelector
            flip
            items={weeks}
            label="Week"
            onSelected={setWeek}
            scrollToSelected
            selectedValue={week}
          />
          <WeekScores league={league} week={week} />
        </View>
      ) : (
        <EmptyView icon="calendar-outline" title="Please check back after week 1." />
      )}
    </CollapsingTitleScreen>
  );
}

function WeekScores({ league, week }: { league: League; week: number }) {
  const { league_id: leagueId, sport, settings } = league;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  // The key names the league and the week, so that the load of one week is not taken for that of
  // another.
  const legs = useLoadWhenMissing(`scores/${leagueId}/${week}`, (run) =>
    run(getMultipleMatchupLegs(leagueId, [week])),
  );
  const { loading, send } = useSending();
  // These returns stand below all the hooks, because React needs the same hooks to run in each
  // render.
  if (legs.loading) return <LoadingView />;
  if (legs.hasFailed) return <FailedView onRetry={legs.retry} />;

  const recalculate = () =>
    send({
      ask: {
        title: 'Are you sure?',
        message: `Confirm that you want to recalculate all matchup records for week ${week}.`,
        confirm: 'OK',
      },
      request: () => dispatch(recalculateMatchupScoring(leagueId, week)),
      // The league is fetched again only after the recalculation has succeeded, and for its
      // present week, not for the week being edited.
      onSuccess: () =>
        dispatch(
          getLeagueDetail(leagueId, [getPresentWeek({ settings })], isInPlayoffs(settings), sport),
        ),
      toast: { icon: 'success', text: 'Done!' },
      // Takes no notice of which errors came back: one fixed text is shown for them all.
      onErrors: () => showToast({ icon: 'error', text: 'Error. Cannot recalculate' }),
    });

  return (
    <>
      <AppText style={styles.hint}>Update team scores first and then recalculate</AppText>
      <GradientButton
        loading={loading}
        onPress={recalculate}
        text={`Recalculate all matchup records for week ${week}`}
        textStyles={Fonts.Styles.Body3Bold}
      />
      <Row style={styles.heading}>
        <AppText role="heading" style={styles.week}>{`Week ${week}`}</AppText>
        <AppText style={styles.hint}>Tap on score to edit</AppText>
      </Row>
      <View>
        {rosters.map(({ roster_id: rosterId }) => (
          <EditRosterWeekScoreRow
            key={rosterId}
            leagueId={leagueId}
            rosterId={rosterId}
            week={week}
          />
        ))}
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 4 },
  hint: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  label: { ...Fonts.Styles.Menu, color: theme.secondaryText },
  heading: { justifyContent: 'space-between', paddingTop: 8 },
  week: { ...Fonts.Styles.Title, color: theme.primaryText },
}));
