import { ActionSheetIOS, Platform } from 'react-native';

export interface ActionSheet {
  title?: string;
  actions: string[];
  destructiveIndex?: number;
  cancelText: string;
  /** Not called for cancelling. */
  onChoose: (index: number) => void;
}

/** Whether the system has a list of actions of its own, which people expect to see. */
export const hasSystemActionSheet = (): boolean => Platform.OS === 'ios';

export function showSystemActionSheet({ title, actions, onChoose, ...sheet }: ActionSheet): void {
  const options = {
    title,
    options: [...actions, sheet.cancelText],
    cancelButtonIndex: actions.length,
    destructiveButtonIndex: sheet.destructiveIndex,
  };
  ActionSheetIOS.showActionSheetWithOptions(options, (index) => {
    if (index < actions.length) onChoose(index);
  });
}
