import {
  type NavigationProp,
  type ParamListBase,
  useIsFocused,
  useNavigation,
} from '@react-navigation/native';
import { type ComponentType, memo, type Ref, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { screenOccurrences } from '@/core/analytics';
import { useAppTheme } from '@/ui/theme';
import { useIsUnderModal } from './chat_modal/persistent_modal_navigator';
import type { TabName } from './routes/route_names';

/**
 * What the index screens of the tabs have in common. All tabs are mounted at start-up, so a screen
 * stays empty until its tab is first pressed or focused, and is then kept.
 */
export function withTabIndexScreenControls<Props extends object>(
  Screen: ComponentType<Props>,
  { tabName }: { tabName: TabName },
) {
  return memo(function TabIndexScreen(props: Props & { ref?: Ref<unknown> }) {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const isFocused = useIsFocused();
    const isSeen = useIsUnderModal() || isFocused;
    const [hasBeenShown, setHasBeenShown] = useState(isSeen);
    const theme = useAppTheme();

    useEffect(() => {
      // It draws the whole stack once more, for which the screen that opens need not wait.
      startTransition(() => navigation.setOptions({ headerStyle: { opacity: isFocused ? 1 : 0 } }));
      if (isFocused) screenOccurrences.trackTabView(tabName);
    }, [isFocused, navigation]);
    useEffect(() => {
      if (isSeen) setHasBeenShown(true);
    }, [isSeen]);

    useEffect(() => {
      const tabs = findTabNavigation(navigation);
      // The press comes before the change of focus: building can start a little earlier.
      return tabs?.addListener(
        'tabPress' as never,
        ((event: { target?: string }) => {
          if (event.target?.startsWith(tabName)) setHasBeenShown(true);
        }) as never,
      );
    }, [navigation]);

    if (hasBeenShown || isSeen) return <Screen {...props} />;
    return <View style={{ flex: 1, backgroundColor: theme.backgroundBase }} />;
  });
}

/** The tab navigator above a screen, however many stacks lie between them. */
export function findTabNavigation(navigation: Pick<NavigationProp<ParamListBase>, 'getParent'>) {
  let parent: NavigationProp<ParamListBase> | undefined = navigation.getParent();
  while (parent && parent.getState()?.type !== 'tab') parent = parent.getParent();
  return parent;
}
