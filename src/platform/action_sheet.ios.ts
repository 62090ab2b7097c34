import { ActionSheetIOS } from 'react-native';
import type { ActionSheet } from './action_sheet_types';

export function showSystemActionSheet({
  title,
  actions,
  onChoose,
  ...sheet
}: ActionSheet): boolean {
  const options = {
    title,
    options: [...actions, sheet.cancelText],
    cancelButtonIndex: actions.length,
    destructiveButtonIndex: sheet.destructiveIndex,
  };
  ActionSheetIOS.showActionSheetWithOptions(options, (index) => {
    if (index < actions.length) onChoose(index);
  });
  return true;
}
