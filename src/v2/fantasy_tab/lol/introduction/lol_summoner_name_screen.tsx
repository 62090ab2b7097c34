/*
 * Lets the user type a name, looks up the regions that have it, and saves the one whose row is
 * pressed. The typed text drives a delayed search; its answer goes into the store under that name
 * and is read back from there, and `drawAnswer` decides what stands below the input. A choice
 * updates the user first, and only when that succeeds does `finish` leave the screen or call the
 * host.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showReasonIfFailed, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { updateUserSummonerName } from '@/state/auth';
import { getRegionsForSummonerName, type SummonerRegion } from '@/state/lol';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useDelayedSearch } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { LabeledTextInput } from '@/ui/inputs';
import { OnboardHeaderText, OnboardingLayout, OnboardingNavButton } from '@/ui/onboarding';
import { SettingsMenuItem } from '@/ui/settings';
import { MaxModalWidth } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { capitalize } from '@/utils/text';

interface LolSummonerNameScreenProps {
  /** It stays open after a choice, and can't be skipped. */
  isSettingsPage?: boolean;
  /**
   * Called after a saved choice and after a skip alike, so the host can't tell from it whether a
   * name was linked.
   */
  onPressNext?: () => void;
}

/**
 * The wait of a search while the user types. The name that the screen opened with is searched with
 * a wait of 0.
 */
const PAUSE = 500;
const texts = KEYS.summonerNameScreen;

/** Links the account of the game itself: a name, and then the region in which it is the user's. */
export function LolSummonerNameScreen(props: LolSummonerNameScreenProps) {
  const { isSettingsPage = false, onPressNext } = props;
  const styles = themed.useThemedStyles();
  const { primaryText, secondaryText, mint } = useAppTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const user = useAppSelector(({ auth }) => auth.user);
  const [name, setName] = useState(user?.summoner_name ?? '');
  // There is no setter, so this stays the name of the first render. If 'ben' was saved, it is
  // searched at once, 'benn' waits 500, and going back to 'ben' waits 0 again.
  const [known] = useState(name);
  const { loading } = useDelayedSearch(name || undefined, name === known ? 0 : PAUSE, (text) =>
    dispatch(getRegionsForSummonerName(text)),
  );
  // The key is the exact text of the input, so the answer to an earlier name can't appear under a
  // later one. No entry means that there is no answer yet or that the search failed; an empty list
  // means that it found nobody.
  const accounts = useAppSelector(({ lol }) => lol.regionsForSummonerName[name]);
  // A retry dispatches the search directly, past the delayed one, so `loading` doesn't cover it
  // and it needs a flag of its own.
  const [isRetrying, setRetrying] = useState(false);
  const retry = async () => {
    setRetrying(true);
    await dispatch(getRegionsForSummonerName(name));
    setRetrying(false);
  };

  // Shared by the skip button and by a choice that was saved. Outside the settings it goes back
  // first and then calls the host.
  const finish = () => {
    if (!isSettingsPage) navigation.goBack();
    onPressNext?.();
  };
  const choose = async (account: SummonerRegion) => {
    const outcome = await dispatch(updateUserSummonerName(account.name, account.region));
    // On a failure the user gets the reason and stays here, with the rows still in place for
    // another try.
    if (showReasonIfFailed(outcome)) return;
    // The settings page stays open, so the toast is what confirms the choice there.
    if (isSettingsPage) showToast({ icon: 'success', text: `${account.name} [${account.region}]` });
    finish();
  };

  // The order of these checks matters. An empty name has nothing to search for, and loading must
  // come before the missing list, or the failure view would show during each first search of a
  // name.
  const drawAnswer = () => {
    if (!name) return null;
    if (loading || isRetrying) return <LoadingView />;
    if (!accounts) return <FailedView onRetry={retry} />;
    if (accounts.length === 0) {
      return <EmptyView icon="search" title={localize(texts.nameNotFound)} />;
    }
    return (
      <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
        {accounts.map((account, index) => {
          // Name and region must both match, since one name can exist in several regions. `user`
          // comes from the store, so the checkmark moves once the update has reached it.
          const isSaved =
            account.name === user?.summoner_name && account.region === user?.summoner_region;
          // The title keeps the spelling that was typed, while a press saves the account's own:
          // 'BEN - [kr]' can store 'ben'. The region is the key, so a region may come only once in
          // an answer.
          return (
            <SettingsMenuItem
              index={index}
              key={account.region}
              mark={isSaved ? <Icon color={mint} name="checkmark" size={20} /> : undefined}
              onPress={() => choose(account)}
              title={`${name} - [${account.region}]`}
            />
          );
        })}
      </ScrollView>
    );
  };

  // The layout's own scrolling is off because the list of accounts scrolls by itself under a fixed
  // input. Of the two buttons just one is drawn: back in the settings, skip elsewhere.
  return (
    <OnboardingLayout
      isScrollView={false}
      renderNavLeft={() =>
        isSettingsPage && (
          <OnboardingNavButton
            containerStyles={styles.button}
            iconColor={primaryText}
            onPress={navigation.goBack}
            showBackIcon
          />
        )
      }
      renderNavRight={() =>
        !isSettingsPage && (
          <OnboardingNavButton
            containerStyles={styles.button}
            onPress={finish}
            text={capitalize(localize(KEYS.common.skip))}
            tintColor={primaryText}
          />
        )
      }
      scrollViewStyle={styles.column}
      style={styles.screen}
    >
      <View style={styles.head}>
        {!name && <OnboardHeaderText>{localize(texts.title)}</OnboardHeaderText>}
        <LabeledTextInput
          autoCapitalize="none"
          autoFocus
          label={localize(texts.description)}
          onChangeText={setName}
          returnKeyType="next"
          type="dark"
          value={name}
        />
        {!isSettingsPage && (
          <AppText color={secondaryText} style={Fonts.Styles.Body3}>
            {localize(KEYS.createLeague.lol.nameReminder)}
          </AppText>
        )}
      </View>
      <View style={styles.answer}>{drawAnswer()}</View>
    </OnboardingLayout>
  );
}

/**
 * `answer` takes the height that is left below the input, which gives the list a bounded space to
 * scroll in.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { backgroundColor: theme.backgroundDark },
  button: { paddingHorizontal: 16 },
  // On a turned phone the buttons stand beside it.
  column: { width: '100%', maxWidth: MaxModalWidth, alignSelf: 'center' },
  head: { gap: 12, paddingHorizontal: 16 },
  answer: { flex: 1, paddingTop: 16 },
}));
