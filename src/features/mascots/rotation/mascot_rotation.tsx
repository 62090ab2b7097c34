/*
 * Shows the daily lineup under its timer and lets the user pay a cookie for another one. The
 * lineup belongs to the parent: it comes in as a prop, `reload` asks for it again, and `onLineup`
 * hands up the one that a paid refresh has brought. Timer, refresh count, balance and owned
 * mascots come from the store. While there is no lineup, either a notice with a retry or grey rows
 * stand in its place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { social } from '@/assets/catalogues/general/social';
import { AnalyticsTracker } from '@/core/analytics';
import { showAlert, showReasons, showToast } from '@/core/message_bus';
import { useAppSelector, useAppStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import { MOST_REFRESHES } from '@/rules/mascots';
import { getAllMascotsData, getMyItemIdsMap, rotateItems } from '@/state/iap';
import { GradientButton } from '@/ui/buttons';
import { RetryNotice } from '@/ui/feedback';
import { useAppWindowDimensions, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { counted } from '@/utils/text';
import { DisplayMascot } from '../tile/display_mascot';
import type { ShownMascot } from '../tile/tile';
import type { RotationProps } from './featured_mascots_carousel';
import { MascotTimer } from './mascot_timer';
import { shopStyles } from './shop_styles';

/** So shortly before the next lineup nobody pays for another one. */
const LAST_MINUTES = Duration.minutes(15);
/**
 * Also the space beneath the section. A tile is 2 lower than its row, which leaves a gap between
 * neighbours.
 */
const ROW_HEIGHT = 90;

/**
 * A class that is missing or no number counts as 0, so it sorts behind the positive ones.
 */
const rarityOf = ({ config }: ShownMascot) => Number(config.rarity_class) || 0;
/**
 * Sorts a copy, because `sort` works in place and the lineup belongs to the parent. Classes 1, 3
 * and none come out as 3, 1 and none; equals keep their order.
 */
const sortByRarity = (mascots: readonly ShownMascot[]) =>
  [...mascots].sort((one, other) => rarityOf(other) - rarityOf(one));

interface MascotRotationProps extends RotationProps {
  /** Missing until it has come. */
  lineup: readonly ShownMascot[] | undefined;
  /**
   * Matters only while there is no lineup: one that is there stays on screen after a failed
   * reload.
   */
  hasFailed: boolean;
  /**
   * Holds back the pictures only; the rows are drawn without waiting for it.
   */
  isReady: boolean;
  onLineup: (lineup: readonly ShownMascot[]) => void;
  reload: () => void;
}

/** The mascots that the user can buy today, and the way to other ones. */
export function MascotRotation({
  lineup,
  hasFailed,
  leagueId,
  isGift,
  isReady,
  onCompletePurchase,
  onLineup,
  reload,
}: MascotRotationProps) {
  // The tiles below are 48 narrower, for the padding of 24 on both sides of the section: 390
  // leaves 342.
  const { width } = useAppWindowDimensions();
  const rotationTimer = useAppSelector(({ iap }) => iap.mascotRotationTimer);
  const owned = useAppSelector(getMyItemIdsMap);
  // Set by the timer's first report and not taken back, so the refresh control waits for it once
  // and then stays.
  const [hasTicked, setHasTicked] = useState(false);
  // Undefined stays undefined and leads to the notice or the grey rows. An empty lineup is a
  // lineup, and shows neither.
  const mascots = lineup && sortByRarity(lineup);

  // In gift mode a press opens nothing, but it still counts as a view.
  const openMascot = (mascot: ShownMascot) => {
    if (!isGift) navigateMain('SpecificMascotScreen', { selectedMascot: mascot, canBuy: true });
    AnalyticsTracker.trackMascotViewedShop(mascot.id);
  };

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <View>
          <AppText role="heading" style={shopStyles.title}>
            Daily Lineup
          </AppText>
          <MascotTimer
            onTimerLoad={() => setHasTicked(true)}
            refresh={reload}
            rotationTimer={rotationTimer}
          />
        </View>
        {hasTicked && <RefreshControl onLineup={onLineup} />}
      </View>
      {mascots?.map((mascot) => (
        <View key={mascot.id} style={styles.row}>
          <DisplayMascot
            height={ROW_HEIGHT - 2}
            isGift={isGift}
            isRotation
            leagueId={leagueId}
            mascot={{ ...mascot, owned: !!owned[mascot.id] }}
            onComplete={onCompletePurchase}
            onPress={() => openMascot(mascot)}
            onProcessing={() => AnalyticsTracker.trackMascotPurchaseRotationPress(mascot.id)}
            renderGift
            renderImage={isReady}
            type="list"
            width={width - 48}
          />
        </View>
      ))}
      {!mascots &&
        (hasFailed ? (
          <RetryNotice onPress={reload} text="The lineup couldn't be loaded. Try again" />
        ) : (
          <SkeletonRows />
        ))}
    </View>
  );
}

