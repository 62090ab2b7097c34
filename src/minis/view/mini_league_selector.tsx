/*
 * Draws the header's league menu for minis whose header options ask for it. A choice goes to the
 * store as `dropdownLeagueId`, where null means automatic; the league on the button comes back
 * through `getMiniLeagueId`. So the mark in the list follows what was chosen, while the avatar
 * follows the league in effect.
 */
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getSortedActiveLeagues } from '@/state/league';
import { setDropdownLeagueId } from '@/state/mini';
import { AvatarLeague } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { MiniTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';
import { getMiniLeagueId } from '../context/fields';
import type { ListedMini } from '../list/version_map';

/**
 * Menu values are strings, so this one stands in the list for the store's null. It is turned back
 * in `onSelect` and must never equal a league's id.
 */
const AUTO_SELECT = 'Auto-Select';

/** Chooses the league that minis are about. Left alone, it is the one that was last open. */
export function MiniLeagueSelector({ mini }: { mini: ListedMini }) {
  // The hooks live in `LeagueMenu`, so a mini without the selector subscribes to none of the
  // league state.
  if (!mini.headerOptions?.useLeagueSelector) return null;
  return (
    <SequentialTabTooltip
      delay={750}
      tooltipKey="minis"
      tooltipPlacement="bottom"
      tooltipSequenceNumber={MiniTooltipSequenceNumber.LeagueDropdown}
      tooltipText="Tap here to select a fantasy league"
      tooltipTitle="Choose League"
    >
      <LeagueMenu />
    </SequentialTabTooltip>
  );
}

function LeagueMenu() {
  const styles = themed.useThemedStyles();
  const { white, primaryText, dark } = useAppTheme();
  const dispatch = useAppDispatch();
  const chosenId = useAppSelector((state) => state.mini.dropdownLeagueId);
  // No id becomes '', which is looked up like any other; if no league is found, the trophy is
  // drawn and the label says "none".
  const league = useAppSelector((state) => state.league.leaguesMap[getMiniLeagueId(state) ?? '']);
  const leagues = useAppSelector(getSortedActiveLeagues);

  // Only NFL leagues can be chosen. The mark compares with `chosenId`, not with `league`, so under
  // automatic choice no league is marked, even though one may be shown on the button.
  const options = leagues
    .filter(({ sport }) => sport === 'nfl')
    .map(({ league_id, name, avatar, sport }) => ({
      value: league_id,
      text: name,
      selected: league_id === chosenId,
      iconComponent: <AvatarLeague avatar={avatar} name={name} sport={sport} width={24} />,
    }));
  // Put first in the list, and marked just when the store holds null.
  const auto = {
    value: AUTO_SELECT,
    text: AUTO_SELECT,
    selected: chosenId === null,
    iconComponent: (
      <View style={styles.optionIcon}>
        <Icon color={primaryText} name="sparkles" size={18} />
      </View>
    ),
  };
  // The small badge tells both modes apart without opening the menu: sparkles for automatic, a
  // checkmark for a league picked by hand.
  return (
    <ContextMenuDefault
      accessibilityLabel={`League: ${league?.name ?? 'none'}`}
      contentContainerStyle={styles.button}
      onSelect={(value) => dispatch(setDropdownLeagueId(value === AUTO_SELECT ? null : value))}
      options={[auto, ...options]}
      title="SELECT LEAGUE"
    >
      {league ? (
        <AvatarLeague avatar={league.avatar} name={league.name} sport={league.sport} width={24} />
      ) : (
        <Icon color={white} name="trophy-outline" size={18} />
      )}
      <View style={styles.badge}>
        <Icon color={dark} name={chosenId === null ? 'sparkles' : 'checkmark'} size={10} />
      </View>
    </ContextMenuDefault>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundCard,
  },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.mint,
  },
  optionIcon: { width: 24, alignItems: 'center' },
}));
