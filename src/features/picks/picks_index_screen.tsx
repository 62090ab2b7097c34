import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntercomCollections, presentIntercomContent } from '@/core/support';
import { SelfExclusionWrapper } from '@/features/wallet/limits/self_exclusion_wrapper';
import { openWalletHome } from '@/features/wallet/open_wallet_home';
import {
  IndexScreenHeader,
  LEAGUE_HEADER_HEIGHT,
  navigateMain,
  withTabIndexScreenControls,
} from '@/navigation';
import { getOverUnderLeagues } from '@/state/league';
import { setDismissedMap } from '@/state/native_popup';
import { isDisableDfs } from '@/state/preference';
import { IconButton } from '@/ui/buttons';
import { type NavigationGesture, NavigationGestureView } from '@/ui/drag';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { useSelfOpening } from '@/ui/sheets';
import { useAppTheme } from '@/ui/theme';
import { PicksTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';
import { PicksHeaderEntriesButton } from './board/picks_header_entries_button';
import { PicksContainer } from './picks_container';
import type { LinkedEntry } from './start/use_linked_entry';

interface PicksIndexScreenProps extends LinkedEntry {
  /** Where a link leads: the board opens on that sport. */
  deepLinkSport?: string;
}

/** The drawer. */
const SWIPES: NavigationGesture[] = [{ origin: 'edge:left', direction: 'right' }];
const WELCOME_DELAY = 1000;
const HELP_DELAY = 250;

/** Newcomers are shown how it works, a moment after they have come; another day, what squads are. */
function useWelcome() {
  const dispatch = useAppDispatch();
  const { isScreenAndTabFocused: isFocused } = useIsScreenAndTabFocused();
  const hasSeenHint = useAppSelector((state) => !!state.nativePopup.dismissedMap.picksTabTooltip);
  useEffect(() => {
    if (isFocused && !hasSeenHint) dispatch(setDismissedMap('picksTabTooltip'));
  }, [dispatch, isFocused, hasSeenHint]);

  const isNewcomer = useAppSelector((state) => !state.nativePopup.hasCompletedSquadTutorial);
  const isWelcomeDue = useAppSelector(
    (state) =>
      !state.nativeUI.hasJustLearntPicks &&
      !state.nativePopup.hasSeenDfsWelcomePopup &&
      getOverUnderLeagues(state).length === 0,
  );
  useSelfOpening(
    () => {
      if (isNewcomer) navigateMain('PicksTutorialScreen');
      else openGlobalModal({ modal: 'dfs_welcome', modalPosition: 'bottom' });
    },
    isFocused && (isNewcomer || isWelcomeDue) ? WELCOME_DELAY : null,
  );
}

/** Where the picks tab starts. Links lead here also while the tab itself is hidden. */
export const PicksIndexScreen = withTabIndexScreenControls(
  function PicksIndexScreen(link: PicksIndexScreenProps) {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const areOff = useAppSelector(isDisableDfs);
    const header = (
      <IndexScreenHeader.Component
        navigation={navigation}
        rightContent={!areOff && <HeaderButtons />}
        title="VUZER"
      />
    );
    return (
      <NavigationGestureView allowed={SWIPES} style={styles.screen}>
        {areOff && header}
        <SelfExclusionWrapper renderPlaceholder>
          <OpenPicks {...link} header={header} />
        </SelfExclusionWrapper>
      </NavigationGestureView>
    );
  },
  { tabName: 'PicksTab' },
);

function OpenPicks(props: PicksIndexScreenProps & { header: ReactNode }) {
  const isOpenFromPush = useAppSelector(({ ui }) => ui.isOpenFromPush);
  useWelcome();
  return <PicksContainer {...props} isReady={!isOpenFromPush} />;
}

const MENU = [
  {
    value: 'picks-settings',
    text: 'VUZER Settings',
    icon: 'settings-outline',
    open: () => navigateMain('PicksSquadSettingsIndexScreen', { previousScreen: 'PicksIndex' }),
  },
  {
    value: 'picks-explained',
    text: 'How It Works',
    icon: 'school-outline',
    open: () => openGlobalModal({ modal: 'picks_explained', modalPosition: 'bottom' }),
  },
  {
    value: 'help-center',
    text: 'Help Center',
    icon: 'help-circle-outline',
    open: () =>
      setTimeout(
        () => presentIntercomContent(IntercomCollections.OVER_UNDER_HELP_CENTER),
        HELP_DELAY,
      ),
  },
] as const;

function HeaderButtons() {
  const { white, gray200, primaryText } = useAppTheme();
  return (
    <>
      <SequentialTabTooltip
        tooltipKey="picks"
        tooltipPlacement="bottom"
        tooltipSequenceNumber={PicksTooltipSequenceNumber.ViewMyContests}
        tooltipText="Track your picks’ progress and see the results of your contests."
        tooltipTitle="View My Contests"
      >
        <PicksHeaderEntriesButton />
      </SequentialTabTooltip>
      <IconButton color={white} label="Wallet" name="wallet-outline" onPress={openWalletHome} />
      <ContextMenuDefault
        accessibilityLabel="More"
        contentContainerStyle={styles.menu}
        onSelect={(chosen) => MENU.find(({ value }) => value === chosen)?.open()}
        options={MENU.map(({ value, text, icon }) => ({
          value,
          text,
          iconComponent: <Icon color={primaryText} name={icon} size={18} />,
        }))}
      >
        <Icon color={gray200} name="ellipsis-vertical" size={22} />
      </ContextMenuDefault>
    </>
  );
}

const styles = StyleSheet.create({
  // A squad's closed chat is out of sight, and needs none of the room that a league's has below.
  screen: { flex: 1, marginBottom: -LEAGUE_HEADER_HEIGHT },
  menu: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
