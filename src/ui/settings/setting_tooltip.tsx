/*
 * Wraps a small info icon in a `Tooltip` that shows the given text without a close button. The
 * colours come from the app's theme, so callers choose just the text and, through `iconStyle`, the
 * look of the icon, not of the bubble.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { Picture } from '../images';
import { useAppTheme } from '../theme';
import { Tooltip } from '../tooltips';

/** The mark beside a setting that explains it when pressed. */
export function SettingTooltip(props: { text: string; iconStyle?: StyleProp<ImageStyle> }) {
  const theme = useAppTheme();
  return (
    <Tooltip
      accessibilityLabel="About this setting"
      tooltipBackgroundColor={theme.backgroundCard}
      tooltipBorderColor={theme.gray600}
      tooltipHideCloseButton
      tooltipText={props.text}
    >
      <Picture
        size={15}
        source={AppImages.info_circle}
        style={props.iconStyle}
        tintColor={theme.secondaryText}
      />
    </Tooltip>
  );
}
