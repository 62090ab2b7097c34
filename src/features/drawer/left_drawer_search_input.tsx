import { useDrawerStatus } from '@react-navigation/drawer';
import { type ComponentProps, useEffect } from 'react';
import { Keyboard } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { SearchField } from '@/ui/search';
import { useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';

export function LeftDrawerSearchInput(field: ComponentProps<typeof SearchField>) {
  const theme = useAppTheme();
  const isOpen = useDrawerStatus() === 'open';
  useEffect(() => {
    if (!isOpen) Keyboard.dismiss();
  }, [isOpen]);

  return (
    <SearchField
      autoCapitalize="none"
      autoCorrect={false}
      backgroundColor={hexToRbgWithOpacity(theme.lavender, 0.1)}
      iconColor={theme.gray400}
      iconSize={16}
      placeholder={localize(KEYS.navigation.searchPeople)}
      {...field}
    />
  );
}
