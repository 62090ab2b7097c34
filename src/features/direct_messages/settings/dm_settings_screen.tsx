/*
 * Shows the settings of one conversation: notifications and members for both types, and for a
 * group also its name, invitations and leaving. Type and title come from the store, while members,
 * the switch and the state of loading come from `useDmSettings`. An invitation takes a detour: the
 * people finder receives the hook's `invite` as its callback, and the person picked there then
 * appears in the hook's member list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showNetworkActionFailureToastIfNeeded, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AccountPage } from '@/features/account';
import { useAppNavigation } from '@/navigation';
import { changeDmTitle, DM_TYPE, getDmById, leaveDm } from '@/state/dm';
import { Touchable } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useSending } from '@/ui/hooks';
import { ActionMark, SettingsMenuItem, SettingsSection, SwitchItem } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { idsOf } from '../message_people';
import { MemberRow } from './member_row';
import { RenamePrompt } from './rename_prompt';
import { useDmSettings } from './use_dm_settings';

interface Props {
  dmId: string;
  /** Closes the conversation behind this screen, which the user is no longer in. */
  onLeave?: () => void;
}

/**
 * Keyed by the conversation's type. Until the store knows the type, the page is headed "Settings".
 */
const TITLES = { group: 'Group Settings', single: 'Chat Settings' };
const ERROR_TIME = 6000;

function ChatName({ dmId, title }: { dmId: string; title?: string | null }) {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  /** The prompt offers it again, to be corrected. */
  const [refusedName, setRefusedName] = useState<string>();

  // Runs after the prompt has closed, so a toast has to tell the outcome. If "Team" is refused, it
  // is kept and handed to the prompt in place of the stored title; a later success clears it, and
  // the stored title counts again.
  async function rename(name: string) {
    const { errors } = await dispatch(changeDmTitle(dmId, name));
    setRefusedName(errors && name);
    if (errors) showToast({ icon: 'error', text: errors[0], time: ERROR_TIME });
    else showToast({ icon: 'success', text: 'Saved!' });
  }

  // The row uses `||`, so a blank title also reads "Name this group". The prompt uses `??`, so a
  // refused name is handed back even if it was blank.
  return (
    <SettingsSection title="Chat Name">
      <SettingsMenuItem
        title={title || 'Name this group'}
        onPress={() => setIsAsking(true)}
        mark={<ActionMark icon="pencil" />}
      />
      <RenamePrompt
        name={refusedName ?? title ?? ''}
        onClose={() => setIsAsking(false)}
        onRename={rename}
        visible={isAsking}
      />
    </SettingsSection>
  );
}

function LeaveGroup({ dmId, onLeave }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { red, backgroundDark } = useAppTheme();
  const { send } = useSending();

  const leave = () =>
    send({
      ask: {
        title: 'Leaving Group',
        message: 'Goodbye is always the hardest!',
        isDestructive: true,
      },
      // Tells of a failure itself, and still returns the result so that `useSending` can judge it.
      // This is why `onErrors` below has nothing left to do.
      async request() {
        const result = await dispatch(leaveDm(dmId));
        showNetworkActionFailureToastIfNeeded(result);
        return result;
      },
      // This screen goes first and the conversation behind it second; the other way round, the
      // conversation would be closed while its settings still lie on top.
      onSuccess() {
        leaveScreen(navigation);
        onLeave?.();
      },
      onErrors: () => {},
    });

  return (
    <Touchable onPress={leave} style={styles.leave}>
      <AppText color={toLegible(red, backgroundDark)} style={styles.leaveText}>
        Leave Group
      </AppText>
    </Touchable>
  );
}

/** A conversation's notifications and members; a group's name, and the ways into and out of it. */
export function DmSettingsScreen({ dmId, onLeave }: Props) {
  const navigation = useAppNavigation();
  // Destructured at once, so the selector must give an object on each render. The type may be
  // missing from it: then `isGroup` is false and the group's parts stay hidden.
  const { dm_type: type, title } = useAppSelector((state) => getDmById(state, dmId));
  const { status, members, ...settings } = useDmSettings(dmId);
  const isGroup = type === DM_TYPE.GROUP.name;

  // The ids are those at the moment of the press. They include people invited on this visit, even
  // where the invitation failed, because `invite` leaves their row in the list; such a person is
  // not offered again until the members are reloaded.
  const findPeople = () =>
    navigation.navigate('DmAddPeopleScreen', {
      onSelect: settings.invite,
      filterUserIds: idsOf(members),
    });

  // A failed load still shows the sections with whatever did arrive, and puts the retry below the
  // members. Retrying sets the status back to loading, which replaces all sections, so a refused
  // name kept in `ChatName` is forgotten.
  return (
    <AccountPage title={type ? TITLES[type] : 'Settings'}>
      {status === 'loading' ? (
        <LoadingView />
      ) : (
        <>
          {isGroup && <ChatName dmId={dmId} title={title} />}
          <SettingsSection title="Notifications">
            <SwitchItem
              description="Get notified of messages"
              title="Allow Notifications"
              onValueChange={settings.setNotifying}
              value={settings.isNotifying}
            />
          </SettingsSection>
          <SettingsSection title="Members">
            {isGroup && (
              <SettingsMenuItem
                title="Invite To Group"
                onPress={findPeople}
                mark={<ActionMark icon="person-add" />}
              />
            )}
            {members.map((member) => (
              <MemberRow isGroup={isGroup} key={member.user_id} member={member} />
            ))}
            {status === 'failed' && <FailedView onRetry={settings.retry} />}
          </SettingsSection>
          {isGroup && <LeaveGroup dmId={dmId} onLeave={onLeave} />}
        </>
      )}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  leave: { height: 56, marginTop: 32, alignItems: 'center', justifyContent: 'center' },
  leaveText: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15 },
});
