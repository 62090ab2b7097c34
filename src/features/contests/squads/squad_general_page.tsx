/*
 * Lists what a member can reach from the squad's settings and, below that, the ways to archive or
 * leave. The rows come from one array whose order gives them their index, while the member count
 * and the captain's name are read through `useSquad`. Archiving and leaving are handed in by the
 * parent, so this page holds no exit logic of its own.
 */
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { navigateMain, navigateMainNested } from '@/navigation';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import { Icon } from '@/ui/icons';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { countFriends, useSquad } from './use_squad';

interface SquadGeneralPageProps {
  leagueId: string;
  /**
   * Like `leave`, it comes from `useSquadExit` and opens a confirmation first; a press alone
   * changes nothing.
   */
  archive: () => void;
  leave: () => void;
}

/** What every member finds in the squad's settings, and the ways out. */
export function SquadGeneralPage({ leagueId, archive, leave }: SquadGeneralPageProps) {
  const styles = themed.useThemedStyles();
  const { lilac, salmon, secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { members, squad } = useSquad(leagueId);
  // Undefined until the member records have arrived, or when none of them is marked as owner. The
  // description below then leaves the captain out.
  const captain = members.find((member) => member.is_owner);
  // The description joins just the parts that exist, so without a captain no stray comma is left.
  // With 4 members, the count speaks of the reader and 3 friends, and the captain's name follows
  // after a comma. `as const` keeps the icon names as literals instead of widening them to plain
  // strings.
  const entries = [
    {
      title: 'Members',
      description: [
        countFriends(members.length),
        captain && `${captain.display_name} is the captain`,
      ]
        .filter(Boolean)
        .join(', '),
      icon: 'people-outline',
      onPress: () => navigateMain('EditSquadMembersScreen', { leagueId }),
    },
    {
      title: 'Squad picks',
      description: 'What the others have entered',
      icon: 'ticket-outline',
      onPress: () => {
        // The selection has to be stored before the move: the picks screen gets no league id as a
        // parameter and reads the selected squad instead.
        dispatch(setSharedNavSelectedSquadLeagueId(leagueId));
        navigateMainNested('PicksIndexScreen:ChatModal', 'SquadPicksScreen');
      },
    },
    {
      title: 'Notifications',
      description: 'Messages and mentions',
      icon: 'notifications-outline',
      onPress: () => navigateMain('LeagueAlertPrefScreen', { leagueId }),
    },
  ] as const;
  // A negative order marks an archived squad: archiving stores -1. A missing squad or order counts
  // as 0 and so as not archived. Once archived, the archive row is gone and the leave row moves up
  // from index 1 to 0.
  const isArchived = (squad?.display_order ?? 0) < 0;

  return (
    <>
      <SettingsSection title="Squad">
        {entries.map(({ icon, ...entry }, index) => (
          <SettingsMenuItem
            {...entry}
            index={index}
            key={entry.title}
            picture={<Icon color={lilac} name={icon} size={24} />}
          />
        ))}
      </SettingsSection>
      <View style={styles.endings}>
        {!isArchived && (
          <SettingsMenuItem
            description="Hides it from your lists. Its chat stays."
            mark={<Icon color={secondaryText} name="archive-outline" size={24} />}
            onPress={archive}
            title="Archive squad"
          />
        )}
        <SettingsMenuItem
          description="You can be invited again"
          index={isArchived ? 0 : 1}
          mark={<Icon color={secondaryText} name="log-out-outline" size={24} />}
          onPress={leave}
          tintColor={salmon}
          title="Leave squad"
        />
      </View>
    </>
  );
}

const themed = createThemedStyleSheet(() => ({ endings: { marginTop: 32 } }));
