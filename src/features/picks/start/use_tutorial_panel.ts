import { createElement } from 'react';
import { lazyScreen, type StackOptions } from '@/navigation';

const TutorialPanel = lazyScreen(() => import('./tutorial_panel'), 'TutorialPanel');

/** Puts the pages of the tutorial into their panel. */
export const useTutorialPanel: StackOptions['useNavigator'] = () => ({
  layout: ({ children }) => createElement(TutorialPanel, null, children),
});
