import { FlashList } from '@shopify/flash-list';
import { type ComponentProps, type ReactElement, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getPlayerName, type PlayerRow } from '@/rules/players';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { useDelayedSearch } from '@/ui/hooks';
import { RowTextInput } from '@/ui/inputs';
import { FlexFill } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { SelectablePlayerSearchRow } from './selectable_player_search_row';

/** A user name is found by its beginning only, a real name by any piece. */
function isFound({ player }: PlayerRow, query: string): boolean {
  if (!player) return false;
  const name = getPlayerName(player).toLowerCase();
  return player.metadata?.username ? name.startsWith(query) : name.includes(query);
}

interface SelectablePlayerSearchListProps<Item> {
  players: readonly Item[];
  /** Their ids. The owner keeps them: a press changes nothing by itself. */
  selectedPlayers: readonly string[];
  onPress: (item: Item) => void;
  /** The search field has taken the focus. */
  onSearch?: () => void;
  /** In place of the search for a piece of the name: those found, in their order. */
  rank?: (players: readonly Item[], query: string) => readonly Item[];
  renderRow?: (item: Item, isSelected: boolean) => ReactElement;
  field?: ComponentProps<typeof RowTextInput>;
  fieldStyle?: StyleProp<ViewStyle>;
}

const TYPING_PAUSE = 250;

/** Players to mark, under a field that narrows them by name. It fills the room that it is given. */
export function SelectablePlayerSearchList<Item extends PlayerRow>({
  players,
  selectedPlayers,
  onPress,
  onSearch,
  rank,
  renderRow,
  field,
  fieldStyle,
}: SelectablePlayerSearchListProps<Item>) {
  const [name, setName] = useState('');
  const query = name.toLowerCase();
  const isRanked = !!rank && name !== '';
  const ranked = useDelayedSearch(isRanked ? name : undefined, TYPING_PAUSE, async (typed) =>
    rank?.(players, typed),
  );
  const found = rank
    ? (ranked.answer ?? players)
    : players.filter((item) => !query || isFound(item, query));
  return (
    <FlexFill>
      <View style={fieldStyle}>
        <RowTextInput
          autoFocus={false}
          backgroundColor={useAppTheme().backgroundDark}
          onChangeText={setName}
          onFocus={() => onSearch?.()}
          placeholder="Search Player"
          value={name}
          {...field}
        />
      </View>
      <FlashList
        data={found}
        extraData={selectedPlayers}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ player_id }) => player_id}
        ListEmptyComponent={<EmptyView icon="search" title="No players found" />}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => {
          const isSelected = selectedPlayers.includes(item.player_id);
          if (renderRow) return renderRow(item, isSelected);
          return (
            <SelectablePlayerSearchRow isSelected={isSelected} onPress={onPress} player={item} />
          );
        }}
        renderScrollComponent={DragScrollView}
      />
    </FlexFill>
  );
}
