import { ScrollView, StyleSheet } from 'react-native';
import { PromoLineThinPromoBanner } from '@/features/contests/promotions/promo_line_thin_promo_banner';
import { getUniqueIdForLineGroup } from '@/rules/picks';
import { useAppWindowDimensions } from '@/ui/hooks';
import { openPickedPlayer } from '../../entries/open_picked';
import { PicksService } from '../../lines/picks_service';

interface PromotedLinesProps {
  sport: string;
  /** The game that is chosen on the board. */
  gameId?: string;
}

/** As far as the cards below. */
const SIDE = 12;
/** So much of the next one shows. */
const NEXT = 32;

/** The lines on better terms, each of which leads to where it can be picked. */
export function PromotedLines({ sport, gameId }: PromotedLinesProps) {
  const { width } = useAppWindowDimensions();
  const { lineGroups } = PicksService.Hooks.useSortedActivePromoLinesData().data;
  const lines = lineGroups.filter(
    (group) => group.sport === sport && (!gameId || group.game_id === gameId),
  );
  if (lines.length === 0) return null;
  return (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.place}
    >
      {lines.map((group) => (
        <PromoLineThinPromoBanner
          analyticsSource="picks_board"
          key={getUniqueIdForLineGroup(group)}
          linePromotion={group}
          lineGroupId={getUniqueIdForLineGroup(group)}
          onPress={() => openPickedPlayer(group.options[0])}
          sport={sport}
          width={width - 2 * SIDE - (lines.length > 1 ? NEXT : 0)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // From edge to edge, although the list stands off.
  place: { marginHorizontal: -8, marginBottom: 12 },
  row: { gap: 8, paddingHorizontal: SIDE },
});
