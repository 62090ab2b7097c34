import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { VoiceChatController } from '@/features/voice/voice_chat_controller';
import { selectDraft } from '@/state/draft';
import { EmptyView, FailedView } from '@/ui/feedback';
import { createThemedStyleSheet } from '@/ui/theme';
import { Draftboard } from '../board/draftboard';
import { DraftBanners } from '../header/draft_banners';
import { DraftboardHeader } from '../header/draftboard_header';
import { DraftboardPanel } from '../panel/draftboard_panel';
import type { PanelTab } from '../panel/tabs';
import { CommishPickFooter } from './commish_pick_footer';
import { useRoom } from './room_place';
import { RoomProvider } from './room_provider';
import { RoomUpkeep } from './room_upkeep';
import { useDraftLoad } from './use_draft_load';

interface DraftboardScreenProps {
  draftId: string;
  sport: string;
  title?: string;
  /** The panel's tab that is open first. */
  defaultDraftPanelTab?: PanelTab['key'];
}

/**
 * A draft before, during and after the picking: the board, and the panel with all that one needs.
 * The user is in one room at a time: who goes on to another leaves the first, and its voice chat.
 */
export const DraftboardScreen = (props: DraftboardScreenProps) => (
  <DraftRoom key={props.draftId} {...props} />
);

function DraftRoom({ draftId, sport, title, defaultDraftPanelTab }: DraftboardScreenProps) {
  const styles = themed.useThemedStyles();
  const { isReady, hasFailed, retry } = useDraftLoad({ draftId, sport });
  const isMissing = hasFailed && !isReady;
  // Its host can delete a draft while others are in the room.
  const isGone = useAppSelector((state) => isReady && !selectDraft(state, draftId));
  return (
    <RoomProvider draftId={draftId} isReady={isReady && !isGone} sport={sport}>
      <View style={styles.screen}>
        <DraftboardHeader title={title} />
        {isGone && <EmptyView icon="grid" title="This draft has been deleted" />}
        {isMissing && <FailedView onRetry={retry} />}
        {!isGone && !isMissing && (
          <>
            <DraftBanners />
            <Draftboard />
            <DraftboardPanel defaultTab={defaultDraftPanelTab} />
            <CommishPickFooter />
            <VoiceRoom />
          </>
        )}
        <RoomUpkeep />
      </View>
    </RoomProvider>
  );
}

function VoiceRoom() {
  const { draftId, leagueId = draftId, sport, isReady } = useRoom();
  return isReady && <VoiceChatController channelId={leagueId} sport={sport} />;
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
}));
