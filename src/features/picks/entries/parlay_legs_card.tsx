import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { SoloOverUnderCopyParlayRowContainer } from '@/features/contests/entry/copy_parlay_row';
import { type Parlay, sortLinesLegsLineGroup } from '@/rules/picks';
import { SidewaysStrip } from '@/ui/drag';
import { useTextScale } from '@/ui/text';
import { ContestEntryCardFrame } from './contest_entry_card_frame';
import { ContestEntryHeader } from './contest_entry_header';
import { isVoidLeg } from './leg_now';
import { ParlayLegStaticAvatar } from './parlay_leg_static_avatar';

interface ParlayLegsCardProps {
  parlay: Parlay;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An entry as a chat shows it: its picks side by side. */
export function ParlayLegsCard({ parlay, containerStyle }: ParlayLegsCardProps) {
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  const legs = sortLinesLegsLineGroup([...(parlay.legs ?? [])]);
  const width = (isSmallScreen ? 54 : 60) * useTextScale();
  return (
    <ContestEntryCardFrame.Container style={[styles.card, containerStyle]}>
      <ContestEntryHeader
        hideLegStatus
        hideSportHeader
        parlay={parlay}
        showAmountText={false}
        sortedLegs={legs}
        style={styles.header}
        useCondensedText
      />
      <SidewaysStrip subject={parlay.parlay_id}>
        <View style={styles.legs}>
          {legs.map((leg) => (
            <View key={leg.line_id} style={[{ width }, isVoidLeg(leg) && styles.void]}>
              <ParlayLegStaticAvatar leagueId={parlay.league_id} leg={leg} />
            </View>
          ))}
        </View>
      </SidewaysStrip>
      <SoloOverUnderCopyParlayRowContainer
        parlay={parlay}
        source={AnalyticsSources.ContestEntryAddPlayerSource.Chat}
      />
    </ContestEntryCardFrame.Container>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 0 },
  header: { minHeight: 0 },
  legs: { flexDirection: 'row', gap: 4, paddingHorizontal: 12, paddingVertical: 12 },
  void: { opacity: 0.5 },
});
