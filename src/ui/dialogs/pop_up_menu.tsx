/*
 * Watches the list of options in the store and shows each new one, either in the system's own
 * action sheet or in a sheet drawn here. The system is asked first, and the drawn sheet opens only
 * if it doesn't take the list. Closing changes local state alone and leaves the list in the store,
 * so what opens the menu is a change of the list, not its presence.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { showSystemActionSheet } from '@/platform/action_sheet';
import type { MenuOption } from '@/state/native_ui';
import { Touchable } from '../buttons';
import { DragScrollView } from '../drag';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { Icon } from '../icons';
import { Row } from '../layout';
import { GestureModal, GrabHandle, SheetCard, SPACE_ABOVE_SHEET, useModalSize } from '../sheets';
import { AppText } from '../text';
import { Colors, ColorsV2, Fonts, toLegible, useGetTheme } from '../theme';

/**
 * `undefined` is in the type so that an option without a colour can be looked up too.
 */
const DESTRUCTIVE_COLORS: (string | undefined)[] = [Colors.FLAT_RED, ColorsV2.ERROR_RED];

/**
 * The last option that has a `menuTitle` names the whole menu; with none the result is undefined,
 * and the drawn sheet is labelled 'Menu'.
 */
const getMenuTitle = (options: MenuOption[]) =>
  options.findLast(({ menuTitle }) => menuTitle)?.menuTitle;

function showSystemMenu(options: MenuOption[]) {
  // The system sheet takes a single destructive index, so with red options at 1 and 3 only 3 is
  // marked.
  const red = options.findLastIndex(({ titleColor }) => DESTRUCTIVE_COLORS.includes(titleColor));
  return showSystemActionSheet({
    title: getMenuTitle(options),
    actions: options.map(({ title }) => title),
    destructiveIndex: red < 0 ? undefined : red,
    cancelText: localize(KEYS.common.Cancel),
    // The actions were mapped in order, so the index chosen is also the index in `options`.
    onChoose: (index) => options[index].onPress(),
  });
}

/** Shows the actions that `openPopUpMenu` is given. The store keeps them; only a new list opens. */
export function PopUpMenu() {
  const options = useAppSelector((state) => state.nativeUI.popUpMenuOptions);
  const [visible, setVisible] = useState<boolean>();
  const { width, height } = useModalSize();
  const { secondaryBackgroundColor } = useGetTheme();

  // The first run is skipped, so a list left in the store from before this mount doesn't open. An
  // empty list closes the menu and never reaches the system.
  useDidUpdateEffect(() => {
    setVisible(options.length > 0 && !showSystemMenu(options));
  }, [options]);

  // Never opened yet.
  if (visible === undefined) return null;

  const title = getMenuTitle(options);

  const choose = ({ onPress }: MenuOption) => {
    // Closing comes first, so the menu goes away even if the action throws.
    setVisible(false);
    onPress();
  };

  return (
    <GestureModal
      backdropOpacity={0.6}
      contentContainerStyle={{ width, maxHeight: height - SPACE_ABOVE_SHEET }}
      duration={200}
      label={title ?? 'Menu'}
      onClose={() => setVisible(false)}
      visible={visible && options.length > 0}
    >
      <SheetCard onClose={() => setVisible(false)} title={title}>
        <DragScrollView contentContainerStyle={styles.list}>
          {options.map((option, index) => (
            <Touchable
              key={index}
              onPress={() => choose(option)}
              underlayColor={secondaryBackgroundColor}
            >
              {option.renderOption?.() ?? <MenuRow option={option} />}
            </Touchable>
          ))}
        </DragScrollView>
      </SheetCard>
      <GrabHandle />
    </GestureModal>
  );
}

function MenuRow({ option: { icon, title, titleColor } }: { option: MenuOption }) {
  const theme = useGetTheme();
  // Adjusts the colour against the sheet's background, for the icon and the title alike.
  const color = toLegible(titleColor ?? theme.primaryTextColor, theme.primaryBackgroundColor);
  return (
    <Row style={styles.row}>
      {icon && <Icon color={color} name={icon} size={16} style={styles.icon} />}
      <AppText color={color} style={styles.title}>
        {title}
      </AppText>
    </Row>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 12 },
  row: { minHeight: 48, paddingVertical: 8, paddingHorizontal: 16 },
  icon: { width: 40 },
  title: { flex: 1, fontFamily: Fonts.INTER_MEDIUM, fontSize: 13 },
});
