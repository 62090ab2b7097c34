/*
 * Lays out a pager page for each mascot the user owns, and one more for the mascot named by
 * `mascotId` if it isn't among them. Each page has a title with a gift button above a grid of
 * moods. The choice for the round is read from the store here and written by the grid, so a new
 * choice comes back as `chosenId` and moves the current mark to another page.
 */
import { StyleSheet, View } from 'react-native';
import { stickerImages } from '@/assets/catalogues/stickers';
import { closeGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { getAllMascotsData } from '@/state/iap';
import { getOwnMascotId } from '@/state/league';
import { DragScrollView } from '@/ui/drag';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { MascotGiftButton } from '../gifts/mascot_gift_button';
import { type MascotPage, MascotPager } from '../mascot_pager';
import { openMascotShop } from '../open_mascot_shop';
import type { ShownMascot } from '../tile/tile';
import { MascotEmotionGrid } from './mascot_emotion_grid';

export interface LeagueMascotPickerProps {
  leagueId: string;
  /** The week in which it will be shown. */
  round: number;
  /** Offered as well, though the user has no copy of it: the built-in one. */
  mascotId?: string;
  /**
   * May be left out: the undefined value is passed on, and the grid then falls back to its own 4.
   */
  itemsPerRow?: number;
}

const isBuiltIn = ({ id }: ShownMascot) => id.includes('default-');

/** The user's mascots side by side, each with the moods that it can show in a league's week. */
export function LeagueMascotPicker(props: LeagueMascotPickerProps) {
  const { leagueId, round, mascotId = '', itemsPerRow } = props;
  const { ownedMascots } = useAppSelector((state) => getAllMascotsData(state));
  const other = useAppSelector(({ iap }) => iap.itemTypesMap[mascotId]);
  const chosenId = useAppSelector((state) => getOwnMascotId(state, leagueId, round));
  // Adding a mascot that is already owned would give two pages the same key. A type that isn't in
  // the map gets no page.
  const isOffered = other && !ownedMascots.some(({ id }) => id === mascotId);
  const mascots: ShownMascot[] = isOffered ? [...ownedMascots, other] : ownedMascots;
  // Whoever has chosen none is represented by the built-in one.
  const currentId = chosenId ?? mascots.find(isBuiltIn)?.id;

  const pages = mascots.map(
    (mascot): MascotPage => ({
      key: mascot.id,
      name: mascot.name || 'Mascot',
      icon: `${mascot.config.assets_url}/avatar_active.png`,
      // `isInView` is handed on to the grid, so that pages further away hold their cells without
      // pictures.
      render: ({ isInView }) => (
        <DragScrollView isInSidewaysView style={styles.page}>
          <Title leagueId={leagueId} mascot={mascot} />
          <MascotEmotionGrid
            leagueId={leagueId}
            round={round}
            itemsPerRow={itemsPerRow}
            isInView={isInView}
            mascot={mascot}
            isCurrentMascot={mascot.id === currentId}
          />
        </DragScrollView>
      ),
      ...(isBuiltIn(mascot) && {
        icon: stickerImages.default_pack,
        activeIcon: stickerImages.default_pack_active,
      }),
    }),
  );
  // `findIndex` gives -1 when nothing is chosen, and the pager then opens at page 0. The search
  // uses `chosenId`, not `currentId`: a built-in mascot that merely stands in and was appended
  // last doesn't pull the pager to the end.
  return (
    <MascotPager
      bar="top"
      firstPage={Math.max(
        0,
        mascots.findIndex(({ id }) => id === chosenId),
      )}
      onShop={() => {
        // The closing is requested first. The timeout, though without a delay, moves the
        // navigation into a later task.
        closeGlobalModal();
        setTimeout(() => openMascotShop(leagueId));
      }}
      pages={pages}
    />
  );
}

function Title({ mascot, leagueId }: { mascot: ShownMascot; leagueId: string }) {
  const themedStyles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // A mascot without a count is treated as 0 copies: no number is shown and it isn't the last one.
  // A count of 1 shows no number but marks the last copy, and 2 shows "x2".
  const { name, count = 0 } = mascot;
  return (
    <View style={styles.title}>
      <TightText role="heading" style={themedStyles.name}>
        {name || 'Mascot'}
      </TightText>
      {count > 1 && <AppText style={themedStyles.count}>{`x${count}`}</AppText>}
      <View style={styles.gap} />
      {name !== 'Tavolen Bot' && (
        <MascotGiftButton
          color={primaryText}
          isLastMascot={count === 1}
          isOwnedMascot
          leagueId={leagueId}
          mascot={mascot}
          style={themedStyles.gift}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 16,
  },
  gap: { flex: 1 },
});

const themed = createThemedStyleSheet((theme) => ({
  name: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.primaryText },
  count: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  gift: { backgroundColor: theme.backgroundCard },
}));
