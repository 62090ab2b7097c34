/*
 * Shows the current choice in a field and opens a sheet with the list of items when it is pressed.
 * The choice belongs to the owner: picking an item reports its value and closes the sheet, and the
 * field changes once the owner passes that value back as selectedValue. The state here is merely
 * whether the sheet is open.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import type { Option } from '../options';
import { SheetCard, SwipeModal } from '../sheets';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';
import { ChoiceList, type ChoiceListProps, getChoiceSheetHeight } from './choice_list';

interface DropdownSelectProps<Item extends Option>
  extends Pick<ChoiceListProps<Item>, 'items' | 'selectedValue' | 'renderItem'> {
  /**
   * Without it a press on an item just closes the sheet.
   */
  onSelect?: (value: Item['value']) => void;
  headerText?: string;
  /**
   * Replaces the name and the chevron alike. It gets undefined when the list is empty or when no
   * item has the selected value.
   */
  renderSelected?: (item: Item | undefined) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * The sheet is as high as its items need up to this, so a short list leaves no empty space.
 */
const MAX_HEIGHT = 355;

/** A field that shows its owner's choice, the first item while there is none, and opens the list. */
export function DropdownSelect<Item extends Option>({
  items,
  headerText = 'Select',
  ...props
}: DropdownSelectProps<Item>) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const [isOpen, setIsOpen] = useState(false);
  // An absent choice falls back to the first item, but 0 counts as a choice, which a plain test
  // for truth would lose. The owner isn't told of the fallback. An empty list gives undefined.
  const value = (props.selectedValue ?? '') === '' ? items[0]?.value : props.selectedValue;
  // A value that no item has isn't replaced by the first one: the field then stays without a name.
  const selected = items.find((item) => item.value === value);

  const choose = (chosen: Item['value']) => {
    props.onSelect?.(chosen);
    setIsOpen(false);
  };

  return (
    <>
      <Touchable
        aria-expanded={isOpen}
        onPress={() => {
          // It would take the room of the list.
          Keyboard.dismiss();
          setIsOpen(true);
        }}
        style={[styles.field, props.style]}
      >
        {props.renderSelected ? (
          props.renderSelected(selected)
        ) : (
          <>
            <AppText numberOfLines={1} style={styles.name}>
              {selected?.name}
            </AppText>
            <Icon color={secondaryText} name="chevron-down" size={16} />
          </>
        )}
      </Touchable>
      <SwipeModal
        height={Math.min(getChoiceSheetHeight(items.length), MAX_HEIGHT)}
        isBottomAlign
        label={headerText}
        onClose={() => setIsOpen(false)}
        visible={isOpen}
      >
        <SheetCard onClose={() => setIsOpen(false)} title={headerText}>
          <ChoiceList
            hasDividers={!props.renderItem}
            items={items}
            onSelect={choose}
            renderItem={props.renderItem}
            selectedValue={value}
          />
        </SheetCard>
      </SwipeModal>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
}));
