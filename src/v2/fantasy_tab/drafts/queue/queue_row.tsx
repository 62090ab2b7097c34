import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import { selectDraft } from '@/state/draft';
import { IconButton } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { type DraftPanelPlayer, DraftPlayerLine } from '../panel';
import { DraftButton } from '../players/draft_button';
import {
  ROW_HEIGHT,
  SUBSTITUTE_HEIGHT,
  Substitutes,
  useSubstitutes,
} from '../players/draft_player_row';
import { tellRoom, useRoom } from '../room';
import { AuctionQueueControls } from './auction_queue_controls';

interface QueueRowProps {
  entry: DraftPanelPlayer;
  isFirst: boolean;
  isLast: boolean;
  /** He is being moved. */
  isSelected: boolean;
}

function AveragePick({ entry }: { entry: DraftPanelPlayer }) {
  const styles = themed.useThemedStyles();
  const { draftId, scoringType, week } = useRoom();
  const isHidden = useAppSelector((state) => !!selectDraft(state, draftId)?.settings?.alpha_sort);
  if (isHidden) return null;
  const value = entry.stats?.[week ? 'adp_dd_ppr' : `adp_${scoringType || 'std'}`];
  return (
    <View>
      <AppText style={styles.label}>ADP</AppText>
      <AppText style={styles.value}>{value ? Math.round(value * 10) / 10 : '-'}</AppText>
    </View>
  );
}

/** A player whom the user wants. */
export function QueueRow({ entry, isFirst, isLast, isSelected }: QueueRowProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText, white } = useAppTheme();
  const { selectedBackgroundColor } = useGetTheme();
  const { draftId, type } = useRoom();
  const substitutes = useSubstitutes(entry);
  const { player, player_id: playerId, team, rank } = entry;
  if (!player) return null;

  const name = getPlayerName(player);
  const isNext = type === 'auction' && isFirst;
  const select = () => {
    if (isSelected) return tellRoom({ type: 'draft_queue', action: 'cancel', draftId });
    tellRoom({ type: 'draftboard_panel', action: 'expand', draftId });
    // Whoever opens last is the first to hear the back button: the move ends before the panel sinks.
    setTimeout(() => tellRoom({ type: 'draft_queue', action: 'select', draftId, playerId }));
  };
  return (
    <View
      style={[
        { height: ROW_HEIGHT + SUBSTITUTE_HEIGHT * substitutes.length },
        isSelected && { backgroundColor: selectedBackgroundColor },
      ]}
    >
      {isNext && (
        <View style={styles.frame}>
          <AppText style={styles.next}>NEXT NOMINATION</AppText>
        </View>
      )}
      <Row style={styles.row}>
        <DraftButton
          playerId={playerId}
          playerName={name}
          position={entry.position ?? player.position ?? ''}
        />
        <AppText style={styles.rank}>{rank}</AppText>
        <DraftPlayerLine player={player} team={team} />
        {type === 'auction' ? (
          <AuctionQueueControls isFirst={isFirst} isLast={isLast} name={name} playerId={playerId} />
        ) : (
          <>
            <AveragePick entry={entry} />
            <IconButton
              color={isSelected ? white : secondaryText}
              label={isSelected ? `Stop moving ${name}` : `Move ${name}`}
              name={isSelected ? 'close' : 'swap-vertical'}
              onPress={select}
              size={22}
            />
          </>
        )}
      </Row>
      {substitutes.length > 0 && <Substitutes entry={entry} />}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { height: ROW_HEIGHT, gap: 8, paddingHorizontal: 12 },
  rank: {
    ...Fonts.Styles.Body3,
    minWidth: 22,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.secondaryText,
  },
  label: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 13,
    textAlign: 'right',
    color: theme.secondaryText,
  },
  value: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 13,
    lineHeight: 17,
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
    color: theme.primaryText,
  },
  frame: {
    position: 'absolute',
    top: 1,
    bottom: 1,
    left: 4,
    right: 4,
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: '#a3acff',
    backgroundColor: '#333E5A',
  },
  next: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 9,
    lineHeight: 12,
    marginTop: -7,
    paddingHorizontal: 6,
    color: '#a3acff',
    backgroundColor: theme.backgroundDark,
  },
}));
