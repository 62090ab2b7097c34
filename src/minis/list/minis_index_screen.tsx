/*
 * Draws the tab's header with the list of minis under it, and adds a button for the developer menu
 * while that mode is on. Leaving the tab raises a counter that serves as the list's key, so the
 * list is mounted afresh and reads the saved minis again.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { findTabNavigation, IndexScreenHeader, withTabIndexScreenControls } from '@/navigation';
import { setDismissedMap } from '@/state/native_popup';
import { IconButton } from '@/ui/buttons';
import { type NavigationGesture, NavigationGestureView } from '@/ui/drag';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useThirdPartyDevModeEnabled } from '../developer/third_party';
import { useMiniDevMenuActions } from '../developer/use_mini_dev_menu_actions';
import { MinisListContainer } from './minis_list_container';

/** The drawer. */
const SWIPES: NavigationGesture[] = [{ origin: 'edge:left', direction: 'right' }];

/** Counts how often the user has come back to the tab. */
function useVisit(navigation: NavigationProp<ParamListBase>): number {
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    // The parent's blur is heard, not this screen's own, so opening another screen within the same
    // navigator doesn't count. Without a tab navigation above, no listener is added and the count
    // stays at 0.
    const screen = navigation.getParent();
    return (
      findTabNavigation(navigation) &&
      screen?.addListener('blur' as never, () => {
        // The listener outlives the render that made it, so it takes the latest count from the
        // updater.
        setVisit((former) => former + 1);
      })
    );
  }, [navigation]);
  return visit;
}

/** Where the tab of small apps by others starts. */
export const MinisIndexScreen = withTabIndexScreenControls(
  function MinisIndexScreen() {
    const styles = themed.useThemedStyles();
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const dispatch = useAppDispatch();
    const isBannerDue = useAppSelector(
      ({ nativePopup }) => !nativePopup.dismissedMap.dailyDraftMiniTooltip,
    );
    useEffect(() => {
      // The check keeps a dismissal that is already on record from being dispatched again at later
      // mounts.
      if (isBannerDue) dispatch(setDismissedMap('dailyDraftMiniTooltip'));
    }, [dispatch, isBannerDue]);

    // Two hooks are called inside this markup, so no early return may be put before it.
    return (
      <NavigationGestureView allowed={SWIPES} style={styles.screen}>
        <IndexScreenHeader.Component
          navigation={navigation}
          rightContent={useThirdPartyDevModeEnabled() && <DeveloperMenuButton />}
          title={localize(KEYS.navigation.minis)}
        />
        <MinisListContainer key={useVisit(navigation)} />
      </NavigationGestureView>
    );
  },
  { tabName: 'MinisTab' },
);

/**
 * A component of its own, so that the hook for the menu's actions runs only while the button is
 * shown.
 */
function DeveloperMenuButton() {
  const { white } = useAppTheme();
  const { openDevMenu } = useMiniDevMenuActions();
  return (
    <IconButton
      color={white}
      label="Developer menu"
      name="construct-outline"
      onPress={openDevMenu}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
