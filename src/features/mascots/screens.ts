/*
 * Declares how the mascot pages are reached: a stack and two screens as full-screen modals, and
 * three sheets. Each component sits behind a dynamic import, so its module loads when the importer
 * is called and not with this declaration.
 */
import { declareScreens, modal, screen, stack } from '@/navigation';

/**
 * The shop opens `SpecificMascotScreen` by this key, and the tour samples use the keys too.
 */
export const MascotShopScreensInterface = declareScreens({
  GlobalFullscreenModals: {
    MascotShopModal: stack('MascotShopScreen', {
      MascotShopScreen: screen(() => import('./shop/mascot_shop_screen')),
      SpecificMascotScreen: screen(() => import('./detail/specific_mascot_screen')),
    }),
    MascotRevealModal: screen(() => import('./detail/mascot_reveal_screen'), 'MascotRevealScreen'),
    SelectFriendMascotGiftModal: screen(() => import('./gifts/select_friend_mascot_gift_modal')),
  },
  sheets: {
    league_mascot_picker: modal(
      () => import('./league/league_mascot_picker_modal'),
      'LeagueMascotPickerModal',
      { label: 'Your mascot' },
    ),
    league_mascot_gift: modal(
      () => import('./gifts/league_mascot_gift_modal'),
      'LeagueMascotGiftModal',
      { label: 'Gift a mascot', hideGrabHandle: true },
    ),
    mascot_preview: modal(
      () => import('./stickers/mascot_sticker_preview'),
      'MascotStickerPreview',
      {
        label: 'Sticker',
      },
    ),
  },
});
