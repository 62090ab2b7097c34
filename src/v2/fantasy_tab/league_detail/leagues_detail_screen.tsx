import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { setSharedNavLeagueId } from '@/state/shared_nav_params';
import { AvatarLeague } from '@/ui/avatars';
import { FailedView, LoadingView } from '@/ui/feedback';
import type { DeepLinkTabParams } from '@/ui/tabs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LeagueFilledTracker } from './league_filled_tracker';
import { LeagueGoneView } from './league_gone_view';
import { LeagueTabs } from './league_tabs';
import { type LeagueLoadStatus, useLeagueDetail } from './use_league_detail';
import { useReturnOnTabPress } from './use_return_on_tab_press';

interface Props extends DeepLinkTabParams {
  leagueId: string;
  /** What the caller knows of the league before the store holds it. */
  status?: string;
}

/** A league's home: its name over the tabs that suit its sport and status. */
export function LeaguesDetailScreen({ leagueId }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const styles = themed.useThemedStyles();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const memberCount = useAppSelector((state) => state.league.userIdsInLeague[leagueId]?.length);
  const { status, reload } = useLeagueDetail(leagueId);
  useReturnOnTabPress();
  useScoreListener(league?.sport, { dispatchToStore: true });

  useEffect(() => {
    dispatch(setSharedNavLeagueId(leagueId));
  }, [dispatch, leagueId]);

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        centerContent={
          league && (
            <View style={styles.title}>
              <AvatarLeague
                avatar={league.avatar}
                name={league.name}
                sport={league.sport}
                width={28}
              />
              <AppText accessibilityRole="header" numberOfLines={1} style={styles.name}>
                {league.name}
              </AppText>
            </View>
          )
        }
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
      />
      {league && (
        <ScheduleDataLoader season={league.season} seasonType="regular" sport={league.sport} />
      )}
      {!!memberCount && (
        <LeagueFilledTracker
          key={`${leagueId} ${memberCount}`}
          leagueId={leagueId}
          numUsersInLeague={memberCount - 1}
        />
      )}
      {league ? (
        // Nothing that was chosen in one league may carry over into the next.
        <LeagueTabs key={leagueId} league={league} />
      ) : (
        <MissingLeague onRetry={reload} status={status} />
      )}
    </View>
  );
}

interface MissingLeagueProps {
  status: LeagueLoadStatus;
  onRetry: () => void;
}

function MissingLeague({ status, onRetry }: MissingLeagueProps) {
  if (status === 'loading') return <LoadingView />;
  return status === 'unanswered' ? <FailedView onRetry={onRetry} /> : <LeagueGoneView />;
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  name: { ...Fonts.Styles.Subhead, flexShrink: 1, lineHeight: 24, color: theme.primaryText },
}));
