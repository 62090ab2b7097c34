/*
 * Offers to rename, reset or delete one bracket. Renaming opens another screen, while the other
 * two hand `send` a description of the question, the request and what follows either outcome.
 * Resetting is offered only for college pools whose picks are still open, and deleting only where
 * the caller asks for it.
 */
import { View } from 'react-native';
import { leagueMenuImages as icons } from '@/assets/catalogues/league_menu';
import { messageStream, showAlert, showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { deleteBracket, resetBracket } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { LeagueSettingsCubeItem, SettingsMenuItem } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { useLeagueSport } from '../../hooks';
import { useArePicksLocked } from '../use_bracket';

interface BracketSettingsScreenProps {
  leagueId: string;
  rosterId: number;
  /** The user has another bracket in the pool. */
  showDeleteOption?: boolean;
}

/** What the owner of a bracket can do to it as a whole. */
export function BracketSettingsScreen({
  leagueId,
  rosterId,
  showDeleteOption = false,
}: BracketSettingsScreenProps) {
  const styles = themed.useThemedStyles();
  const { salmon, secondaryText, orange } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const sport = useLeagueSport(leagueId);
  // Read for the league, not for this bracket. In a weekly pool the lock lifts again before every
  // second round, so the reset row can come back.
  const isLocked = useArePicksLocked(leagueId);

  // Only success leaves the screen. After a refusal the picks are still there and the row can be
  // pressed again at once.
  const reset = () =>
    send({
      ask: {
        title: 'Are you sure?',
        message: 'Reset bracket',
        confirm: 'Yes',
        isDestructive: true,
      },
      request: () => dispatch(resetBracket(leagueId, rosterId)),
      onSuccess: () => leaveScreen(navigation),
      toast: { icon: 'success', text: 'Done!' },
      onErrors: () =>
        showToast({ icon: 'error', text: 'There was an error resetting your bracket' }),
    });
  const remove = () =>
    send({
      ask: {
        title: 'Are you sure?',
        message: 'Delete bracket',
        confirm: 'Yes',
        isDestructive: true,
      },
      request: () => dispatch(deleteBracket(leagueId, rosterId)),
      // Leaves the settings first, then asks the bracket panel to close, since the bracket it may
      // be showing is gone. The message carries the league's id and no roster id, so a listener
      // can't tell from it which entry was deleted.
      onSuccess: () => {
        leaveScreen(navigation);
        messageStream.onNext({ type: 'bracket_panel', action: 'close', leagueId });
      },
      // `void` drops the promise of the alert: nothing waits for it to be dismissed.
      onErrors: () => void showAlert({ title: 'Uh oh, this bracket cannot be deleted.' }),
    });

  // `showDeleteOption` is the caller's word, and the screen doesn't count the user's brackets
  // itself. If the option is shown for an only bracket, the request is refused and the alert above
  // answers.
  return (
    <CollapsingTitleScreen title="Bracket Settings">
      <View style={styles.tiles}>
        <LeagueSettingsCubeItem
          description="Update your bracket name"
          icon={icons.leagueUser}
          onPress={() => navigation.navigate('EditLeagueTeamScreen', { leagueId, rosterId })}
          title="Bracket name"
        />
      </View>
      {sport === 'cbb' && !isLocked && (
        <SettingsMenuItem
          description="Clear all picks"
          mark={<Icon color={secondaryText} name="refresh" size={24} />}
          onPress={reset}
          tintColor={orange}
          title="Reset Bracket"
        />
      )}
      {showDeleteOption && (
        <SettingsMenuItem
          description="Nuke this bracket"
          index={1}
          mark={<Icon color={secondaryText} name="trash-outline" size={24} />}
          onPress={remove}
          tintColor={salmon}
          title="Delete Bracket"
        />
      )}
    </CollapsingTitleScreen>
  );
}

const themed = createThemedStyleSheet(() => ({
  tiles: { flexDirection: 'row', marginBottom: 24, paddingHorizontal: 16 },
}));
