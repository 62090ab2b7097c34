import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { ChatContainer } from '@/features/chat/chat_container';
import { useTimeout } from '@/ui/hooks';
import { ChatLoadingView } from '@/ui/loading';
import { useAppTheme } from '@/ui/theme';
import { useRoom } from '../room';
import { useStandStill } from './panel_view';

/** By then the panel has come to rest. */
const OPENING = 400;

/**
 * The draft's chat stands where the expanded panel has it: a lower panel shows its latest messages
 * and the composer, never its top.
 */
export function ChatTab() {
  const { draftId } = useRoom();
  const theme = useAppTheme();
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  useTimeout(() => setIsOpen(true), isOpen ? null : OPENING);
  const place = useStandStill();
  return (
    <Animated.View style={[styles.fill, place]}>
      {isOpen ? (
        <ChatContainer chatType="draft" isFocused={isFocused} parentId={draftId} />
      ) : (
        <ChatLoadingView backgroundColor={theme.backgroundDark} triggerFadeOut={false} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
