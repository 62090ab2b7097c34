export { RoundCloseButton } from './round_close_button';
export { SlideButtons } from './slide_buttons';
export { useSlidesSize } from './slides_size';
export { TutorialItem } from './tutorial_item';
export { type TutorialPage, TutorialPager } from './tutorial_pager';
