export { AppText, type AppTextProps } from './app_text';
export { AutoShrinkText } from './auto_shrink_text';
export { BounceInText } from './bounce_in_text';
export { FixedTextSize } from './fixed_text_size';
export { GLOW_ROOM } from './glow_room';
export { GradientText } from './gradient_text';
export { RelativeTime } from './relative_time';
export { TightText } from './tight_text';
export { FollowsTextSize, useTextScale, useTextSize } from './use_text_size';
