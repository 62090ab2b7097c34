import { useAppSelector } from '@/core/store';
import { useIsWindowLow } from '@/ui/hooks';
import { SPACE_ABOVE_SHEET, useModalSize } from '@/ui/sheets';

/** Of a sheet with slides. On a turned phone their pictures need all the room that there is. */
export function useSlidesSize() {
  const { width, height } = useModalSize();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const above = isSmallScreen ? 100 : 180;
  return { width, height: height - (useIsWindowLow() ? SPACE_ABOVE_SHEET : above) };
}
