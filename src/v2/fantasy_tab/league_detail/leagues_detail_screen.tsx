/*
 * Puts a league's home together: header, the container of tabs that suits the record, and the
 * notices. The store decides what stands in the middle: a held league gets its container, one not
 * held yet is asked for, and one that was held and vanished is declared gone. Interruptions take
 * turns: useIntroduction first, then the slide-down notices, and the header's hint after onQuiet.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isBracketLeague } from '@/constants/sports';
import { NETWORK_ERROR } from '@/core/api';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { getLeague, type League } from '@/state/league';
import type { SlideDownRequest } from '@/state/native_ui';
import { setRecentActivitySearch } from '@/state/search';
import { setSharedNavLeagueId } from '@/state/shared_nav_params';
import { FailedView } from '@/ui/feedback';
import { useHasBeen, useHasShown, useLoadWhenMissing } from '@/ui/hooks';
import type { DeepLinkTabParams } from '@/ui/tabs';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueSport, useLeagueValue } from '../hooks';
import { FantasySlideDownNotifications } from './arrival/fantasy_slide_down_notifications';
import { LeagueFilledTracker } from './arrival/league_filled_tracker';
import { useIntroduction } from './arrival/use_introduction';
import { FantasyTabsLoadingView } from './fantasy_tabs_loading_view';
import { LeagueGoneView } from './league_gone_view';
import { LeagueHeader } from './league_header';
import { findLeagueContainer } from './tabs/league_container';
import { useReturnOnTabPress } from './use_return_on_tab_press';

interface Props extends DeepLinkTabParams {
  leagueId: string;
  /** What the caller knows of the league before the store holds it. */
  status?: League['status'];
  /** A notice to show once, as after joining through matchmaking. */
  triggerConfirmation?: SlideDownRequest;
  /** The user came by an invitation. */
  invitedUser?: boolean;
}

/** A league's home: its name over the tabs that suit its status. */
export function LeaguesDetailScreen(props: Props) {
  // Called out here, so it isn't set up anew when the league id changes and LeagueHome is
  // replaced.
  useReturnOnTabPress();
  // Nothing that was chosen in one league may carry over into the next.
  return <LeagueHome key={props.leagueId} {...props} />;
}

function LeagueHome({ leagueId, status, triggerConfirmation, invitedUser }: Props) {
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();
  // Undefined until the store has the record, so it also serves below as the sign that the league
  // is held.
  const sport = useLeagueSport(leagueId);
  const season = useLeagueValue(leagueId, (league) => league?.season);
  // Worked out again when the record changes, so a league whose draft ends can move to another
  // container while it is open.
  const Container = useLeagueValue(leagueId, (league) => league && findLeagueContainer(league));
  const memberCount = useAppSelector((state) => state.league.userIdsInLeague[leagueId]?.length);
  // A notice handed over by the caller counts as the visit's interruption, so no welcome or swipe
  // lesson is laid over it.
  const isFree = useIntroduction(leagueId, { invitedUser, hasConfirmation: !!triggerConfirmation });
  const [isQuiet, setIsQuiet] = useState(false);
  // Remembers that the league was here, which tells a deleted league from one that hasn't loaded.
  const wasHeld = useHasBeen(!!sport);
  useScoreListener(sport, { dispatchToStore: true });

  const hasShown = useHasShown();
  useEffect(() => {
    // The league is noted as the current and most recent one after the screen has been shown, not
    // as soon as it is built.
    if (!hasShown) return;
    dispatch(setSharedNavLeagueId(leagueId));
    dispatch(setRecentActivitySearch('league', leagueId));
  }, [dispatch, hasShown, leagueId]);

  const absence = wasHeld ? (
    <LeagueGoneView />
  ) : (
    <AwaitedLeague leagueId={leagueId} status={status} />
  );

  // The member count is the tracker's key, so a change of count starts a new tracker: going from 9
  // to 10 members replaces it with one that is given 9. With no members loaded there is no
  // tracker.
  return (
    <View style={styles.screen}>
      <LeagueHeader leagueId={leagueId} mayHint={isQuiet} />
      {Container ? <Container leagueId={leagueId} /> : absence}
      {sport && season && !isBracketLeague(sport) && (
        <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />
      )}
      {!!memberCount && (
        <LeagueFilledTracker
          key={memberCount}
          leagueId={leagueId}
          numUsersInLeague={memberCount - 1}
        />
      )}
      <FantasySlideDownNotifications
        isAllowed={isFree}
        leagueId={leagueId}
        onQuiet={() => setIsQuiet(true)}
        triggerConfirmation={triggerConfirmation}
      />
    </View>
  );
}

/** Asks for a league that the store lacks. One that is missing after an answer, the user has not. */
function AwaitedLeague({ leagueId, status }: Pick<Props, 'leagueId' | 'status'>) {
  // The first argument names the request by league, which keeps the loads of two leagues apart.
  const { loading, result, retry } = useLoadWhenMissing(`league ${leagueId}`, (dispatch) =>
    dispatch(getLeague(leagueId)),
  );
  if (loading) {
    // Without a status from the caller this is falsy and gives the view for before the draft;
    // 'in_season' gives the one for after it.
    const isPastDraft = status && status !== 'pre_draft' && status !== 'drafting';
    // Its sport comes with its record: most leagues play football.
    return <FantasyTabsLoadingView sport="nfl" type={isPastDraft ? 'postdraft' : 'predraft'} />;
  }
  // A network error means that nobody answered, so trying again makes sense. Any other outcome
  // without a league counts as an answer, and the league is shown as gone.
  return result?.errors?.[0] === NETWORK_ERROR ? (
    <FailedView onRetry={retry} />
  ) : (
    <LeagueGoneView />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
