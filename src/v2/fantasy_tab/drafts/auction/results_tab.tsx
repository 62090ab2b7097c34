import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { type DraftPick, getDisplayDataFromRosterSlot } from '@/rules/draft';
import { getDraftSlots, selectDraft } from '@/state/draft';
import { DragScrollView } from '@/ui/drag';
import { EmptyView, LoadingView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { DraftPlayerLine } from '../panel/draft_player_line';
import { getDraftedPlayer } from '../panel/drafted_player';
import { usePool } from '../panel/use_pool';
import { ALL, filterPool } from '../players/player_filters';
import { DraftPositionFilters } from '../players/position_filters';
import { useRoom } from '../room';

const NONE_DRAFTED = {};

function ResultRow({ pick }: { pick: DraftPick }) {
  const styles = themed.useThemedStyles();
  const { draftId, sport, slot: ownSlot } = useRoom();
  const { pick_no: pickNumber, player_id: playerId, metadata } = pick;
  const slot = Number(metadata?.slot);
  const record = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId]);
  const buyer = useAppSelector(
    (state) =>
      getDraftSlots(state, draftId)[slot - 1]?.userDisplayName ??
      getDisplayDataFromRosterSlot(slot - 1, undefined, selectDraft(state, draftId)).displayName,
  );
  const isOwn = slot === ownSlot;
  return (
    <Row style={[styles.row, isOwn && styles.ownRow]}>
      <AppText style={styles.number}>{pickNumber}</AppText>
      <DraftPlayerLine
        photoWidth={32}
        player={record ?? getDraftedPlayer(pick, sport)}
        team={metadata?.team}
      />
      <View style={styles.price}>
        <AppText style={styles.amount}>{`$${metadata?.amount ?? 0}`}</AppText>
        <Row style={styles.buyer}>
          {isOwn && <Icon color={OWN} name="caret-forward" size={10} />}
          <AppText numberOfLines={1} style={[styles.name, isOwn && { color: OWN }]}>
            {buyer}
          </AppText>
        </Row>
      </View>
    </Row>
  );
}

/** Whom each team of an auction has bought, and for how much; the newest first. */
export function ResultsTab() {
  const styles = themed.useThemedStyles();
  const { draftId, sport } = useRoom();
  const { players, loading } = usePool();
  const [position, setPosition] = useState(ALL);
  const picks = useAppSelector((state) => selectDraft(state, draftId)?.draftPicks);
  if (loading) return <LoadingView />;

  const made = (picks ?? []).flatMap((pick) => pick ?? []).toReversed();
  const ids = made.map(({ player_id }) => player_id);
  const filters = { sport, position, search: '', showsDrafted: true, drafted: NONE_DRAFTED };
  const fitting = new Set(position === ALL ? ids : filterPool(ids, players, filters));
  const shown = made.filter(({ player_id }) => fitting.has(player_id));
  return (
    <View style={styles.tab}>
      <ScrollView
        contentContainerStyle={styles.filters}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        <DraftPositionFilters onSelect={setPosition} selected={position} />
      </ScrollView>
      <Row style={styles.heads}>
        <AppText style={[styles.head, styles.pickHead]}>PICK</AppText>
        <AppText style={[styles.head, styles.playerHead]}>PLAYER</AppText>
        <AppText style={styles.head}>OFFER</AppText>
      </Row>
      {shown.length === 0 ? (
        <EmptyView icon="hammer-outline" title="No results yet" />
      ) : (
        <FlashList
          contentContainerStyle={{ paddingBottom: 150 }}
          data={shown}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ player_id }) => player_id}
          maintainVisibleContentPosition={{ disabled: true }}
          renderItem={({ item }) => <ResultRow pick={item} />}
          renderScrollComponent={DragScrollView}
        />
      )}
    </View>
  );
}

const OWN = '#feaf58';

const themed = createThemedStyleSheet((theme) => ({
  tab: { flex: 1 },
  strip: { flexGrow: 0, flexShrink: 0 },
  filters: { alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 16 },
  heads: { paddingHorizontal: 16, paddingBottom: 4 },
  head: { ...Fonts.Styles.Menu, fontSize: 10, color: theme.secondaryText },
  pickHead: { width: 40, color: theme.lavender },
  playerHead: { flex: 1 },
  row: { height: 54, gap: 8, paddingHorizontal: 16 },
  ownRow: { backgroundColor: '#404C7D' },
  number: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 12,
    width: 32,
    fontVariant: ['tabular-nums'],
    color: theme.lavender,
  },
  price: { alignItems: 'flex-end', maxWidth: 110 },
  amount: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 15,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  buyer: { gap: 2 },
  name: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.secondaryText },
}));
