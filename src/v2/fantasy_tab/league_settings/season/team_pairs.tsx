/*
 * Draws pairs of teams as cards and lets the user trade one team for another. A press on a team
 * stores its roster id, which also opens the sheet with the league's standings; a press there
 * reports both ids through `onSwap` and closes the sheet. The pairs themselves belong to the
 * parent, which must pass changed ones back for the swap to be seen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Row } from '@/ui/layout';
import { SheetCard, SwipeModal } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { RosterOwnerLabel } from '../../rosters/roster_owner_label';
import { SelectableStandingsList } from '../../standings/standings_lists';

const SHEET_HEIGHT = 440;

/**
 * Without a roster id the place is drawn as a bye and can't be pressed, so a swap always starts
 * from a team.
 */
interface Place {
  /** Of its team; none for a bye. */
  rosterId?: number;
  /** Above the team's owner. */
  caption?: string;
}

/**
 * The first place is drawn on the left and the second, mirrored, on the right.
 */
export type TeamPair = readonly [Place, Place];

interface TeamPairsProps {
  leagueId: string;
  pairs: readonly TeamPair[];
  /** The two teams change places. */
  onSwap: (rosterId: number, other: number) => void;
}

/** Who plays whom. A press on a team asks which other one takes its place. */
export function TeamPairs({ leagueId, pairs, onSwap }: TeamPairsProps) {
  const styles = themed.useThemedStyles();
  const safeAreaBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  // The team that is to give up its place. One value serves as both the choice and the sheet's
  // visibility, so the sheet can't be open without a team.
  const [leaving, setLeaving] = useState<number>();
  const close = () => setLeaving(undefined);

  // A roster id of 0 would count as a bye too, because the test is for a truthy id.
  const renderPlace = ({ rosterId, caption }: Place, isRight: boolean) =>
    rosterId ? (
      <Touchable
        onPress={() => setLeaving(rosterId)}
        style={[styles.place, isRight && styles.right]}
      >
        {!!caption && <AppText style={styles.caption}>{caption}</AppText>}
        <RosterOwnerLabel flip={isRight} leagueId={leagueId} rosterId={rosterId} />
      </Touchable>
    ) : (
      <View style={[styles.place, isRight && styles.right]}>
        <AppText style={styles.caption}>BYE</AppText>
      </View>
    );

  // Cards are keyed by index because a swap changes the teams in a card, while the card keeps its
  // position.
  return (
    <View style={styles.list}>
      {pairs.map(([first, second], index) => (
        <Row key={index} style={styles.card}>
          {renderPlace(first, false)}
          <AppText style={styles.versus}>vs</AppText>
          {renderPlace(second, true)}
        </Row>
      ))}
      <SwipeModal
        height={SHEET_HEIGHT + safeAreaBottom}
        isBottomAlign
        label="Choose a team"
        onClose={close}
        visible={leaving !== undefined}
      >
        <SheetCard onClose={close} title="Choose a team">
          <DragScrollView>
            <SelectableStandingsList
              leagueId={leagueId}
              onPress={({ roster_id: entering }) => {
                // Choosing the same team again just closes the sheet, so the parent isn't told of
                // a change that isn't one.
                if (leaving !== undefined && entering !== leaving) onSwap(leaving, entering);
                close();
              }}
            />
          </DragScrollView>
        </SheetCard>
      </SwipeModal>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  list: { gap: 12, paddingHorizontal: 16 },
  card: { borderRadius: 16, backgroundColor: theme.backgroundCard },
  place: { flex: 1, justifyContent: 'center', gap: 4, minHeight: 64, padding: 16 },
  right: { alignItems: 'flex-end' },
  caption: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  versus: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
}));
