import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ViewStyle } from 'react-native';
import { HeaderButton } from '@/ui/buttons';
import { ColorsV2, darkTheme } from '@/ui/theme';

/** For a stack's own header, which keeps clear of the status bar by itself. */
const withoutBottomBorder = (backgroundColor: string) =>
  ({
    backgroundColor,
    borderBottomWidth: 0,
    elevation: 0,
    shadowColor: 'transparent',
  }) satisfies ViewStyle;

export const getDarkHeaderStyleWithoutBottomBorder = () => withoutBottomBorder(ColorsV2.APP_DARK);

export const getHeaderStyleWithoutBottomBorder = () => withoutBottomBorder('#FFFFFF');

interface ScreenNavigation {
  canGoBack(): boolean;
  goBack(): void;
  getState(): { routes: readonly unknown[] } | undefined;
}

/** A header with only a way out: back inside a stack, close on a modal's first screen. */
export function getScreenOptionsNoTitleWithOptionalBackbutton({
  navigation,
}: {
  navigation: ScreenNavigation;
}): StackNavigationOptions {
  const isFirst = (navigation.getState()?.routes.length ?? 1) === 1;
  return {
    headerShown: true,
    headerStyle: withoutBottomBorder(darkTheme.primaryBackgroundColor),
    title: '',
    headerLeft: () =>
      navigation.canGoBack() && (
        <HeaderButton
          onPress={() => navigation.goBack()}
          showBackIcon={!isFirst}
          showCloseIcon={isFirst}
          tintColor={darkTheme.primaryTextColor}
        />
      ),
  };
}
