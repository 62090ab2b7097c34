/*
 * Shows one scrolling row that holds the sort menu and a pill for each player. It keeps no state:
 * the chosen sort and player come in as props, and each press is reported to the parent, which
 * must pass the new value back for the row to change. The points on a pill are looked up in the
 * store by the pill's own face.
 */
import { ScrollView, View } from 'react-native';
import type { Player } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { getShortName } from '@/rules/players';
import { formatPoints } from '@/rules/scoring';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { DropdownSelect } from '@/ui/pickers';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { calcScoreOnce, getPlayerWeek } from '../../rosters/player_week';
import { SORTS } from './fantasy_plays';
import type { PlaysOfWeek } from './matchup_params';

interface PlayFiltersProps extends PlaysOfWeek {
  /**
   * One of the values in SORTS, from "0" to "3"; the same string comes back through onSort.
   */
  sortId: string;
  onSort: (sortId: string) => void;
  players: readonly Player[];
  /**
   * Without an id no pill is marked as chosen.
   */
  chosenId?: string;
  /**
   * Called without an id when the choice is taken back.
   */
  onChoose: (playerId?: string) => void;
}

/** The order of the plays, and a pill for each player that leaves only his. */
export function PlayFilters({
  sortId,
  onSort,
  players,
  chosenId,
  onChoose,
  ...week
}: PlayFiltersProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  return (
    <ScrollView
      contentContainerStyle={styles.pills}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      <DropdownSelect
        headerText="Sort plays"
        items={SORTS}
        onSelect={onSort}
        renderSelected={(sort) => (
          <>
            <Icon color={secondaryText} name="swap-vertical" size={14} />
            <AppText style={styles.sortName}>{sort?.name}</AppText>
          </>
        )}
        selectedValue={sortId}
        style={styles.sort}
      />
      {players.map((player) => {
        // At most one player is chosen, though the pills are checkboxes: pressing another pill
        // replaces him, and pressing his own again clears the choice.
        const isChosen = player.player_id === chosenId;
        return (
          <OptionPressable
            key={player.player_id}
            kind="checkbox"
            onPress={() => onChoose(isChosen ? undefined : player.player_id)}
            selected={isChosen}
            style={[styles.player, isChosen && styles.chosen]}
          >
            <PlayerPillFace {...week} player={player} />
          </OptionPressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Each face subscribes to its own player's points, so a new score renders that pill again and not
 * the whole row.
 */
function PlayerPillFace({ leagueId, sport, week, player }: PlaysOfWeek & { player: Player }) {
  const styles = themed.useThemedStyles();
  // This is the player's score from his line for the week, not the sum of the plays in the list,
  // so it doesn't change with the filter. A missing line or league is passed on as undefined to
  // the scoring.
  const points = useAppSelector((state) => {
    const { line } = getPlayerWeek(state, { leagueId, week, player });
    return calcScoreOnce(sport, line?.stats, state.league.leaguesMap[leagueId]?.scoring_settings);
  });
  return (
    <>
      <PlayerImage playerId={player.player_id} sport={sport} usePhoto width={32} />
      <View>
        <AppText style={styles.name}>{getShortName(player)}</AppText>
        <AppText style={styles.points}>{`${formatPoints(points)} pts`}</AppText>
      </View>
    </>
  );
}

/**
 * A ScrollView grows and shrinks by default, so both are turned off to hold the row at 48. The
 * pill has a border in its own background colour from the start, so choosing it changes the colour
 * and not the size.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { height: 48, flexGrow: 0, flexShrink: 0, marginVertical: 8 },
  pills: { alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  sort: {
    height: 32,
    minHeight: 32,
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 24,
    backgroundColor: theme.backgroundCard,
  },
  sortName: { ...Fonts.Styles.Menu, color: theme.primaryText },
  player: {
    height: 44,
    minWidth: 128,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 5,
    paddingRight: 14,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  chosen: { borderColor: theme.mint, backgroundColor: theme.gray600 },
  name: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  points: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
