/*
 * Draws a league's general menu in two parts: the grouped rows that listGeneralGroups chooses, and
 * under a border the endings, which are put together and filtered here. Hooks supply the
 * membership and the awaited keepers that the choice depends on. Hiding and leaving go through the
 * parent's `exit`, whereas a supplemental draft is sent from here and then closes the screen.
 */
import { View } from 'react-native';
import { LEAGUE_STATUS } from '@/constants/league';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { alertReason } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import {
  createSupplementalDraft,
  getIsAwaitingKeepers,
  type League,
  leaveLeague,
  updateLeagueOrdering,
} from '@/state/league';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { useMembership } from '../people/membership';
import { listGeneralGroups } from './entries';
import type { LeagueExit } from './use_league_exit';

interface GeneralTabProps {
  league: League;
  /**
   * The screen around this tab reads isLeaving from the same object to keep the league in view on
   * the way out, so pass that one on and don't make another here.
   */
  exit: LeagueExit;
  /** Of a sport that needs explaining: how its leagues run. */
  showTutorial?: () => void;
}

/** What every member of a league finds in its menu, and the ways out of it. */
export function GeneralTab({ league, exit, showTutorial }: GeneralTabProps) {
  const styles = themed.useThemedStyles();
  const { mint, salmon, secondaryText } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const { league_id: leagueId, sport, season_type: seasonType, status } = league;
  const member = useMembership(leagueId);
  const isAwaitingKeepers = useAppSelector((state) => getIsAwaitingKeepers(state, leagueId));
  const isPool = isBracketLeague(sport, seasonType);
  const { options, supplementalDraft } = KEYS.mainSettings.general;
  // Serves as the row's title and as the title of the question it asks, so that the two agree.
  const leaveTitle = localize(isPool ? options.leave.cbbTitle : options.leave.title);

  const addDraft = () =>
    send({
      ask: {
        title: localize(supplementalDraft.standard.title),
        message: localize(supplementalDraft.standard.description),
      },
      request: () => dispatch(createSupplementalDraft(leagueId)),
      onSuccess: () => leaveScreen(navigation),
      onErrors: alertReason,
    });
  const hide = () =>
    exit.leave({
      ask: {
        title: localize(isPool ? options.hide.cbbTitle : options.hide.title),
        message: localize(options.hide.confirm),
      },
      // A league is hidden by giving it the order -1. The map names this league alone. The row for
      // hiding needs a display_order of at least 0, with a missing one counted as 0, so a league
      // at -1 isn't offered it again.
      request: () => dispatch(updateLeagueOrdering({ [leagueId]: -1 })),
      toast: { text: 'Done!' },
      onErrors: alertReason,
    });
  const leave = () =>
    exit.leave({
      ask: { title: leaveTitle, message: localize(options.leave.confirm), isDestructive: true },
      request: () => dispatch(leaveLeague(leagueId)),
      onErrors: alertReason,
    });

  // Kept in the order of the screen, with leaving last and always shown. `as const` keeps the icon
  // names literal, which Icon's typed `name` needs. Positions are counted after filtering: a
  // member who gets neither a draft nor a tutorial row sees hiding at index 0 and leaving at index
  // 1.
  const endings = [
    {
      title: localize(supplementalDraft.standard.title),
      icon: 'add-circle-outline',
      isShown: member.isCommish && !isPool && status === LEAGUE_STATUS.IN_SEASON,
      onPress: addDraft,
    },
    {
      title: localize(
        isLeagueOfLegends(sport) ? KEYS.introScreen.lol.howTo.button : options.gamePicks.title,
      ),
      icon: 'help-circle-outline',
      isShown: !!showTutorial,
      onPress: showTutorial,
    },
    {
      title: localize(isPool ? options.hide.cbbTitle : options.hide.title),
      icon: 'eye-off-outline',
      isShown: (league.display_order ?? 0) >= 0,
      onPress: hide,
    },
    {
      title: leaveTitle,
      icon: 'log-out-outline',
      tintColor: salmon,
      isShown: true,
      onPress: leave,
    },
  ] as const;

  // The index starts at 0 again in each section and among the endings. An ending's icon and
  // isShown are taken off before the rest is spread, so the row receives only its title, onPress
  // and, for leaving, the tint.
  return (
    <>
      {listGeneralGroups(league, member, isAwaitingKeepers).map(({ title, entries }) => (
        <SettingsSection key={title} title={title}>
          {entries.map((entry, index) => (
            <SettingsMenuItem
              description={entry.description}
              index={index}
              key={entry.title}
              onPress={entry.open}
              picture={<Icon color={mint} name={entry.icon} size={24} />}
              title={entry.title}
            />
          ))}
        </SettingsSection>
      ))}
      <View style={styles.endings}>
        {endings
          .filter(({ isShown }) => isShown)
          .map(({ icon, isShown: _, ...ending }, index) => (
            <SettingsMenuItem
              {...ending}
              index={index}
              key={ending.title}
              mark={<Icon color={secondaryText} name={icon} size={24} />}
            />
          ))}
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  endings: {
    marginTop: 24,
    borderTopWidth: 1,
    borderTopColor: theme.backgroundCard,
  },
}));
