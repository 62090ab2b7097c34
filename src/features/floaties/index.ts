export { FloatieButton } from './floatie_button';
export { FloatieCounter } from './floatie_counter';
export { FloatieOverlay } from './floatie_overlay';
