/*
 * Draws shimmering outlines of entry cards from a list of numbers: each number yields one card
 * with two header rows and that many pick rows below. It has no state and reads no data, so it can
 * be shown before anything has loaded.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder } from '@/ui/loading';
import { ContestEntryCardFrame } from './contest_entry_card_frame';

/**
 * One card with three picks, then one with two. Each count is also the React key of its card, so a
 * list passed as legs must not hold a number twice.
 */
const TWO_ENTRIES = [3, 2];

/** Entries in outline, each with so many picks. */
export const EntriesSkeleton = ({ legs = TWO_ENTRIES }: { legs?: readonly number[] }) =>
  legs.map((count) => (
    <ContestEntryCardFrame.Container key={count} style={shapes.card}>
      <ContestEntryCardFrame.Header style={shapes.header}>
        <View style={shapes.row}>
          <ShimmerPlaceholder borderRadius={4} height={12} width={48} />
          <ShimmerPlaceholder borderRadius={4} height={12} width={80} />
        </View>
        <View style={shapes.row}>
          <ShimmerPlaceholder borderRadius={4} height={14} width={72} />
          <ShimmerPlaceholder borderRadius={4} height={20} width={96} />
        </View>
      </ContestEntryCardFrame.Header>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[shapes.row, shapes.leg]}>
          <ShimmerPlaceholder borderRadius={20} height={40} width={40} />
          <View style={shapes.texts}>
            <ShimmerPlaceholder borderRadius={4} height={12} width={104} />
            <ShimmerPlaceholder borderRadius={4} height={10} width={80} />
          </View>
          <ShimmerPlaceholder borderRadius={4} height={18} width={36} />
        </View>
      ))}
    </ContestEntryCardFrame.Container>
  ));

/**
 * The texts style takes the width left between the circle of 40 and the bar of 36.
 */
const shapes = StyleSheet.create({
  card: { marginVertical: 8 },
  header: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  leg: { height: 56, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 8 },
});
