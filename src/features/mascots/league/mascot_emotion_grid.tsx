/*
 * Shows the moods of one mascot as a grid of square cells, the idle ones first and those reserved
 * for battle after them. A tap on a reserved mood ends in a toast. A tap on an idle one stores the
 * mood for messages and then sends a request, which differs by whether this mascot already
 * represents the user in that week. The chosen mood is read from the store, so the highlight
 * follows the state and not the tap.
 */
import { StyleSheet, View } from 'react-native';
import { showReasonIfFailed, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import { getMoods, IdleMoods, type MoodKey, MoodOrder } from '@/rules/mascots';
import {
  getOwnMascotMood,
  setMascotMessageEmotion,
  updateLeagueMascotEmotion,
} from '@/state/league';
import { useAppWindowDimensions } from '@/ui/hooks';
import { getHighlight, OptionPressable } from '@/ui/options';
import { sliceIntoChunks } from '@/utils/shorten_lists';
import { MascotImage } from '../picture/mascot_image';
import { MOOD_LABELS } from '../picture/mood_labels';
import type { ShownMascot } from '../tile/tile';
import { setLeagueMascot } from './set_league_mascot';

interface MascotEmotionGridProps {
  mascot: ShownMascot;
  leagueId: string;
  /** The week in which it is shown. */
  round: number;
  itemsPerRow?: number;
  /** It is the one that cheers in that week. */
  isCurrentMascot: boolean;
  /** Only then are its pictures fetched. */
  isInView: boolean;
}

const CELLS_PER_WINDOW = 4;
/**
 * The pictures are drawn a tenth larger than their cells: 97 becomes about 106.7.
 */
const OVERHANG = 1.1;

/** Chooses what a mascot does in a league's week. The moods of a battle only show what is to come. */
export function MascotEmotionGrid({ itemsPerRow = 4, ...props }: MascotEmotionGridProps) {
  const { mascot, leagueId, round, isCurrentMascot, isInView } = props;
  const dispatch = useAppDispatch();
  // Rounded down so that four cells never exceed the window: a width of 390 gives 97, and four
  // take 388.
  const size = Math.floor(useAppWindowDimensions().width / CELLS_PER_WINDOW);
  const chosen = useAppSelector((state) => getOwnMascotMood(state, leagueId, round));
  const moods = getMoods(mascot.config);
  // `MoodOrder` sets the order, and moods that this mascot lacks are dropped.
  const keys = MoodOrder.filter((key) => moods[key]);
  // Each group is cut into rows by itself, so no row mixes the two. With 5 idle and 2 battle moods
  // at 4 in a row, the rows hold 4, 1 and 2. A mood is in one row only, which makes its first key
  // usable as the row's key.
  const rows = [true, false].flatMap((isFree) =>
    sliceIntoChunks(
      keys.filter((key) => IdleMoods.has(key) === isFree),
      itemsPerRow,
    ),
  );

  const choose = async (key: MoodKey) => {
    if (!IdleMoods.has(key)) {
      triggerHaptic('impactLight');
      showToast({ text: 'This animation is reserved for battle' });
      return;
    }
    const mood = moods[key] ?? 'idle';
    // Dispatched ahead of the request, without waiting for its outcome.
    dispatch(setMascotMessageEmotion(mood));
    triggerHaptic('impactMedium');
    // The current mascot needs only its mood changed. Any other is sent together with the mood, so
    // that one request changes both.
    const change = isCurrentMascot
      ? updateLeagueMascotEmotion(leagueId, round, mood)
      : setLeagueMascot(leagueId, round, mascot.id, mood);
    showReasonIfFailed(await dispatch(change));
  };

  return (
    <View>
      {rows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((key) => {
            const isFree = IdleMoods.has(key);
            // Without a choice the mascot's idle mood is marked. Reserved moods are never marked,
            // nor is anything on a mascot that isn't the current one.
            const isChosen = isFree && isCurrentMascot && moods[key] === (chosen ?? moods.IDLE);
            // The size is fixed on the cell itself, so the grid keeps its shape while the pictures
            // are withheld.
            return (
              <OptionPressable
                accessibilityLabel={MOOD_LABELS[key]}
                key={key}
                onPress={() => choose(key)}
                selected={isChosen}
                style={[styles.cell, { width: size, height: size }]}
              >
                {isChosen && <View style={[styles.chosen, getHighlight({})]} />}
                {isInView && (
                  <MascotImage
                    config={mascot.config}
                    format="gif"
                    mood={moods[key]}
                    size={size * OVERHANG}
                    style={!isFree && styles.reserved}
                    urlSuffix="-mobile-smallest"
                  />
                )}
              </OptionPressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  chosen: { ...StyleSheet.absoluteFill, margin: 2, borderRadius: 16, borderWidth: 1 },
  reserved: { opacity: 0.3 },
});
