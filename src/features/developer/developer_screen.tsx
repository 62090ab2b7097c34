/*
 * Shows either the unlock keypad or the tabbed developer settings, depending on a flag in the
 * store. The keypad sets that flag by a dispatch, which makes this screen draw the settings in its
 * place without any navigation. The settings keep the index of the chosen tab and hand its content
 * a callback that scrolls the list to its end when a text field gets the focus.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { useSafeSingleEffect } from '@/ui/hooks';
import { AboveKeyboard } from '@/ui/layout';
import { HorizontalOptionSelector } from '@/ui/options';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';
import { DeveloperCommonTab } from './developer_common_tab';
import { DeveloperFlagsTab } from './developer_flags_tab';
import { DeveloperStateTab } from './developer_state_tab';
import { DeveloperUtilsTab } from './developer_utils_tab';
import { UnlockKeypad } from './unlock_keypad';

/**
 * Each value must equal the position in the array, because the selected value is used as an index:
 * State gives 2, and TABS[2] holds its content.
 */
const TABS = [
  { value: 0, name: 'Common', Content: DeveloperCommonTab },
  { value: 1, name: 'Flags', Content: DeveloperFlagsTab },
  { value: 2, name: 'State', Content: DeveloperStateTab },
  { value: 3, name: 'Utils', Content: DeveloperUtilsTab },
];

const KEYBOARD_TIME = 250;

/** Tools for staff and testers, behind a code. */
export function DeveloperScreen() {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const isUnlocked = useAppSelector((state) => state.debug.unlockedDeveloperMenu);
  const displayName = useAppSelector((state) => state.auth.user?.display_name);
  useSafeSingleEffect(() => AnalyticsTracker.trackViewDevDebugScreen(displayName));

  return (
    <AboveKeyboard style={styles.screen}>
      <DefaultHeader.Component
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title={isUnlocked ? 'Developer Settings' : undefined}
        titleTextStyle={styles.title}
      />
      {isUnlocked ? <Settings /> : <UnlockKeypad />}
    </AboveKeyboard>
  );
}

/**
 * Keys the list by the selected tab, so a change of tab mounts a new one that starts at the top;
 * what the former tab held in its own state is gone.
 */
function Settings() {
  const styles = themed.useThemedStyles();
  const [selectedTab, setSelectedTab] = useState(0);
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const list = useRef<ScrollView>(null);
  const { Content } = TABS[selectedTab];
  // Waits 250 milliseconds so that the keyboard can come up first. By then the list may have been
  // unmounted, hence the optional call.
  const showEnd = () => setTimeout(() => list.current?.scrollToEnd(), KEYBOARD_TIME);

  return (
    <>
      <HorizontalOptionSelector
        contentContainerStyle={styles.tabs}
        items={TABS}
        label="Settings"
        onSelected={setSelectedTab}
        selectedColor="#346AE0"
        selectedTextColor="white"
        selectedValue={selectedTab}
        selectionBorder={5}
        selectionHeight={32}
        selectionWidth={75}
        // The selector takes six points off on small screens.
        titleStyle={{ fontSize: isSmallScreen ? 19 : 13 }}
      />
      <ScrollView
        contentContainerStyle={styles.content}
        key={selectedTab}
        keyboardShouldPersistTaps="handled"
        ref={list}
        style={styles.list}
      >
        <Content onFocusTextInput={showEnd} />
      </ScrollView>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  title: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 20, color: ColorsV2.MASCOT_ORANGE },
  tabs: { flexGrow: 1, justifyContent: 'center', paddingVertical: 8 },
  list: { flex: 1 },
  content: { gap: 12, padding: 16, paddingBottom: 30 },
}));
