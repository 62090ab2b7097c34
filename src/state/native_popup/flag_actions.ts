/*
 * Makes one action creator for each yes-or-no mark of the popup state. setFlag binds the field
 * name, and the creator it returns takes no arguments and yields an operation that sets that field
 * to true through change. Nothing here sets a flag back to false, and logout leaves them alone,
 * since they describe what this device has shown.
 */
import { change } from './change';
import type { Flag } from './types';

/**
 * The present state is not needed, so repeating an operation has no further effect. The Flag type
 * rejects a name that is not in the list of flags.
 */
const setFlag = (flag: Flag) => () => change(() => ({ [flag]: true }));

export const setHasSeenNativeLeagueTutorial = setFlag('hasSeenNativeLeagueTutorial');
export const setHasSeenNotificationPrompt = setFlag('hasSeenNotificationPrompt');
/**
 * Read by getIsShowAppSwipeTutorial, which returns false from then on, whatever the reference
 * time.
 */
export const setHasSeenAppSwipeTutorial = setFlag('hasSeenAppSwipeTutorial');
export const setHasSeenAuctionDraftboardTutorial = setFlag('hasSeenAuctionDraftboardTutorial');
export const setHasSeenBestballVideoTutorial = setFlag('hasSeenBestballVideoTutorial');
export const setHasSeenBracketImportTooltip = setFlag('hasSeenBracketImportTooltip');
export const setHasSeenBracketSelectionTutorial = setFlag('hasSeenBracketSelectionTutorial');
export const setHasSeenBracketShortcutTooltip = setFlag('hasSeenBracketShortcutTooltip');
export const setHasSeenBracketStandingsTutorial = setFlag('hasSeenBracketStandingsTutorial');
export const setHasSeenBracketTooltip = setFlag('hasSeenBracketTooltip');
export const setHasSeenChannelsReminderDropDownSlider = setFlag(
  'hasSeenChannelsReminderDropDownSlider',
);
export const setHasSeenDraftVoiceChatTooltip = setFlag('hasSeenDraftVoiceChatTooltip');
export const setHasSeenDfsWelcomePopup = setFlag('hasSeenDfsWelcomePopup');
export const setHasSeenDraftAuctionVideoTutorial = setFlag('hasSeenDraftAuctionVideoTutorial');
export const setHasSeenDraftVideoTutorial = setFlag('hasSeenDraftVideoTutorial');
export const setHasSeenDynastyVideoTutorial = setFlag('hasSeenDynastyVideoTutorial');
export const setHasSeenLeftPanelNotificationTutorial = setFlag(
  'hasSeenLeftPanelNotificationTutorial',
);
export const setHasSeenLocationCheckScreen = setFlag('hasSeenLocationCheckScreen');
export const setHasSeenOverUnderStatsOnPlayerGameLogTooltip = setFlag(
  'hasSeenOverUnderStatsOnPlayerGameLogTooltip',
);
export const setHasSeenPlayerCardInterestTooltip = setFlag('hasSeenPlayerCardInterestTooltip');
export const setHasSeenPlayerCardTradeBlockTooltip = setFlag('hasSeenPlayerCardTradeBlockTooltip');
/**
 * The promotion and its popup have separate flags, here and in the pairs below: setting one leaves
 * the other as it was.
 */
export const setHasSeenPromoNflCommish100 = setFlag('hasSeenPromoNflCommish100');
export const setHasSeenPromoNflCommish100Popup = setFlag('hasSeenPromoNflCommish100Popup');
export const setHasSeenPromoNflMember10 = setFlag('hasSeenPromoNflMember10');
export const setHasSeenPromoNflMember10Popup = setFlag('hasSeenPromoNflMember10Popup');
export const setHasSeenPromoNflWinner100 = setFlag('hasSeenPromoNflWinner100');
export const setHasSeenPromoNflWinner100Popup = setFlag('hasSeenPromoNflWinner100Popup');
export const setHasSeenCreateSquadDropDownSlider = setFlag('hasSeenCreateSquadDropDownSlider');
export const setHasSeenCreateSquadPromoDropDownSlider = setFlag(
  'hasSeenCreateSquadPromoDropDownSlider',
);
export const setHasSeenSmsReminderDropDownSlider = setFlag('hasSeenSmsReminderDropDownSlider');
/**
 * The field is named differently from the creator: look for hasSeenLcsFastfivePopup when tracing
 * who reads it.
 */
export const setHasSeenFastFive = setFlag('hasSeenLcsFastfivePopup');
/**
 * The field spells DM in capitals, unlike the creator, so a search that minds case finds only one
 * of them.
 */
export const setHasSeenLeagueDmTooltip = setFlag('hasSeenLeagueDMTooltip');
export const setHasWatchedIntroVideoForLol = setFlag('hasWatchedIntroVideoForLol');
export const setHasWatchedIntroVideoForNba = setFlag('hasWatchedIntroVideoForNba');
/**
 * Has a second effect: the native_ui reducer also listens to SET_FIELDS and sets
 * hasJustLearntPicks when this flag is among the fields.
 */
export const setHasCompletedSquadTutorial = setFlag('hasCompletedSquadTutorial');
export const setHasDismissedNotificationReminder = setFlag('hasDismissedNotificationReminder');
export const setHasDismissedPromptReviewAndroid = setFlag('hasDismissedPromptReviewAndroid');
