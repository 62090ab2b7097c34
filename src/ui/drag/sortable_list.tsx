import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Sortable, { type SortableGridProps } from 'react-native-sortables';
import { triggerHaptic } from '@/platform/haptics';
import { Icon } from '../icons';

interface SortableListProps<Item>
  extends Pick<SortableGridProps<Item>, 'keyExtractor' | 'rowGap' | 'scrollableRef'> {
  items: readonly Item[];
  onMove: (from: number, to: number) => void;
  /** The row holds a `DragHandle`, which takes `onStep`. */
  renderRow: (item: Item, onStep: (places: number) => void) => ReactElement;
}

/** Rows that are put in order by dragging them. */
export const SortableList = <Item,>({
  items,
  onMove,
  renderRow,
  ...grid
}: SortableListProps<Item>) => (
  <Sortable.Grid
    {...grid}
    activeItemScale={1.02}
    customHandle
    data={[...items]}
    inactiveItemOpacity={0.8}
    onDragEnd={({ fromIndex, toIndex }) => {
      triggerHaptic('impactMedium');
      onMove(fromIndex, toIndex);
    }}
    onDragStart={() => triggerHaptic('selection')}
    overDrag="vertical"
    renderItem={({ item, index }) => renderRow(item, (places) => onMove(index, index + places))}
  />
);

/** What a screen reader offers in place of dragging. */
const STEPS = [
  { name: 'up', label: 'Move up' },
  { name: 'down', label: 'Move down' },
];

interface DragHandleProps {
  /** What its row is called. */
  name: string;
  color: string;
  onStep: (places: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** By it a row of a `SortableList` is dragged. */
export const DragHandle = ({ name, color, onStep, style }: DragHandleProps) => (
  <Sortable.Handle>
    <View
      accessibilityActions={STEPS}
      accessibilityLabel={`Move ${name}`}
      accessible
      onAccessibilityAction={({ nativeEvent }) => onStep(nativeEvent.actionName === 'up' ? -1 : 1)}
      role="img"
      style={style}
    >
      <Icon color={color} name="reorder-three" size={26} />
    </View>
  </Sortable.Handle>
);
