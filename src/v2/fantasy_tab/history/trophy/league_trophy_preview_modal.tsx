/*
 * Shows one trophy large, with its label below, in a showcase that closes through `onClose`. The
 * other props go to the trophy view as they came, so it shows what the opener passed.
 */
import { Showcase } from '@/ui/dialogs/showcase_modals';
import { useAppWindowDimensions } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LeagueTrophyView, type ShownTrophy } from './league_trophy_view';
import { TROPHY_LABELS } from './trophy_choices';

export function LeagueTrophyPreviewModal({
  onClose,
  ...trophy
}: ShownTrophy & { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  // Both sides bound the trophy, so it fits in either orientation with height left for the label.
  // A window of 390 by 844 gives the smaller of 358 and 506.4, so 358; turned sideways it gives
  // the smaller of 812 and 234, so 234.
  const { width, height } = useAppWindowDimensions();
  return (
    <Showcase onClose={onClose}>
      <LeagueTrophyView {...trophy} containerWidth={Math.min(width - 32, height * 0.6)} />
      <AppText style={styles.label}>{TROPHY_LABELS[trophy.trophyData.trophy ?? '']}</AppText>
    </Showcase>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  label: { ...Fonts.Styles.H4, marginTop: 16, color: theme.white },
}));
