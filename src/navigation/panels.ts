import type { NavigationAction } from '@react-navigation/native';
import { type Backable, keepBackButton } from '@/platform/back_button';
import { getLandscapeRightPanelNavigator, getMain, reportUnreachable } from './navigation_service';

/** So that an action which neither panel knows ends after one round. */
export const markFromRightPanel = (action: NavigationAction) => ({
  ...action,
  __isFromRightPanel: true,
});

/** For what the window's navigators did not take. To go back from the first screen is no fault. */
export function handleUnhandledAction(action: NavigationAction): void {
  const rightPanel = getLandscapeRightPanelNavigator();
  const { payload } = action;
  if (rightPanel && !('__isFromRightPanel' in action)) rightPanel.dispatch(action);
  else if (payload && 'name' in payload) reportUnreachable(String(payload.name));
}

type Panel = 'main' | 'right';

const lastMove = { panel: 'main' as Panel };

function findPanelToLeave(): Backable | undefined {
  const panels = [getMain(), getLandscapeRightPanelNavigator()];
  if (lastMove.panel === 'right') panels.reverse();
  return panels.find((panel) => panel?.canGoBack()) ?? undefined;
}

/** What the back button moves: of two panels, first the one that was used last. */
export const windowHistory: Backable = {
  canGoBack: () => findPanelToLeave() !== undefined,
  goBack: () => findPanelToLeave()?.goBack(),
};

/** To be called after each change of a panel's screens. */
export function notePanelMove(panel: Panel): void {
  lastMove.panel = panel;
  keepBackButton(windowHistory);
}
