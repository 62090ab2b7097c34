/*
 * Shows one mini under the app's header, from looking it up by id to leaving it. `MiniViewScreen`
 * finds it in the version map and draws loading, failure or absence itself; a mini that is found
 * goes to `KnownMini`, inside a context provider of its own. There the header, the league
 * selector, the menu and the mini's view share that context. Leaving passes through two steps: the
 * mini may first consume a press, then `useWayBack` reacts to the removal.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { MiniCategory } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation, useBottomTabBarControls } from '@/navigation';
import { isBundleEnabled } from '@/state/mini';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useRestartHold } from '@/ui/hooks';
import { AndroidBackHandler, FlexFill, Row } from '@/ui/layout';
import { AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { MiniHostView } from '../bundles/mini_host_view';
import { MiniContextProvider, useMiniContextProvider } from '../context/mini_context_provider';
import { MiniIcon } from '../list/mini_card';
import { findMini, type ListedMini, useVersionMap } from '../list/version_map';
import { MiniLeagueSelector } from './mini_league_selector';
import { MiniMenu } from './mini_menu';

interface MiniViewScreenProps {
  miniId: string;
  /** Where it was opened, for the statistics. */
  source?: string;
  /** Leads back to where it was opened, if that is not the tab's own page below. */
  onLeave?: () => void;
}

/** One mini over the whole tab, below a header of the app's own. */
export function MiniViewScreen({ miniId, source, onLeave }: MiniViewScreenProps) {
  const styles = themed.useThemedStyles();
  // Stands before every branch, so the way back also works while the list loads, has failed or
  // lacks the mini.
  useWayBack(onLeave);
  const { versionMap, environment, isLoaded, hasFailed, retry } = useVersionMap();
  const mini = findMini(versionMap, miniId);
  const isListed = !!mini;
  // A mini that brings its own `_Component` is open regardless of category and switch. Any other
  // must not be "coming soon" and must have its bundle enabled.
  const isOpen = useAppSelector(
    (state) =>
      !!mini?._Component ||
      (mini?.category !== MiniCategory.COMING_SOON && isBundleEnabled(miniId, state)),
  );
  // Depends on `isListed` instead of `mini`, so a refreshed map with a new object for the same
  // mini doesn't count as another opening.
  useEffect(() => {
    if (isListed) AnalyticsTracker.mini_trackOpenMini(miniId, source);
  }, [isListed, miniId, source]);

  if (mini) {
    // The key gives each mini a fresh provider, so nothing held there passes from one mini to the
    // next.
    return (
      <MiniContextProvider key={miniId}>
        <KnownMini isOpen={isOpen} isTestCDN={!!environment.isMiniTestCDN} mini={mini} />
      </MiniContextProvider>
    );
  }
  // Reached only without a mini, so a failed refresh never hides one that is already known.
  // Failure is tested first, because a list that failed to load would otherwise look as if it were
  // still loading.
  const renderState = () => {
    if (hasFailed) return <FailedView onRetry={() => void retry()} />;
    if (!isLoaded) return <LoadingView />;
    return (
      <EmptyView
        icon="game-controller"
        message="It may have been taken back, or needs a newer version of the app."
        title="This mini isn’t here"
      />
    );
  };
  return (
    <View style={styles.screen}>
      <MiniHeader />
      <AboveTabBar>{renderState()}</AboveTabBar>
    </View>
  );
}

/** Whichever button or swipe leads back. A link to another page of the tab removes the mini, too. */
function useWayBack(onLeave?: () => void) {
  const { addListener } = useAppNavigation();
  // `beforeRemove` fires while the navigator is still handling the action, so `onLeave` waits in a
  // microtask until that is done. Other actions, such as popping to the top by the tab, remove the
  // screen without calling it. The returned function unsubscribes.
  useEffect(
    () =>
      addListener('beforeRemove', ({ data: { action } }) => {
        if (onLeave && ['GO_BACK', 'POP'].includes(action.type)) queueMicrotask(onLeave);
      }),
    [addListener, onLeave],
  );
}

interface KnownMiniProps {
  mini: ListedMini;
  /** The platform can switch a mini off. Its maker can still be told why he is missed. */
  isOpen: boolean;
  isTestCDN: boolean;
}

function KnownMini({ mini, isOpen, isTestCDN }: KnownMiniProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { events, context } = useMiniContextProvider(true, mini);
  const isFocused = useIsFocused();
  // Only the mini knows what its user has begun there.
  useRestartHold(isOpen && isFocused);

  // Serves the header's button and Android's back alike. Without a handler, or when it returns
  // 'PROPAGATE' or undefined, the screen is left. A swipe doesn't pass through here, so the mini
  // isn't asked.
  const goBack = () => {
    if (events.onBackButtonPressed?.() !== 'CONSUMED') navigation.goBack();
  };
  // Android's back is handled only in focus; otherwise a mini beneath another screen would take
  // the press.
  return (
    <View style={styles.screen}>
      <AndroidBackHandler handleBack={isFocused} name="mini" onBackTriggered={goBack} />
      <MiniHeader
        centerContent={
          <Row style={styles.title}>
            <MiniIcon isTestCDN={isTestCDN} mini={mini} size={24} />
            <AutoShrinkText accessibilityRole="header" style={styles.name} text={mini.name} />
          </Row>
        }
        onBack={goBack}
        rightContent={
          <>
            <MiniLeagueSelector mini={mini} />
            <MiniMenu asksForRights={isOpen} leagueId={context.league?.league_id} mini={mini} />
          </>
        }
      />
      <AboveTabBar>
        {isOpen ? (
          <MiniHostView canReload={mini.category === MiniCategory.LOCAL_DEVELOPER} mini={mini} />
        ) : (
          <EmptyView icon="today" title={`${mini.name} isn’t open right now`} />
        )}
      </AboveTabBar>
    </View>
  );
}

interface MiniHeaderProps {
  onBack?: () => void;
  centerContent?: ReactNode;
  rightContent?: ReactNode;
}

function MiniHeader({ onBack, ...content }: MiniHeaderProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  return (
    <DefaultHeader.Component
      leftContent={<DefaultHeader.BackButton navigation={navigation} onPress={onBack} />}
      leftContentStyle={styles.left}
      rightContentStyle={styles.right}
      style={styles.header}
      {...content}
    />
  );
}

/** Follows the tab bar, also while that slides away or comes back. */
function AboveTabBar({ children }: { children: ReactNode }) {
  // The listener reports changes only, so the first value comes from `isAway`. 0 means the bar is
  // fully there, 1 that it is gone: with a height of 80 and a value of 0.25, the margin is 80 ×
  // 0.75 = 60.
  const { animation, height, isAway } = useBottomTabBarControls();
  const [hidden, setHidden] = useState(isAway() ? 1 : 0);
  useEffect(() => {
    const id = animation.addListener(({ value }) => setHidden(value));
    return () => animation.removeListener(id);
  }, [animation]);
  return <FlexFill style={{ marginBottom: height * (1 - hidden) }}>{children}</FlexFill>;
}

/**
 * Both sides of the header take 20%, which keeps the title in the middle; `flexShrink` lets a long
 * name give way within it.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  header: { backgroundColor: theme.backgroundDark },
  left: { width: '20%' },
  right: { width: '20%', justifyContent: 'flex-end', gap: 8 },
  title: { gap: 8, maxWidth: '100%', paddingHorizontal: 8 },
  name: { ...Fonts.Styles.Title, flexShrink: 1, color: theme.white },
}));
