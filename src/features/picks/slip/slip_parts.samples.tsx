import { StyleSheet, View } from 'react-native';
import { noAction, type Samples } from '@/ui/samples';
import { useAppTheme } from '@/ui/theme';
import { PicksLineSelector } from '../board/picks_line_selector';
import { PicksService } from '../lines/picks_service';
import { ActiveContestDecision } from './active_contest_decision';
import { SoloOverUnderShoppingCartButtonContent } from './solo_over_under_shopping_cart_button_content';

function Selector() {
  const { backgroundCard } = useAppTheme();
  const { data: lines } = PicksService.Hooks.useLineGroupsMapForSport('nfl');
  const [group] = Object.values(lines ?? {});
  return (
    <View style={[styles.card, { backgroundColor: backgroundCard }]}>
      <PicksLineSelector lineGroup={group} selectedLineId={group?.options[0].line_id} />
      <PicksLineSelector isMoved lineGroup={group} notice="Was 66.5" />
      <PicksLineSelector lineGroup={group && { ...group, status: 'suspended' }} />
      <PicksLineSelector lineGroup={undefined} />
    </View>
  );
}

function Bars() {
  const { lilac } = useAppTheme();
  const bar = [styles.bar, { backgroundColor: lilac }];
  return (
    <>
      <View style={bar}>
        <SoloOverUnderShoppingCartButtonContent
          buttonText="Add one more"
          currentDisplayedOdds={1.8}
          numPlayers={1}
        />
      </View>
      <View style={bar}>
        <SoloOverUnderShoppingCartButtonContent
          buttonText="View slip"
          currentDisplayedOdds={100}
          numPlayers={8}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, paddingHorizontal: 16, borderRadius: 28 },
  card: { width: 190, gap: 12, padding: 6, borderRadius: 16 },
  wide: { marginHorizontal: -16 },
});

export const samples: Samples = {
  'MORE and LESS': Selector,
  'The bar that opens the slip': Bars,
  'A full slip': () => (
    <View style={styles.wide}>
      <ActiveContestDecision onClose={noAction} />
    </View>
  ),
};
