import type { NavigationAction } from '@react-navigation/native';
import { type Backable, keepBackButton } from '@/platform/back_button';
import { sumBy } from '@/utils/numbers';
import {
  getBesideRightPanel,
  getLandscapeRightPanelNavigator,
  getMain,
  reportUnreachable,
} from './navigation_service';
import { countStepsBack } from './navigation_state';

/**
 * For what the navigators around a screen did not take: the right panel is asked, then the window, and
 * neither twice. To go back from the first screen is no fault.
 */
export function handleUnhandledAction(action: NavigationAction & { __isFromRightPanel?: boolean }) {
  const rightPanel = getLandscapeRightPanelNavigator();
  const { payload, __isFromRightPanel: hasAskedRight } = action;
  if (rightPanel && hasAskedRight === undefined) {
    rightPanel.dispatch({ ...action, __isFromRightPanel: false } as NavigationAction);
  } else if (rightPanel && !hasAskedRight) {
    getBesideRightPanel()?.dispatch({ ...action, __isFromRightPanel: true } as NavigationAction);
  } else if (payload && 'name' in payload) reportUnreachable(String(payload.name));
}

type Panel = 'main' | 'right';

const lastMove = { panel: 'main' as Panel };

const getPanels = () => [getMain(), getLandscapeRightPanelNavigator()];

function findPanelToLeave() {
  const panels = getPanels();
  if (lastMove.panel === 'right') panels.reverse();
  return panels.find((panel) => panel?.canGoBack()) ?? undefined;
}

/** What the back button moves: of two panels, first the one that was used last. */
export const windowHistory: Backable = {
  canGoBack: () => findPanelToLeave() !== undefined,
  countStepsBack: () => sumBy(getPanels(), (panel) => countStepsBack(panel?.getRootState())),
  goBack: () => findPanelToLeave()?.goBack(),
};

/** To be called after each change of a panel's screens. */
export function notePanelMove(panel: Panel): void {
  lastMove.panel = panel;
  keepBackButton();
}
