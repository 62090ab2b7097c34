/*
 * Shows how the claims for one player ended: the player at the top, then the winning claim, then
 * the failed ones in the order given. The winner is known by position, as it is put first in the
 * joined list, and its bid goes to each row for comparison. A row shows the user, the bid if there
 * is one, and where it applies a note on the failure or a mark of invalidity.
 */
import { View } from 'react-native';
import { WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import type { RosterSide } from '@/features/chat/cards/transactions/types';
import type { WaiverResult } from '@/rules/league';
import { Avatar } from '@/ui/avatars';
import { DragScrollView } from '@/ui/drag';
import { Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerBrief } from '../player_brief';

/**
 * Together with the gap it also sets the indent of a note: 36 + 12 = 48 puts the note under the
 * name.
 */
const AVATAR_WIDTH = 36;
const GAP = 12;

/** Who won a player in a run of the waivers, and why the others did not. */
export function WaiverClaimResultsModal({
  complete,
  failed,
  onClose,
}: WaiverResult<RosterSide> & { onClose?: () => void }) {
  const styles = themed.useThemedStyles();
  // Adds are a list here, not a map by player id as in a claim from the store. Without a first one
  // the sheet has no heading.
  const player = complete.adds?.[0];
  // A message keeps no user name, which is what a player of League of Legends goes by.
  const metadata = useAppSelector(
    (state) => player && state.player.playerInfoMap[player.sport]?.[player.player_id]?.metadata,
  );
  // A winner without a bid counts as 0, so a failed bid of 1 is already higher.
  const winningBid = complete.settings?.waiver_bid ?? 0;
  return (
    <SheetCard
      heading={
        player && (
          <PlayerBrief isHeading player={{ ...player, metadata }} sport={player.sport} width={32} />
        )
      }
      onClose={onClose}
    >
      <DragScrollView contentContainerStyle={styles.rows} tabIndex={0}>
        {[complete, ...failed].map((claim, index) => (
          <ClaimRow claim={claim} isWinner={index === 0} key={index} winningBid={winningBid} />
        ))}
      </DragScrollView>
    </SheetCard>
  );
}

interface ClaimRowProps {
  claim: RosterSide;
  isWinner: boolean;
  winningBid: number;
}

function ClaimRow({ claim: { user, status, settings, metadata }, ...props }: ClaimRowProps) {
  const styles = themed.useThemedStyles();
  // Turns null into undefined, so one test covers both; a bid of 0 still shows as $0.
  const bid = settings?.waiver_bid ?? undefined;
  const reason = status === 'failed' ? metadata?.notes : undefined;
  // The default note counts as no note, so such a row can still be marked invalid. With a winning
  // bid of 10, a failed 15 is marked if it has no other note; a failed 10 is not.
  const note = reason !== WAIVER_CLAIM_FAILED_NOTES_DEFAULT && reason;
  // A higher bid that lost must have had something wrong with it.
  const isInvalid = !note && bid !== undefined && bid > props.winningBid;
  return (
    <View>
      <Row style={styles.row}>
        <Avatar
          avatar={user?.avatar}
          displayName={user?.display_name}
          isActive={props.isWinner}
          useGradient
          width={AVATAR_WIDTH}
        />
        <AppText numberOfLines={1} style={styles.name}>
          {user?.display_name}
          {isInvalid && <AppText style={styles.small}> (Invalid)</AppText>}
        </AppText>
        {bid !== undefined && (
          <AppText style={props.isWinner ? styles.winningBid : styles.bid}>{`$${bid}`}</AppText>
        )}
      </Row>
      {!!note && <AppText style={[styles.small, styles.note]}>{note}</AppText>}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  rows: { gap: GAP, paddingHorizontal: 16, paddingTop: 10, paddingBottom: 20 },
  row: { gap: GAP },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
  small: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  note: { marginLeft: AVATAR_WIDTH + GAP, marginTop: -4 },
  bid: { ...Fonts.Styles.Body1, color: theme.secondaryText },
  winningBid: { ...Fonts.Styles.Body1, fontFamily: Fonts.INTER_BOLD, color: theme.green },
}));
