/*
 * Renders a floating card that explains one wager type. Fantasy points get a fixed title and the
 * scoring table of the sport, while other types get their label and a description from the rules,
 * both looked up by sport and type. The header stays in place and only the content below it
 * scrolls.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  getFullLabelFromWagerType,
  getWagerTypeTooltipDescription,
  isFantasyPointsWagerType,
  type WagerType,
} from '@/rules/picks';
import { CloseIconButton, GradientBox } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, useAppTheme } from '@/ui/theme';
import { FantasyScoringTable } from './fantasy_scoring_table';

interface WagerTypeInfoModalProps {
  sport: string;
  /**
   * Decides between table and text; the sport then picks which table or which words.
   */
  wagerType: WagerType;
  onClose: () => void;
}

/**
 * Runs from the top left corner to the bottom right one, as start and end say below.
 */
const GROUND = [ColorsV2.SQUADS_MEDIUM_PURPLE, ColorsV2.SQUADS_DARK_PURPLE] as const;

/** What counts for a kind of line. */
export function WagerTypeInfoModal({ sport, wagerType, onClose }: WagerTypeInfoModalProps) {
  const { white } = useAppTheme();
  // Counts as 0 while the device state has none. The card floats 16 above it, so an inset of 34
  // makes a margin of 50.
  const bottom = useAppSelector(({ device }) => device.safeAreaBottom ?? 0);
  // Read twice, for the title and for the content, so that the two can't disagree.
  const isFantasy = isFantasyPointsWagerType(wagerType);
  return (
    <GradientBox
      end={{ x: 1, y: 1 }}
      gradient={GROUND}
      start={{ x: 0, y: 0 }}
      style={[styles.card, { marginBottom: 16 + bottom }]}
    >
      <View style={styles.header}>
        <Icon color={white} name="information-circle-outline" size={24} />
        <AppText color={white} role="heading" style={styles.title}>
          {isFantasy ? 'Fantasy Scoring' : getFullLabelFromWagerType(sport, wagerType)}
        </AppText>
        <View style={styles.disc}>
          <CloseIconButton color={white} onPress={onClose} size={18} />
        </View>
      </View>
      <DragScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {isFantasy ? (
          <FantasyScoringTable sport={sport} style={styles.table} textColor={white} />
        ) : (
          <AppText color={white} style={styles.text}>
            {getWagerTypeTooltipDescription(sport, wagerType)}
          </AppText>
        )}
      </DragScrollView>
    </GradientBox>
  );
}

/**
 * The card may shrink, so long content scrolls inside it instead of pushing it out of the window.
 * Its hidden overflow cuts the gradient to the rounded corners. The disc's radius is half its
 * side, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1, marginHorizontal: 16, borderRadius: 20, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 12 },
  title: { ...Fonts.Styles.Title, flex: 1 },
  disc: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  table: { borderWidth: 1, borderRadius: 12, borderColor: 'rgba(255, 255, 255, 0.24)' },
  text: { ...Fonts.Styles.Body2 },
});
