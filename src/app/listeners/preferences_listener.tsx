import { type ReactNode, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getUserPreferencesItem } from '@/state/preference';
import { queryDismissalMap } from '@/state/user';
import { TextScale, useDeviceTextScale } from '@/ui/text';

/** Lets the texts inside it follow the device's font size if the user wants, and loads their dismissals. */
export function PreferencesListener({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const useSystemFontSize = useAppSelector(
    (state) => getUserPreferencesItem(state, 'use_system_font_size')?.value === 'on',
  );
  const isLoggedIn = useAppSelector(({ auth }) => !!auth.token && !!auth.user?.user_id);

  useEffect(() => {
    if (isLoggedIn) dispatch(queryDismissalMap());
  }, [dispatch, isLoggedIn]);

  const textScale = useDeviceTextScale();
  return <TextScale value={useSystemFontSize ? textScale : undefined}>{children}</TextScale>;
}