/** Another lineup before its time, a few times a day. */
function RefreshControl({ onLineup }: Pick<MascotRotationProps, 'onLineup'>) {
  // `getState` is for the error handler, which needs the count after the request; `paid` is still
  // the one from the render of the press.
  const { dispatch, getState } = useAppStore();
  const { loading, send } = useSending();
  const cookies = useAppSelector(({ auth }) => auth.user?.cookies ?? 0);
  const paid = useAppSelector(({ iap }) => iap.mascotRotationRefreshCounter);
  const rotationTimer = useAppSelector(({ iap }) => iap.mascotRotationTimer);
  const { ownedMascots } = useAppSelector(getAllMascotsData);
  // Stands below the hooks, which must run at every render. With the refreshes used up the whole
  // control goes, so further down at least one is left.
  if (paid >= MOST_REFRESHES) return null;

  const refresh = async () => {
    const mascots = await dispatch(rotateItems(ownedMascots));
    // An array is the new lineup. Anything else goes back to `send` as the result of a request
    // that failed, and the old lineup stays.
    if (!Array.isArray(mascots)) return mascots;
    onLineup(mascots);
    return undefined;
  };

  const press = () => {
    // Counts the press itself, before it is known whether a refresh can follow.
    AnalyticsTracker.trackMascotPurchaseRotationPress('REFRESH');
    const left = rotationTimer - getServerTime();
    // The remainder looks at the time within a day: both 10 minutes and a day and 10 minutes stop
    // here, while 20 minutes go on. A timer that has already passed doesn't hold anybody up.
    if (left >= 0 && left % Duration.days(1) < LAST_MINUTES) {
      showToast({ text: 'New mascot lineup about to refresh. Please wait...' });
      return;
    }
    const message = `You have ${counted(MOST_REFRESHES - paid, 'refresh', 'refreshes')} left until next rotation!`;
    // A missing user has 0 cookies and ends here too. This alert only explains and offers no way
    // to go on.
    if (cookies < 1) {
      showAlert({
        title: 'Spend 🍪1 to refresh mascots',
        message: `${message} You do not have enough cookies.`,
        buttons: [{ text: 'Cancel', style: 'cancel' }],
      });
      return;
    }
    const ask = { title: 'Spend 1🍪 to refresh mascots', message, confirm: 'Yep' };
    // `send` gets the question along with the request, and its busy state shows on the button.
    send({
      ask,
      request: refresh,
      news: 'There are new mascots in your shop',
      // It may have been paid for all the same, or this control is gone.
      onErrors: (errors, { isLost }) =>
        (isLost || getState().iap.mascotRotationRefreshCounter >= MOST_REFRESHES) &&
        showReasons(errors),
    });
  };

  return (
    <View style={styles.refresh}>
      <GradientButton
        accessibilityLabel="Refresh Mascots for 1 cookie"
        loading={loading}
        maxWidth={80}
        onPress={press}
        renderPrimaryComponent={() => (
          <>
            <Icon color={ColorsV2.APP_NAVY} name="refresh" size={16} />
            <AppText style={styles.price}>1</AppText>
            <Picture size={16} source={social.bottomCookie} />
          </>
        )}
        shadowHeight={0}
        size="small"
      />
      <AppText style={styles.caption}>Refresh Mascots</AppText>
    </View>
  );
}

/**
 * Serve as React keys only, and their number is the number of grey rows.
 */
const SKELETON_ROWS = ['first', 'second', 'third'];

/** The whole section, before it is known what stands above it. */
export const LineupSkeleton = () => (
  <View style={styles.section}>
    <SkeletonRows />
  </View>
);

/**
 * The bars take the places of picture, name, a line below it and button. The last one, 76 by 32,
 * has the measures of the price pill.
 */
const SkeletonRows = () =>
  SKELETON_ROWS.map((row) => (
    <View key={row} style={[styles.row, styles.skeleton]}>
      <ShimmerPlaceholder {...BAR} borderRadius={12} height={66} width={88} />
      <View style={styles.bars}>
        <ShimmerPlaceholder {...BAR} borderRadius={6} height={12} width={110} />
        <ShimmerPlaceholder {...BAR} borderRadius={6} height={10} width={56} />
      </View>
      <ShimmerPlaceholder {...BAR} borderRadius={16} height={32} width={76} />
    </View>
  ));

/**
 * May stand below its users, because they read it when they render, after the module has been run.
 */
const BAR = { color: ColorsV2.APP_GREY_100 };

const styles = StyleSheet.create({
  section: { paddingHorizontal: 24, paddingBottom: ROW_HEIGHT },
  header: {
    minHeight: 52,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 20,
  },
  refresh: { alignItems: 'center', gap: 4 },
  price: { ...Fonts.Styles.Body2Bold, color: ColorsV2.APP_NAVY },
  caption: { ...Fonts.Styles.Body3, color: ColorsV2.APP_GREY_500 },
  row: { height: ROW_HEIGHT },
  skeleton: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  bars: { flex: 1, gap: 8 },
});
