import { type ReactNode, useRef } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DragScrollView } from '../drag';
import { Icon } from '../icons';
import { Row } from '../layout';
import { type Option, OptionPressable, type OptionValue } from '../options';
import { SHEET_HEADER_HEIGHT } from '../sheets';
import { AppText } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';

export const CHOICE_HEIGHT = 60;

/** How high a sheet is that shows all of so many choices. */
export const getChoiceSheetHeight = (count: number) =>
  SHEET_HEADER_HEIGHT + CHOICE_HEIGHT * count + 30;

export interface ChoiceListProps<Item extends Option> {
  items: readonly Item[];
  selectedValue?: OptionValue;
  onSelect: (value: Item['value']) => void;
  /** Takes the place of the name with its check mark. */
  renderItem?: (item: Item, isSelected: boolean) => ReactNode;
  /** Lines part the rows, unless this is false. */
  hasDividers?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The list of a sheet that asks for one choice. It opens with the chosen row in its middle. */
export function ChoiceList<Item extends Option>({
  items,
  renderItem = renderCheckedName,
  hasDividers = true,
  ...props
}: ChoiceListProps<Item>) {
  const { borderColor } = useGetTheme();
  const list = useRef<ScrollView>(null);
  const chosen = items.findIndex(({ value }) => value === props.selectedValue);

  // The two heights are told in either order.
  const heights = useRef({ frame: 0, content: 0 });
  const measure = (part: 'frame' | 'content', height: number) => {
    if (heights.current[part]) return;
    heights.current[part] = height;
    const { frame, content } = heights.current;
    const y = ((chosen + 0.5) / items.length) * content - frame / 2;
    if (frame && y > 0) list.current?.scrollTo({ y, animated: false });
  };

  return (
    <DragScrollView
      onContentSizeChange={(_width, height) => measure('content', height)}
      onLayout={({ nativeEvent }) => measure('frame', nativeEvent.layout.height)}
      ref={list}
      role="radiogroup"
      style={props.style}
    >
      {items.map((item, index) => (
        <OptionPressable
          disabled={item.disable}
          key={item.value}
          onPress={() => props.onSelect(item.value)}
          selected={index === chosen}
          style={[styles.choice, hasDividers && index > 0 && [styles.divided, { borderColor }]]}
        >
          {renderItem(item, index === chosen)}
        </OptionPressable>
      ))}
    </DragScrollView>
  );
}

const renderCheckedName = ({ name }: Option, isSelected: boolean) => (
  <CheckedName isSelected={isSelected} name={name} />
);

function CheckedName({ name, isSelected }: { name: string; isSelected: boolean }) {
  const { primaryTextColor } = useGetTheme();
  return (
    <Row style={styles.row}>
      <AppText color={primaryTextColor} numberOfLines={2} style={styles.name}>
        {name}
      </AppText>
      {isSelected && <Icon color={ColorsV2.APP_MINT} name="checkmark" />}
    </Row>
  );
}

const styles = StyleSheet.create({
  // The list would cut off a frame of the focus that lay around the row.
  choice: { outlineOffset: -2 },
  divided: { borderTopWidth: 1, marginTop: -1 },
  row: { minHeight: CHOICE_HEIGHT, gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  name: { ...Fonts.Styles.Body1, flex: 1 },
});
