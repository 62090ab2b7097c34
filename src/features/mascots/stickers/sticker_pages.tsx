/*
 * Lays out stickers four to a row on two kinds of page, one for a mascot's moods and one for what
 * was sent lately. Both hand a sticker record to the same cell, where a short press sends it and a
 * long press opens a preview that can send it as well. The pages don't submit anything themselves:
 * they pass the record to the parent's onSend, and report the mascot's type through onUse. A cell
 * draws from the record alone, so a recent sticker needs no lookup of its mascot.
 */
import { StyleSheet, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import { getMoods, type MoodKey } from '@/rules/mascots';
import { getMyItemIdsMap } from '@/state/iap';
import { getRecentStickers, type Sticker } from '@/state/sticker';
import { Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions, useHasBeen } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { FadeContainer } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { MOOD_LABELS } from '../picture/mood_labels';
import type { ShownMascot } from '../tile/tile';
import { MascotSticker } from './mascot_sticker';

const PER_ROW = 4;

interface StickerCellProps {
  sticker: Sticker;
  label: string;
  size: number;
  /**
   * While false, the cell keeps its size but has no picture and takes no press, so the grid
   * doesn't shift when the pictures come.
   */
  isDrawn?: boolean;
  onPress: () => void;
  /** From the preview. */
  onSend: () => void;
}

function StickerCell({ sticker, label, size, isDrawn = true, onPress, onSend }: StickerCellProps) {
  const { assets_url: assetsUrl, mood } = sticker;
  // Passes on onSend and not onPress, so a page can treat a sticker sent from the preview
  // differently from one pressed in the grid.
  const preview = () => {
    triggerHaptic('impactMedium');
    openGlobalModal({
      modal: 'mascot_preview',
      modalParams: { mood, assetsUrl, onPressMascot: onSend },
    });
  };
  return (
    <Touchable
      aria-label={`${label} sticker`}
      disabled={!isDrawn}
      onLongPress={preview}
      onPress={onPress}
      style={{ width: size, height: size }}
    >
      {isDrawn && <MascotSticker assetsUrl={assetsUrl} mood={mood} width={size} />}
    </Touchable>
  );
}

interface MascotStickerPageProps {
  mascot: ShownMascot;
  isCurrent: boolean;
  onSend: (sticker: Sticker) => void;
  /** After a sticker has been sent. */
  onUse: (typeId: string) => void;
}

/** A mascot's moods as stickers. They are fetched when the page is first shown. */
export function MascotStickerPage({ mascot, isCurrent, onSend, onUse }: MascotStickerPageProps) {
  const styles = themed.useThemedStyles();
  const itemId = useAppSelector((state) => getMyItemIdsMap(state)[mascot.id]);
  // A window of 390 gives 97 - 6 = 91 per cell. Four take 364, and the grid spreads the remaining
  // 26 evenly between and around them. A fifth can't fit.
  const size = Math.floor(useAppWindowDimensions().width / PER_ROW) - 6;
  // Pages beside the current one are mounted too, and this keeps them from fetching all their
  // pictures at once.
  const wasCurrent = useHasBeen(isCurrent);

  return (
    <DragScrollView contentContainerStyle={styles.grid} isInSidewaysView>
      {Object.entries(getMoods(mascot.config)).map(([key, mood]) => {
        // The item id is undefined if the user's items hold none of this type, as may be the case
        // for the built-in mascot.
        const sticker: Sticker = {
          mood,
          item_type_id: mascot.id,
          item_id: itemId,
          assets_url: mascot.config.assets_url,
        };
        // Serves both the press and the preview, so a use is reported either way, after the
        // sticker has been handed over.
        const send = () => {
          onSend(sticker);
          onUse(mascot.id);
        };
        // The placeholder lies behind the cell, being absolute and drawn first; the cell alone
        // gives the wrapper its size. With a cell of 91, an inset of 14 leaves a square of 63.
        return (
          <View key={key}>
            <View style={styles.placeholder} />
            <FadeContainer show={wasCurrent}>
              <StickerCell
                isDrawn={wasCurrent}
                label={MOOD_LABELS[key as MoodKey]}
                onPress={send}
                onSend={send}
                size={size}
                sticker={sticker}
              />
            </FadeContainer>
          </View>
        );
      })}
    </DragScrollView>
  );
}

/** What the user sent last, in any chat. */
export function RecentStickersPage({
  onSend,
  onUse,
}: Pick<MascotStickerPageProps, 'onSend' | 'onUse'>) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  const stickers = useAppSelector(getRecentStickers);
  const size = Math.floor(useAppWindowDimensions().width / PER_ROW) - 2;
  // Has to stay below the hooks: the list can go from empty to filled while the page is mounted,
  // and React needs the same hooks in each render.
  if (!stickers.length)
    return (
      <Center style={styles.nothing}>
        <Icon color={gray300} name="time-outline" size={60} style={local.faded} />
        <AppText style={styles.text}>You haven’t sent any stickers yet...</AppText>
      </Center>
    );
  // One mascot can appear with several moods, so the key joins type and mood. Cells start from the
  // left here, which keeps a last row of one or two from being spread across the page.
  return (
    <DragScrollView contentContainerStyle={[styles.grid, local.recent]} isInSidewaysView>
      {stickers.map((sticker) => (
        <StickerCell
          key={`${sticker.item_type_id}:${sticker.mood}`}
          label="Recent"
          onPress={() => {
            onSend(sticker);
            onUse(sticker.item_type_id);
          }}
          onSend={() => onSend(sticker)}
          size={size}
          sticker={sticker}
        />
      ))}
    </DragScrollView>
  );
}

const local = StyleSheet.create({
  faded: { opacity: 0.5 },
  recent: { justifyContent: 'flex-start' },
});

const themed = createThemedStyleSheet((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  placeholder: {
    position: 'absolute',
    inset: 14,
    borderRadius: 20,
    backgroundColor: theme.backgroundDark,
  },
  nothing: { flex: 1, gap: 8 },
  text: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
