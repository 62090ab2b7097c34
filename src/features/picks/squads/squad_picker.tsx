/*
 * Draws a horizontal bar of squads, with a menu fixed over its right end. Invitations from the
 * store are turned into the same kind of record as the user's own squads, so one list can show
 * both. The chosen id and its setter come from a shared hook: a press on a squad sets the id, and
 * the item that matches it is drawn as selected. The menu leads to creating a squad or to the
 * squad settings.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  readInvitedSquad,
  useSelectedSquadLeagueId,
} from '@/features/chat/panel/use_selected_squad';
import { navigateMain } from '@/navigation';
import { getOverUnderLeagues } from '@/state/league';
import { getPicksInviteRequests } from '@/state/request';
import { Icon } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { onPressCreateSquad } from './create_squad';
import { SquadPickerItem, type SquadRecord } from './squad_picker_item';

/**
 * `value` is what the menu hands to `open`, so the two must be changed together.
 */
const OPTIONS = [
  { text: 'Create Squad', value: 'create-squad' },
  { text: 'Organize', value: 'organize' },
] as const;

/**
 * Whatever isn't 'organize' begins a new squad. A third option would need a branch of its own
 * here.
 */
const open = (option: string) =>
  option === 'organize' ? navigateMain('PicksSquadSettingsIndexScreen') : onPressCreateSquad();

/** The squads that have invited the user, and then their own. One of them is chosen. */
export function SquadPicker() {
  const styles = themed.useThemedStyles();
  const { backgroundDark, white } = useAppTheme();
  const { leagueId, setSquadLeagueId } = useSelectedSquadLeagueId();
  const requests = useAppSelector(getPicksInviteRequests);
  // Typed as the narrower record, so that these squads and the invited ones fit into one array.
  const own: readonly SquadRecord[] = useAppSelector(getOverUnderLeagues);
  // An empty array drops a request, and an array of one keeps it, so filtering and converting take
  // a single pass.
  const invited = requests.flatMap((request): SquadRecord[] => {
    // The id is taken out because it may be missing; it is put back below, once it is known to be
    // there.
    const { league_id: id, ...squad } = readInvitedSquad(request);
    // Once he has joined, the squad may be there before the invitation is gone.
    const isOwn = own.some((one) => one.league_id === id);
    // A squad in both lists would appear twice under the same React key. With invitations to A and
    // B and own squads B and C, the bar shows A, B, C.
    return id && !isOwn ? [{ ...squad, league_id: id }] : [];
  });

  return (
    <View style={styles.bar}>
      <ScrollView
        contentContainerStyle={styles.squads}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        {[...invited, ...own].map((squad) => (
          <SquadPickerItem
            isSelected={squad.league_id === leagueId}
            key={squad.league_id}
            league={squad}
            onPress={setSquadLeagueId}
          />
        ))}
      </ScrollView>
      <LinearGradient
        colors={[`${backgroundDark}00`, backgroundDark]}
        end={{ x: 1, y: 0 }}
        locations={[0, 0.3]}
        start={{ x: 0, y: 0 }}
        style={styles.end}
      >
        <ContextMenuDefault accessibilityLabel="More" onSelect={open} options={OPTIONS}>
          <View style={styles.more}>
            <View style={styles.disc}>
              <Icon color={white} name="ellipsis-horizontal" size={18} />
            </View>
            <AppText style={styles.word}>more</AppText>
          </View>
        </ContextMenuDefault>
      </LinearGradient>
    </View>
  );
}

/**
 * Used twice: as the width of the menu's strip and as the padding at the end of the list. Without
 * that padding the last squad couldn't be scrolled out from under the strip. The fade takes the
 * first 30% of it, about 25.
 */
const END_WIDTH = 84;

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    height: 72,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  squads: { alignItems: 'center', gap: 14, paddingLeft: 16, paddingRight: END_WIDTH },
  end: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: END_WIDTH,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 16,
  },
  more: { alignItems: 'center', gap: 4 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  word: { ...Fonts.Styles.Caption1, color: theme.gray200 },
}));
