/*
 * Shows the promotion banners and buttons with sample data, under three titles. The first two
 * samples read the active promoted lines from PicksService, so what they show depends on that
 * data: with no lines the first is empty, while the second still has the two banners that need no
 * line. The deposit match sample is built from a constant alone.
 */
import { View } from 'react-native';
import { PicksService } from '@/features/picks/lines/picks_service';
import { getUniqueIdForLineGroup } from '@/rules/picks';
import { SampleRow, type Samples } from '@/ui/samples';
import { DepositMatchPromoBanner } from './deposit_match_promo_banner';
import { OverUnderEightLegPromoBanner } from './over_under_eight_leg_promo_banner';
import { PromoLineButton } from './promo_line_button';
import { PromoLineThinPromoBanner } from './promo_line_thin_promo_banner';
import { SpecificChannelPromoBanner } from './specific_channel_promo_banner';

const WIDTH = 328;
const source = { analyticsSource: 'gallery', width: WIDTH };

/**
 * A hook, so it may only be called while rendering, which the samples do by calling it in their
 * own bodies. The id of a line group serves both as the React key and as the lineGroupId that the
 * buttons and banners take.
 */
function usePromotedLines() {
  const { data } = PicksService.Hooks.useSortedActivePromoLinesData();
  return data.lineGroups.map((line) => ({ line, key: getUniqueIdForLineGroup(line) }));
}

/**
 * Both deposit match banners use this; the second spreads it and overrides isFTD and date, so a
 * change to the other fields reaches both.
 */
const depositMatch = {
  key: 'sample',
  isFTD: true,
  promoId: 'SUNDAY100',
  amount: '100',
  date: '1/4',
};

export const samples: Samples = {
  'A line on better terms': () =>
    usePromotedLines()
      .slice(0, 1)
      .map(({ line: { sport }, key }) => (
        <SampleRow key={key}>
          <PromoLineButton lineGroupId={key} sport={sport} />
          <PromoLineButton isLarge lineGroupId={key} sport={sport} />
          <PromoLineButton isSelected isSmall lineGroupId={key} sport={sport} />
          <PromoLineButton lineGroupId={key} noBorder sport={sport} />
          <PromoLineButton hideStats lineGroupId={key} sport={sport} />
        </SampleRow>
      )),
  'Strips between the rows of a page': () => (
    <View style={{ gap: 8 }}>
      {usePromotedLines().map(({ line, key }) => (
        <PromoLineThinPromoBanner
          {...source}
          key={key}
          linePromotion={line}
          lineGroupId={key}
          sport={line.sport}
        />
      ))}
      <OverUnderEightLegPromoBanner {...source} />
      <SpecificChannelPromoBanner
        backgroundColors={['#A3BCD4', '#E6EEFA']}
        channel={{ channel_id: '251000000000000000', name: 'Basketball' }}
        width={WIDTH}
      />
    </View>
  ),
  'A deposit match': () => (
    <View style={{ gap: 8 }}>
      <DepositMatchPromoBanner found={depositMatch} />
      <DepositMatchPromoBanner
        disableClose
        found={{ ...depositMatch, isFTD: false, date: undefined }}
      />
    </View>
  ),
};
