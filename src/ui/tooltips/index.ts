export { AppTooltip } from './app_tooltip';
export { TOOLTIP_LOCATION } from './placement';
export { TooltipWrapper, type TooltipWrapperProps } from './tooltip_wrapper';
