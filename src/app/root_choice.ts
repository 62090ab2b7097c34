import type { RootNavigatorName } from '@/navigation';
import type { getRootNavigatorState } from '@/state/native_ui';

type RootNavigatorState = ReturnType<typeof getRootNavigatorState>;

interface RootChoice {
  name: RootNavigatorName;
  applies: (state: RootNavigatorState) => boolean;
}

/** The first row that applies fills the window. */
const ROOT_CHOICES = [
  { name: 'MainNavigator', applies: (state) => state.isShowLoggedInScreens },
  { name: 'AuthNavigator', applies: () => true },
] as const satisfies readonly RootChoice[];

export type ChosenNavigator = (typeof ROOT_CHOICES)[number]['name'];

export function chooseRootNavigator(state: RootNavigatorState): ChosenNavigator {
  return ROOT_CHOICES.find((choice) => choice.applies(state))!.name;
}
