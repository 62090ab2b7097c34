export { AppTooltip } from './app_tooltip';
export { TOOLTIP_LOCATION } from './placement';
export { Popover, type PopoverControls, type PopoverHandle, type PopoverProps } from './popover';
export * from './sequence_numbers';
export { SequentialTabTooltip } from './sequential_tab_tooltip';
export { Tooltip, type TooltipProps } from './tooltip';
export { TooltipCard } from './tooltip_card';
export { TooltipWrapper, type TooltipWrapperProps } from './tooltip_wrapper';
