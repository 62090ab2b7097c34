import { useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import {
  getChangelog,
  getChangelogVersion,
  getIsChangelogNewTo,
  getIsChangelogVisibleForSelfExclusion,
} from '@/core/changelog';
import { type GlobalModalRecord, messageStream } from '@/core/message_bus';
import { appStore, type RootState, useAppSelector } from '@/core/store';
import { getPreferredLanguages } from '@/platform/languages';
import { getIsShowLeagueCommishPromo } from '@/rules/league';
import { isFeatureEnabled } from '@/state/preference';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { useIsWindowTaken } from '@/ui/hooks';
import { useSelfOpening } from '@/ui/sheets';
import { Duration } from '@/utils/duration';
import { appRoutes } from './routes';

interface Announcement {
  sheet: GlobalModalRecord & { modal: string };
  delay: number;
  event?: string;
}

/** A digit of their id deals users out among these: seen flag, feature flag, sheet. */
const PROMOTIONS = [
  ['hasSeenPromoNflCommish100Popup', 'promo_nfl_commish_100_v2', 'commish_promo'],
  ['hasSeenPromoNflWinner100Popup', 'promo_nfl_winner_100_v2', 'commish_promo_winner_100'],
  ['hasSeenPromoNflMember10Popup', 'promo_nfl_member_10_v2', 'commish_promo_member_10'],
] as const;

/** The changelog is written in English only. */
function isDeviceInEnglish(): boolean {
  try {
    return /^en(?![a-z])/i.test(getPreferredLanguages()[0]);
  } catch {
    return false;
  }
}

function findChangelog(state: RootState): Announcement | undefined {
  const isDue =
    getChangelogVersion() > state.nativePopup.changelogVersionSeen &&
    getChangelog().length > 0 &&
    getIsChangelogNewTo(state.auth.user) &&
    (!getIsSelfExclusionActive(state) || getIsChangelogVisibleForSelfExclusion()) &&
    isDeviceInEnglish();
  if (!isDue) return undefined;
  return {
    sheet: { modal: 'changelog', modalPosition: 'top', modalPreventClose: true, modalParams: {} },
    delay: Duration.seconds(1),
  };
}

function findPromotion(state: RootState): Announcement | undefined {
  const { user_id = '', created } = state.auth.user ?? {};
  const promotion = PROMOTIONS[Number.parseInt(user_id[8], 10) % PROMOTIONS.length];
  if (!promotion) return undefined;
  const [seenFlag, feature, modal] = promotion;
  const isDue =
    !state.nativePopup[seenFlag] &&
    getIsShowLeagueCommishPromo(created) &&
    isFeatureEnabled(feature, true, state);
  if (!isDue) return undefined;
  return {
    sheet: { modal, modalParams: { setShowedPopup: true } },
    delay: Duration.seconds(2),
    event: `${feature}_popup`,
  };
}

export const chooseAnnouncement = (state: RootState) =>
  findChangelog(state) ?? findPromotion(state);

function announce({ sheet, event }: Announcement): void {
  // Not every build has every feature.
  if (!Object.hasOwn(appRoutes.readAll().sheets, sheet.modal)) return;
  messageStream.onNext({ type: 'global_modal', action: 'open', ...sheet });
  if (event) AnalyticsTracker.trackEventName(event);
}

/** Greets somebody who knows the app already with one piece of news at most. */
export function useBootAnnouncement(mayAnnounce: boolean): void {
  const knowsTabs = useAppSelector((state) => state.nativePopup.dismissedMap.hasSeenTabTutorial);
  const [isTriggered, setIsTriggered] = useState(false);
  const [announcement, setAnnouncement] = useState<Announcement>();
  if (mayAnnounce && knowsTabs && !isTriggered) {
    setIsTriggered(true);
    setAnnouncement(chooseAnnouncement(appStore.getState()));
  }

  const isTaken = useIsWindowTaken();
  useSelfOpening(
    () => {
      if (announcement) announce(announcement);
      setAnnouncement(undefined);
    },
    isTaken ? null : announcement?.delay,
  );
}
