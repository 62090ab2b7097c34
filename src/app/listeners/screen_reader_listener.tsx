import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { subscribeToScreenReader } from '@/platform/screen_reader';
import { setAccessibilityScreenReaderEnabled } from '@/state/misc';

export function ScreenReaderListener() {
  const dispatch = useAppDispatch();
  useEffect(
    () => subscribeToScreenReader((isOn) => dispatch(setAccessibilityScreenReaderEnabled(isOn))),
    [dispatch],
  );
  return null;
}
