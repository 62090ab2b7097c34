/*
 * Lists the players of one sport with a search field and reports each press, without changing any
 * tags itself. The owner holds the tags and passes them back in, and from them the checked rows
 * are worked out. The sport is the given one or, without it, the one chosen by chip; it selects
 * the players to load and is written onto each of them, because a tag is built from sport and id
 * together.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { type Player, PlayerService } from '@/core/services';
import { SelectablePlayerSearchList } from '@/features/players/search/selectable_player_search_list';
import { getPlayerName, type PlayerRow, rankByName } from '@/rules/players';
import { FailedView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { CenteredLoader } from '@/ui/loading';
import { Chip, OptionPressable } from '@/ui/options';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { compareNames } from '@/utils/text';

export type TaggedPlayer = Player & { sport: string };

/** A topic's own word for a player. */
export const getPlayerTag = ({ sport, player_id: id }: TaggedPlayer) => `${sport}-${id}`;

interface PlayerTaggerProps {
  /** The channel's. Without one, the user chooses among these. */
  sport?: string | null;
  /**
   * In the form of `getPlayerTag`, of any sport. Tags of another sport than the one shown are left
   * out of the selection but do no harm.
   */
  tags: readonly string[];
  onPress: (player: TaggedPlayer) => void;
}

/**
 * The first one is shown until the user chooses.
 */
const SPORTS = ['nfl', 'nba'];

interface Row extends PlayerRow {
  player: TaggedPlayer;
}

/**
 * Lays the player's fields on the top level for `rankByName` and carries the row along, so that
 * the very same row objects come back in the new order. It stands outside the component to keep
 * one identity over all renders.
 */
const rank = (rows: readonly Row[], query: string) =>
  rankByName(
    rows.map((row) => ({ ...row.player, row })),
    query,
  ).map(({ row }) => row);

/** A sport's players, to tag some of them on a topic. */
export function PlayerTagger({ sport: given, tags, onPress }: PlayerTaggerProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText, backgroundCard } = useAppTheme();
  const [chosen, setChosen] = useState(SPORTS[0]);
  // An empty sport counts as none, like null, and brings up the chips below.
  const sport = given || chosen;
  const { data, isLoading, isError, refetch } = PlayerService.Hooks.usePlayersBySport(sport);

  // Those who are tagged while the list is open stay where they were found.
  const [firstTags] = useState(tags);
  // Puts the players tagged at the start first, then sorts by last name, a missing one counting as
  // empty. For a tagged `one` and an untagged `other`, the difference is 0 - 1 = -1, so `one` goes
  // ahead; for two alike it is 0, and the names decide. `tags` must stay out of the dependencies,
  // or rows would jump under the user's finger at each press.
  const rows = useMemo(() => {
    const isTagged = ({ player }: Row) => firstTags.includes(getPlayerTag(player));
    return Object.values(data ?? {})
      .map((player): Row => ({ ...player, player: { ...player, sport } }))
      .sort(
        (one, other) =>
          Number(isTagged(other)) - Number(isTagged(one)) ||
          compareNames(one.player.last_name ?? '', other.player.last_name ?? ''),
      );
  }, [data, sport, firstTags]);
  // Turns tags back into bare ids: with "nfl", the tag "nfl-123" gives "123" and "nba-123" gives
  // nothing. The hyphen in the prefix keeps a sport from matching another whose name merely begins
  // with it.
  const selected = tags.flatMap((tag) =>
    tag.startsWith(`${sport}-`) ? tag.slice(sport.length + 1) : [],
  );

  // A failure takes the list's place only if there is no data, so players loaded before stay
  // usable when a refetch fails. The sport as `key` mounts a new list after a change of sport, so
  // no state of the old one is carried over.
  return (
    <View style={styles.area}>
      {!given && (
        <View style={styles.sports}>
          {SPORTS.map((one) => (
            <Chip
              key={one}
              onPress={() => setChosen(one)}
              selected={one === sport}
              text={one.toUpperCase()}
            />
          ))}
        </View>
      )}
      {isLoading && <CenteredLoader />}
      {isError && !data && <FailedView onRetry={refetch} />}
      {data && (
        <SelectablePlayerSearchList
          field={{
            backgroundColor: backgroundCard,
            hideBottomBorder: true,
            keyboardType: 'twitter',
            placeholder: 'Search for player...',
            placeholderTextColor: secondaryText,
          }}
          fieldStyle={styles.field}
          key={sport}
          onPress={({ player }) => onPress(player)}
          players={rows}
          rank={rank}
          renderRow={({ player }, isSelected) => (
            <PlayerTagRow isTagged={isSelected} onPress={onPress} player={player} />
          )}
          selectedPlayers={selected}
        />
      )}
    </View>
  );
}

interface PlayerTagRowProps {
  player: TaggedPlayer;
  isTagged: boolean;
  onPress: (player: TaggedPlayer) => void;
}

/**
 * The checkmark is always laid out and only made invisible, so the name keeps its width when a tag
 * is set or taken back.
 */
function PlayerTagRow({ player, isTagged, onPress }: PlayerTagRowProps) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  return (
    <OptionPressable
      kind="checkbox"
      onPress={() => onPress(player)}
      selected={isTagged}
      style={styles.row}
    >
      <View style={styles.logo}>
        <PlayerImage sport={player.sport} team={player.team ?? undefined} width={24} />
      </View>
      <AppText numberOfLines={1} style={styles.name}>
        {getPlayerName(player)}
        <AppText style={styles.role}>
          {`  ${[player.position, player.team].filter(Boolean).join(' - ')}`}
        </AppText>
      </AppText>
      <View style={!isTagged && styles.unseen}>
        <Icon color={mint} name="checkmark" size={24} />
      </View>
    </OptionPressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  area: { flex: 1 },
  sports: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  field: { margin: 16, borderRadius: 12, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: theme.backgroundCard,
  },
  logo: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.backgroundCard,
  },
  name: { flex: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 14, color: theme.primaryText },
  role: { color: theme.secondaryText },
  unseen: { opacity: 0 },
}));
