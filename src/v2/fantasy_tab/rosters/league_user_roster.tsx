import { useState } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useScoreListener } from '@/features/scores/live/use_score_listener';
import { useBottomTabBarControls } from '@/navigation';
import { checkIsKeeperOrDynastyLeague, EMPTY_SLOT } from '@/rules/league';
import { getLineupPermission } from '@/rules/lineup';
import { EmptyView, FailedView } from '@/ui/feedback';
import { LeagueRosterLoadingView } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useMyRosterId } from '../hooks';
import { MatchupSummary } from './matchup_summary';
import { RosterSection } from './roster_section';
import {
  createRosterSectionsSelector,
  getShownLeg,
  type RosterSections,
  type RosterSlotItem,
} from './roster_sections';
import { RosterValidationWarning } from './roster_validation_warning';
import { showSwitchPlayerModal } from './slot_move/show_switch_player_modal';
import { useWeekData } from './use_week_data';

export interface LeagueUserRosterProps {
  leagueId: string;
  rosterId: number;
  /** The week shown; its host owns it. */
  round: number;
  /** Shows the roster record itself, not the week's leg. */
  useRoster?: boolean;
  /** How many players the roster holds beyond its size. */
  numOverRosterLimit?: number;
  hasExpiredTaxi?: boolean;
  disableEdit?: boolean;
  /** A commissioner edits another owner's lineup. */
  isCommishForceUpdate?: boolean;
}

/** The sections in their order, with their titles. */
const SECTIONS = [
  ['starters', KEYS.roster.starters],
  ['bench', KEYS.roster.bench],
  ['reserve', KEYS.roster.reserve],
  ['taxi', KEYS.roster.taxi],
] as const;

const hasPlayers = (sections: RosterSections) =>
  Object.values(sections).some((rows) => rows.some(({ playerId }) => playerId !== EMPTY_SLOT));

/** A team in one week, and for whoever may edit it the way to every change of its lineup. */
export function LeagueUserRoster(props: LeagueUserRosterProps) {
  const { leagueId, rosterId, round, useRoster, isCommishForceUpdate } = props;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { height, scrollViewProps } = useBottomTabBarControls();
  const [getSections] = useState(createRosterSectionsSelector);
  const team = { leagueId, rosterId, round, useRoster };
  const sections = useAppSelector((state) => getSections(state, team));
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const isMyRoster = useMyRosterId(leagueId) === rosterId;
  const hasLeg = useAppSelector((state) => getShownLeg(state, team) !== undefined);
  const { status, reload } = useWeekData(team);
  useScoreListener(league?.sport, { dispatchToStore: true });
  // Without its leg, the present lineup stands in for that of another week.
  const isStandIn = !useRoster && !hasLeg && round !== (league?.settings.leg || 1);

  const isKeeperOrDynastyLeague = checkIsKeeperOrDynastyLeague(league);
  const permission = getLineupPermission({
    ...props,
    disableEdit: props.disableEdit || isStandIn,
    league,
    isMyRoster,
    isKeeperOrDynastyLeague,
  });

  const openSlotMove = ({ player, slotPosition }: RosterSlotItem, index: number) => {
    const edited = { leagueId, rosterId, round, useRoster, isCommishForceUpdate };
    dispatch(showSwitchPlayerModal(edited, player, slotPosition, index));
    AnalyticsTracker.trackEventName('swap_player_team');
  };

  if (!sections || (isStandIn && status === 'loading')) {
    return status === 'failed' ? <FailedView onRetry={reload} /> : <LeagueRosterLoadingView />;
  }
  return (
    <ScrollView {...scrollViewProps} contentContainerStyle={{ paddingBottom: height + 16 }}>
      <MatchupSummary leagueId={leagueId} rosterId={rosterId} week={round} />
      <RosterValidationWarning
        leagueId={leagueId}
        rosterId={rosterId}
        containerStyle={styles.notice}
      />
      {status === 'failed' && (
        <Pressable accessibilityRole="button" onPress={reload} style={styles.retry}>
          <AppText style={styles.retryText}>{localize(KEYS.roster.scoresFailed)}</AppText>
        </Pressable>
      )}
      {hasPlayers(sections) ? (
        SECTIONS.map(([name, title]) => (
          <RosterSection
            key={name}
            title={localize(title)}
            sport={league.sport}
            rows={sections[name]}
            leagueId={leagueId}
            week={round}
            isAllowUpdateLineup={permission[name]}
            onPressSwitchRosterItem={openSlotMove}
          />
        ))
      ) : (
        <EmptyView
          icon="people"
          title={localize(KEYS.roster.noTeam)}
          message={localize(KEYS.roster.noTeamHint)}
        />
      )}
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  notice: { marginHorizontal: 16, marginBottom: 16 },
  retry: {
    minHeight: 44,
    marginHorizontal: 16,
    marginBottom: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  retryText: { ...Fonts.Styles.Body2Bold, color: theme.aqua },
}));
