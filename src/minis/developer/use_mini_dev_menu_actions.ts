/*
 * Gives the list of minis its developer actions, both singly and as a pop-up menu that offers the
 * same two.
 */
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { restartApp } from '@/platform/updates';
import { toggleMiniTestCDN, toggleOverlayVisible } from '@/state/mini';
import { openPopUpMenu } from '@/state/native_ui';
import { Duration } from '@/utils/duration';

/** What the list of minis offers to those who build one. */
export function useMiniDevMenuActions() {
  const dispatch = useAppDispatch();

  const onToggleMinisOverlay = () => void dispatch(toggleOverlayVisible());

  const onSwitchEnvironments = async () => {
    // Toast and restart wait for the switch; if it fails, neither follows.
    await dispatch(toggleMiniTestCDN());
    showToast({ text: 'Restarting app...' });
    // The delay leaves the toast on the screen for two seconds before the app goes away.
    setTimeout(restartApp, Duration.seconds(2));
  };

  const openDevMenu = () =>
    void dispatch(
      openPopUpMenu([
        { title: 'Toggle Minis Overlay', icon: 'pin', onPress: onToggleMinisOverlay },
        { title: 'Toggle Environment', icon: 'cog', onPress: onSwitchEnvironments },
      ]),
    );

  return { onToggleMinisOverlay, onSwitchEnvironments, openDevMenu };
}
