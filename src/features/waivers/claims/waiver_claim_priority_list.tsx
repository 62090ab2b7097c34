/*
 * Draws one group of claims with arrows that move each up or down by one place. It keeps no order
 * of its own: a press builds a reordered copy and hands it to the parent, and the new order shows
 * once it comes back as a prop. Numbers run on from the claims listed before, so with a start
 * index of 2 the first claim here is number 3.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { Transaction } from '@/state/league';
import { IconButton } from '@/ui/buttons';
import { FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ClaimNumber } from './claim_number';
import { ClaimPlayers } from './claim_players';

interface WaiverClaimPriorityListProps {
  /** Claims that may change places with each other. */
  waivers: readonly Transaction[];
  /** How many claims are listed before them. */
  startIndex: number;
  /**
   * Adds a heading with the first claim's bid, which stands for the whole group; the group must
   * therefore not be empty.
   */
  isFaab: boolean;
  sport: string;
  onUpdateWaivers: (waivers: readonly Transaction[]) => void;
}

/**
 * The step is added to a claim's index to find its neighbour. Index 0 with step -1 finds nothing,
 * which disables the arrow; the same happens below the last claim.
 */
const ARROWS = [
  { way: 'up', step: -1 },
  { way: 'down', step: 1 },
] as const;

export function WaiverClaimPriorityList(props: WaiverClaimPriorityListProps) {
  const { waivers, startIndex, isFaab, sport, onUpdateWaivers } = props;
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();

  const swap = (from: number, to: number) => {
    // The prop is readonly and may be the very list that the store's selector returned, so the
    // swap is made in a copy.
    const next = [...waivers];
    [next[from], next[to]] = [next[to], next[from]];
    onUpdateWaivers(next);
  };

  return (
    <View style={styles.group}>
      {isFaab && (
        <AppText role="heading" style={styles.heading}>
          {localize(KEYS.common.bids, { bid: waivers[0].settings?.waiver_bid ?? 0 })}
        </AppText>
      )}
      {waivers.map((claim, index) => (
        <Row key={claim.transaction_id} style={styles.row}>
          <ClaimNumber number={startIndex + index + 1} />
          <FlexFill>
            <ClaimPlayers claim={claim} sport={sport} />
          </FlexFill>
          {waivers.length > 1 && (
            <Row>
              {ARROWS.map(({ way, step }) => (
                <IconButton
                  color={primaryText}
                  disabled={!waivers[index + step]}
                  key={way}
                  label={`Move claim ${startIndex + index + 1} ${way}`}
                  name={`arrow-${way}`}
                  onPress={() => swap(index, index + step)}
                  size={23}
                />
              ))}
            </Row>
          )}
        </Row>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  group: { gap: 8 },
  heading: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  row: {
    gap: 8,
    padding: 12,
    paddingRight: 4,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
}));
