import { ScrollView } from 'react-native';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getDisplayDataFromDraftId } from '@/state/draft';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useRoom } from '../room';

/** All that has been offered for a player, the newest first. */
export function AuctionOffers({ playerId }: { playerId: string }) {
  const styles = themed.useThemedStyles();
  const { draftId, leagueId, slot } = useRoom();
  const offers = useAppSelector(({ draft }) => draft.allDraftOffersByPlayerId[draftId]?.[playerId]);
  const newestFirst = offers?.toReversed() ?? [];
  const names = useAppSelectorShallowEqual(() =>
    newestFirst.map(
      ({ slot: bidder }) =>
        getDisplayDataFromDraftId(Number(bidder) - 1, draftId, leagueId).displayName,
    ),
  );
  if (newestFirst.length === 0) return null;
  return (
    <ScrollView
      contentContainerStyle={styles.offers}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {newestFirst.map(({ slot: bidder, amount }, index) => (
        <AppText
          key={`${bidder} ${amount}`}
          style={[styles.offer, Number(bidder) === slot && styles.own]}
        >
          {`$${amount} ${names[index]}`}
        </AppText>
      ))}
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  strip: {
    flexGrow: 0,
    height: 23,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '#384459',
  },
  offers: { alignItems: 'center', gap: 14, paddingHorizontal: 12 },
  offer: { ...Fonts.Styles.Body3, fontFamily: Fonts.INTER_SEMIBOLD, color: theme.gray300 },
  own: { color: '#feaf58' },
}));
