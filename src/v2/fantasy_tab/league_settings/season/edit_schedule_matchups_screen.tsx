/*
 * Edits the matchups of the weeks that haven't been scored, for a league that is in season. The
 * outer screen checks the league's status and hands a league that is surely there to the editor.
 * The editor picks a week, turns that week's opponents into pairs for TeamPairs and passes swaps
 * back to `useScheduleEdits`, which holds them until the page is saved. Drawing all weeks anew
 * goes to the server at once, without the page's save.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LEAGUE_STATUS } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import { type League, randomizeOpponents } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useSending } from '@/ui/hooks';
import { HorizontalOptionPicker } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { SettingsPage } from '../form/settings_page';
import { type TeamPair, TeamPairs } from './team_pairs';
import { pairOpponents, useScheduleEdits } from './use_schedule_edits';

const getTitle = () => localize(KEYS.mainSettings.commish.options.schedule.title);

/** Lets the commissioner choose who plays whom in the weeks of the regular season to come. */
export function EditScheduleMatchupsScreen({ leagueId }: { leagueId: string }) {
  // The status is checked here, before the editor mounts, so that its hooks can rely on a league
  // and no schedule is loaded outside the season.
  const league = useLeagueValue(leagueId, (held) => held);
  return league?.status === LEAGUE_STATUS.IN_SEASON ? (
    <ScheduleEditor league={league} />
  ) : (
    <CollapsingTitleScreen title={getTitle()}>
      <EmptyView icon="calendar" title="Only allowed in regular season" />
    </CollapsingTitleScreen>
  );
}

function ScheduleEditor({ league }: { league: League }) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { league_id: leagueId } = league;
  const isCommish = useIsCommish(leagueId);
  // The changes of all weeks live in this hook, so going to another week keeps them and one save
  // sends every changed week.
  const { weeks, readWeek, swap, reload, ...schedule } = useScheduleEdits(league);
  const [chosenWeek, setWeek] = useState<number>();
  // The first open week is shown until the user picks one. With no open weeks this is undefined,
  // but `renderWeeks` returns before it uses the value.
  const week = chosenWeek ?? weeks[0];
  const drawing = useSending();

  const drawAnew = () =>
    drawing.send({
      ask: {
        title: 'Draw all weeks anew?',
        message: `Weeks ${weeks[0]} to ${weeks.at(-1)} get new matchups by chance.`,
      },
      // The draw replaces the matchups on the server, so `reload` then drops the unsaved swaps and
      // reads the weeks again.
      request: () => dispatch(randomizeOpponents(leagueId)),
      onSuccess: reload,
      toast: { icon: 'success', text: 'Saved!' },
    });

  const renderWeeks = () => {
    // This comes before the loading checks because the hook loads nothing when there are no open
    // weeks.
    if (weeks.length === 0) return <EmptyView icon="calendar" title="All weeks have been played" />;
    if (schedule.loading) return <LoadingView />;
    if (schedule.hasFailed) return <FailedView onRetry={schedule.retry} />;
    // A team with a bye is alone in its group, so `opponentId` is undefined and its other place
    // reads as a bye. Opponents { 1: 5, 2: null, 4: 5 } give [1, 4] and [2].
    const pairs = pairOpponents(readWeek(week)).map(
      ([rosterId, opponentId]): TeamPair => [{ rosterId }, { rosterId: opponentId }],
    );
    return (
      <>
        <View>
          <HorizontalOptionPicker
            contentContainerStyle={styles.weeks}
            items={weeks.map((value) => ({ value, name: `WEEK ${value}` }))}
            label="Week"
            onSelected={setWeek}
            selectedValue={week}
          />
        </View>
        <AppText style={styles.note}>Tap on a team to put another one in its place</AppText>
        <TeamPairs
          leagueId={leagueId}
          onSwap={(rosterId, other) => swap(week, rosterId, other)}
          pairs={pairs}
        />
        <OutlineButton
          height={48}
          loading={drawing.loading}
          onPress={drawAnew}
          style={styles.draw}
          text="Draw all weeks anew"
        />
      </>
    );
  };

  // Anyone but the commissioner gets the page without its weeks.
  return (
    <SettingsPage
      isChanged={schedule.isChanged}
      isEditable={isCommish}
      save={schedule.save}
      title={getTitle()}
    >
      {isCommish && renderWeeks()}
    </SettingsPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  weeks: { paddingHorizontal: 16 },
  note: { ...Fonts.Styles.Body2, margin: 16, color: theme.secondaryText },
  draw: { marginTop: 24, marginHorizontal: 16 },
}));
