/*
 * Reports shop views, purchases, messages, stickers and gifts around mascots, identifying the item
 * mostly by `itemTypeId`. The members are independent of each other and keep nothing; all but the
 * Branch and Facebook purchase variants send through `track`.
 */
import { toBranch, toFacebook, track } from '../senders';

export const mascotOccurrences = {
  trackViewMascotShop: (source: string) => track('view_mascot_shop', { source }),
  trackMascotViewedShop: (itemTypeId: string, context?: string) =>
    track('mascot_viewed_shop', { itemTypeId, context }),
  trackMascotViewedMine: (itemTypeId: string) => track('mascot_viewed_mine', { itemTypeId }),
  trackMascotPurchaseFeaturedPress: (itemTypeId: string) =>
    track('mascot_purchase_featured_press', { itemTypeId }),
  trackMascotPurchaseRotationPress: (choice: string) =>
    track('mascot_purchase_rotation_press', { choice }),
  // A purchase has one event name, `item_purchase`, for the four services. This member covers
  // Firebase and Amplitude; the two below must be called as well for Branch and Facebook to hear
  // of it.
  trackPurchase: (itemTypeId: string, context: string) =>
    track('item_purchase', { itemTypeId, context }),
  branch_trackPurchase: (itemTypeId: string, context: string) =>
    toBranch('item_purchase', { itemTypeId, context }),
  fb_trackPurchase: (itemTypeId: string, context: string) =>
    toFacebook('item_purchase', { itemTypeId, context }),
  trackMascotSetStarter: (itemTypeId: string) => track('mascot_set_starter', { itemTypeId }),
  trackMascotMessage: (action: string, emotion: string) =>
    track('mascot_message', { action, emotion }),
  trackMascotStickerUsed: (chatType: string, itemTypeId: string) =>
    track('mascot_sticker_used', { chatType, itemTypeId }),
  // The new and existing cases are separate event names, not a property, so a total of gifts to
  // users has to add up both.
  trackGiftingToUserNew: (itemTypeId: string) => track('gifting_to_user_new', { itemTypeId }),
  trackGiftingToUserExisting: (itemTypeId: string) =>
    track('gifting_to_user_existing', { itemTypeId }),
  trackGiftingToLeagueNew: (itemTypeId: string) => track('gifting_to_league_new', { itemTypeId }),
  trackGiftingToLeagueExisting: (itemTypeId: string) =>
    track('gifting_to_league_existing', { itemTypeId }),
};
