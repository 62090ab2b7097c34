/*
 * Builds the operations that record which prompts, tips and promotions the user has seen or
 * dismissed. Each goes through change, which reads the state when the operation is dispatched and
 * sends the new values as one SET_FIELDS action. That action carries whole top-level fields, so
 * nested maps are copied with their other entries before one is altered. motivationCreated stands
 * apart: it only reports to analytics.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { type ById, withEntry } from '@/utils/records';
import { change } from './change';
import type { Counter, Dismissable, FlagMap, TabWithTooltips } from './types';

/**
 * The count is read when the operation runs, not when it is created, so two dispatched in a row
 * add two.
 */
const increase = (counter: Counter) => () => change((state) => ({ [counter]: state[counter] + 1 }));

/**
 * Fixes the map first and takes the key later. Marking only ever writes true; a key that is marked
 * twice stays true.
 */
const mark =
  <Key extends string>(map: FlagMap | 'dismissedMap') =>
  (key: Key) =>
    change((state) => ({ [map]: withEntry(state[map], key, true) }));

export const incrementPromptReviewCounter = increase('promptReviewCounter');
export const incrementPromptReviewCounterAndroid = increase('promptReviewCounterAndroid');
export const increaseCreateLeaguePromptCount = increase('createLeaguePromptCount');

export const setDismissedPromoMap = mark('dismissedPromoMap');
/** By its key, or by the code that it was claimed with. */
export const setClaimedPromoMap = mark('claimedPromoMap');
/**
 * The key is a plain string here, as the type parameter is left to its default bound.
 */
export const setHasSeenPlayoffsReminderDropDownSlider = mark(
  'hasSeenPlayoffsReminderDropDownSlider',
);
export const setHasSeenLineupReminder = mark('hasSeenLineupReminder');
export const setHasDismissedMatchmakingInviteFooter = mark('hasDismissedMatchmakingInviteFooter');

/**
 * The type argument limits callers to the known keys. Unlike the promotion maps, this one is kept
 * at logout.
 */
export const setDismissedMap = mark<Dismissable>('dismissedMap');

/**
 * Sets the step outright, so it can also move a tab back; the operation below can only advance by
 * one.
 */
export const setTooltipCounter = (tab: TabWithTooltips, value: number) =>
  change(({ tabTooltipCounter }) => ({
    tabTooltipCounter: { ...tabTooltipCounter, [tab]: value },
  }));

export const setIncreaseTabTooltipCounter = (tab: TabWithTooltips) =>
  change(({ tabTooltipCounter }) => ({
    tabTooltipCounter: { ...tabTooltipCounter, [tab]: tabTooltipCounter[tab] + 1 },
  }));

/** Of each of the players who has news, the time of the latest becomes the time of the last read. */
export const setPlayerNewsLastRead = (
  sport: string,
  playerIds: readonly string[],
  newsUpdated: ById<number> = {},
) =>
  change(({ playerNewsLastRead }) => ({
    playerNewsLastRead: {
      ...playerNewsLastRead,
      [sport]: {
        ...playerNewsLastRead[sport],
        ...Object.fromEntries(
          playerIds.flatMap((id) => (newsUpdated[id] ? [[id, newsUpdated[id]]] : [])),
        ),
      },
    },
  }));

/** Hides the promotion of that season until the given time. */
export const setLastSeenNewSeasonPromo = (
  sport: string,
  season: string,
  _text: string,
  time: number,
) =>
  change(({ lastSeenNewSeasonPromo }) => ({
    lastSeenNewSeasonPromo: {
      ...lastSeenNewSeasonPromo,
      [sport]: { ...lastSeenNewSeasonPromo[sport], [season]: time },
    },
  }));

/**
 * The season comes as text and is stored as a number: '2024' becomes 2024.
 */
export const setHasSeenMlbPromo = (season: string) =>
  change(() => ({ hasSeenMlbPromoBySeason: Number(season) }));

export const setChangelogVersionSeen = (version: number) =>
  change(() => ({ changelogVersionSeen: version }));

export const toggleVideoMute = () => change(({ isVideoMute }) => ({ isVideoMute: !isVideoMute }));

/**
 * An id already in the list returns the same array, so there are no duplicates and the reference
 * stays equal.
 */
export const addCreateLeagueIdsSeen = (leagueId: string) =>
  change(({ createLeagueIdsSeen: seen }) => ({
    createLeagueIdsSeen: seen.includes(leagueId) ? seen : [...seen, leagueId],
  }));

/**
 * Called without an argument it marks the giveaway as seen; passing false shows it as unseen
 * again.
 */
export const setCookieGiveaway = (hasSeen = true) =>
  change(() => ({ hasSeenCookieGiveAway: hasSeen }));

export const setShowSquadTutorial = (show: boolean) => change(() => ({ showSquadTutorial: show }));

export const setMentionMessageIdLastDismissed = (messageId: string) =>
  change(() => ({ mentionMessageIdLastDismissed: messageId }));

/** Called, not dispatched, when a user has created a league. */
export const motivationCreated = (): void => AnalyticsTracker.trackEventName('motivation_created');
