import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { getPlayerName, type PlayerRow } from '@/rules/players';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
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
}

/** Players to mark, under a field that narrows them by name. It fills the room that it is given. */
export function SelectablePlayerSearchList<Item extends PlayerRow>({
  players,
  selectedPlayers,
  onPress,
  onSearch,
}: SelectablePlayerSearchListProps<Item>) {
  const [name, setName] = useState('');
  const query = name.toLowerCase();
  return (
    <FlexFill>
      <RowTextInput
        autoFocus={false}
        backgroundColor={useAppTheme().backgroundDark}
        onChangeText={setName}
        onFocus={() => onSearch?.()}
        placeholder="Search Player"
        value={name}
      />
      <FlashList
        data={query ? players.filter((item) => isFound(item, query)) : players}
        extraData={selectedPlayers}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ player_id }) => player_id}
        ListEmptyComponent={<EmptyView icon="search" title="No players found" />}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <SelectablePlayerSearchRow
            isSelected={selectedPlayers.includes(item.player_id)}
            onPress={onPress}
            player={item}
          />
        )}
        renderScrollComponent={DragScrollView}
      />
    </FlexFill>
  );
}
