/*
 * Shows at most one banner above the picks. A blocked place is looked at before money, and the
 * reminder of a first deposit before the one for a low balance. The padded view is only rendered
 * around a banner, so without one no gap is left.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getCachedUserLocation } from '@/state/location';
import { getShowDepositBanner, getShowInitialDepositBanner } from '@/state/wallet';
import { useBoardPlace } from '../board/players/board_place';
import { DepositReminderBanner } from './deposit_reminder_banner';
import { LocationUnavailableBanner } from './location_unavailable_banner';

/** What keeps the user from playing, and the way out of it: first the place, then the money. */
export function GateBanner() {
  const { isBlocked } = useBoardPlace();
  const isPlaceKnown = useAppSelector((state) => !!getCachedUserLocation(state).country);
  const isFirst = useAppSelector(getShowInitialDepositBanner);
  const isLow = useAppSelector(getShowDepositBanner);
  // While the place is blocked but no country is cached, this is false: nothing shows, not even a
  // deposit reminder.
  const banner = isBlocked ? (
    isPlaceKnown && <LocationUnavailableBanner />
  ) : isFirst ? (
    <DepositReminderBanner variant="initial-deposit-reminder" />
  ) : (
    isLow && <DepositReminderBanner />
  );
  return banner ? <View style={styles.place}>{banner}</View> : null;
}

const styles = StyleSheet.create({ place: { paddingHorizontal: 4, paddingBottom: 12 } });
