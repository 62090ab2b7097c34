export { RoundCloseButton } from './round_close_button';
export { TutorialItem } from './tutorial_item';
export { type TutorialPage, TutorialPager } from './tutorial_pager';
