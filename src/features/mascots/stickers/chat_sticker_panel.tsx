/*
 * Assembles the pages of a sticker pager for a chat: the recent stickers, one page per owned
 * mascot, and the built-in mascot last. The pages share one pair of callbacks, which submit a
 * sticker as a message without text, remember it as recent and report its use. Since the pages are
 * built from the store on each render, a newly owned mascot gets its page without further work
 * here.
 */
import { Platform, View } from 'react-native';
import { stickerImages } from '@/assets/catalogues/stickers';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { SubmitMessage } from '@/features/chat/types';
import { triggerHaptic } from '@/platform/haptics';
import { getBuiltInMascot } from '@/rules/mascots';
import type { ParentType } from '@/state/comment';
import { getAllMascotsData } from '@/state/iap';
import { getDefaultMascot } from '@/state/league';
import { addRecentSticker, type Sticker } from '@/state/sticker';
import { createThemedStyleSheet } from '@/ui/theme';
import { type MascotPage, MascotPager } from '../mascot_pager';
import { openMascotShop } from '../open_mascot_shop';
import type { ShownMascot } from '../tile/tile';
import { MascotStickerPage, RecentStickersPage } from './sticker_pages';

interface ChatStickerPanelProps {
  chatType: ParentType;
  parentId: string;
  onSubmit: SubmitMessage;
  onClose: () => void;
}

/** Every mascot of the user's is a pack of stickers; a press sends one. It stands in the keyboard's place. */
export function ChatStickerPanel(props: ChatStickerPanelProps) {
  const { chatType, parentId, onSubmit, onClose } = props;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { ownedMascots } = useAppSelector((state) => getAllMascotsData(state));
  // The fallback means there is a mascot for the last page even if the store has no default for
  // this user.
  const builtIn: ShownMascot =
    useAppSelector((state) => getDefaultMascot(state, state.auth.user?.user_id)) ??
    getBuiltInMascot(false);
  const hasRecent = useAppSelector(({ sticker }) => sticker.recent.length > 0);

  const sending = {
    onSend(sticker: Sticker) {
      // The message gets a copy, so it doesn't share its object with the recent entry.
      onSubmit(null, { type: 'mascot', data: { ...sticker } });
      dispatch(addRecentSticker(sticker));
      if (Platform.OS === 'ios') triggerHaptic('notificationSuccess');
    },
    onUse: (typeId: string) => AnalyticsTracker.trackMascotStickerUsed(chatType, typeId),
  };
  const openShop = () => {
    // The panel closes before the shop opens. The parent's id is passed on just for a league chat,
    // because in other chats it isn't a league's id.
    onClose();
    openMascotShop(chatType === 'league' ? parentId : undefined);
    AnalyticsTracker.trackViewMascotShop('chat_sticker_row_selector');
  };

  // An empty id would make an empty key, so it is replaced by 'default'.
  const pageOf = (mascot: ShownMascot): Omit<MascotPage, 'icon'> => ({
    key: mascot.id || 'default',
    name: mascot.name,
    render: ({ isCurrent }) => (
      <MascotStickerPage {...sending} isCurrent={isCurrent} mascot={mascot} />
    ),
  });
  // The order matters to firstPage below: index 0 is the recent page, and index 1 is the first
  // owned mascot or, if there are none, the built-in one. So page 1 exists for everyone.
  const pages: MascotPage[] = [
    {
      key: 'recent',
      name: 'Recent',
      icon: stickerImages.recent,
      activeIcon: stickerImages.recent_active,
      render: () => <RecentStickersPage {...sending} />,
    },
    ...ownedMascots.map((mascot) => ({
      ...pageOf(mascot),
      icon: `${mascot.config.assets_url}/avatar_active.webp`,
    })),
    {
      ...pageOf(builtIn),
      icon: stickerImages.default_pack,
      activeIcon: stickerImages.default_pack_active,
    },
  ];
  return (
    <View style={styles.panel}>
      <MascotPager
        bar="bottom"
        firstPage={hasRecent ? 0 : 1}
        keepsPages
        onShop={openShop}
        pages={pages}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  panel: { flex: 1, backgroundColor: theme.backgroundCard },
}));
