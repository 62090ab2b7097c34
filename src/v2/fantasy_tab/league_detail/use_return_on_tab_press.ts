import { useEffect } from 'react';
import { findTabNavigation, useAppNavigation } from '@/navigation';

/** Pressing the tab that is open already leads back to the list of leagues. */
export function useReturnOnTabPress(): void {
  const navigation = useAppNavigation();
  useEffect(
    () =>
      findTabNavigation(navigation)?.addListener('tabPress' as never, () => {
        if (navigation.isFocused()) navigation.navigate('LeaguesIndexScreen');
      }),
    [navigation],
  );
}
