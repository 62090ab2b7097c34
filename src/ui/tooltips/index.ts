export { AppTooltip } from './app_tooltip';
export { TOOLTIP_LOCATION } from './placement';
export { Popover, type PopoverControls, type PopoverProps } from './popover';
export * from './sequence_numbers';
export { SequentialTabTooltip } from './sequential_tab_tooltip';
export { Tooltip } from './tooltip';
export { TooltipCard } from './tooltip_card';
export { TooltipWrapper } from './tooltip_wrapper';
