import { View } from 'react-native';
import { TRANSACTION_STATUS, TRANSACTION_TYPE } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { VoiceChatButton } from '@/features/voice/voice_chat_button';
import { selectDraft } from '@/state/draft';
import { FeatureGate } from '@/ui/conditions';
import { Row } from '@/ui/layout';
import { useAnimatedTo } from '@/ui/motion';
import { AppTabView } from '@/ui/tabs';
import { createThemedStyleSheet } from '@/ui/theme';
import { useNumTrades } from '../../hooks';
import { useQueuedPlayers } from '../queue/use_queued_players';
import { useRoom } from '../room';
import type { PanelTab } from './tabs';

interface PanelTabBarProps {
  tabs: readonly PanelTab[];
  openKey: PanelTab['key'];
  onOpen: (key: PanelTab['key']) => void;
}

export const TAB_BAR_HEIGHT = 44;
const TRADES = '#ffd900';

const { TRADE } = TRANSACTION_TYPE;
const { PENDING } = TRANSACTION_STATUS;

/**
 * The user has trades to look at, as long as the draft's picks can still move: his own, and for a
 * commissioner those of others that wait for his review.
 */
function useHasOpenTrades() {
  const { draftId, leagueId = '', isLeagueMock, isCommish, slot } = useRoom();
  const own = useNumTrades(leagueId);
  const toReview = useAppSelector(
    ({ league }) => league.transactionsCountInLeague[leagueId]?.all?.[TRADE]?.[PENDING] ?? 0,
  );
  const isOver = useAppSelector((state) => selectDraft(state, draftId)?.status === 'complete');
  return slot > 0 && !isLeagueMock && !isOver && own + (isCommish ? toReview : 0) > 0;
}

export function PanelTabBar({ tabs, openKey, onOpen }: PanelTabBarProps) {
  const styles = themed.useThemedStyles();
  const queued = useQueuedPlayers().length;
  const { draftId, leagueId = draftId, sport, week } = useRoom();
  const hasNotification = useHasOpenTrades();
  const index = tabs.findIndex(({ key }) => key === openKey);
  const position = useAnimatedTo(index, 150);
  const routes = tabs.map(({ key, getTitle }, place) => ({
    key,
    index: place,
    title: getTitle().toUpperCase() + (key === 'queue' && queued > 0 ? ` (${queued})` : ''),
    meta: key === 'team' ? { hasNotification, notificationColor: TRADES } : undefined,
  }));
  return (
    <Row>
      <AppTabView.NeonTabBar
        activeTextStyle={styles.open}
        customIndicatorStyle={styles.line}
        jumpTo={(key) => onOpen(key as PanelTab['key'])}
        navigationState={{ index, routes }}
        position={position}
        tabBarContainerStyle={styles.bar}
        tabStyle={styles.tab}
      />
      {!week && (
        <FeatureGate featureName="voice_chat">
          <View style={styles.voice}>
            <VoiceChatButton channelId={leagueId} sizeAdjustment={30} sport={sport} />
          </View>
        </FeatureGate>
      )}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: { flex: 1, height: TAB_BAR_HEIGHT, backgroundColor: 'transparent' },
  // A count needs room, also on a small phone.
  tab: { minHeight: TAB_BAR_HEIGHT, paddingBlock: 6, flexBasis: 'auto' },
  voice: { marginRight: 12 },
  open: { color: theme.mint },
  line: { backgroundColor: theme.mint },
}));
