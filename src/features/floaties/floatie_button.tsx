import type { ReactNode } from 'react';
import { getRandomFloatie } from '@/assets/catalogues/floaties';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppStore } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import type { ParentType } from '@/state/comment';
import { createFloatie, onFloatieReceived } from '@/state/floaties';
import { Touchable, type TouchableProps } from '@/ui/buttons';

interface FloatieButtonProps
  extends Pick<TouchableProps, 'accessibilityLabel' | 'onPressIn' | 'style'> {
  parentType: ParentType;
  parentId: string;
  channelId?: string | null;
  /** Its face. */
  component: ReactNode;
  onThrown?: () => void;
}

/** Every press throws a floatie at the topic, which counts as one more upvote. */
export function FloatieButton({ parentType, parentId, component, ...props }: FloatieButtonProps) {
  const { dispatch, getState } = useAppStore();
  const channelId = props.channelId || null;

  function throwFloatie() {
    const { user } = getState().auth;
    if (!user) return;
    const floatieUrl = getRandomFloatie();
    const sender = {
      userId: user.user_id,
      avatar: user.avatar,
      displayName: user.display_name ?? '',
    };
    AnalyticsTracker.trackBeerReaction(parentType);
    dispatch(createFloatie(parentType, parentId, floatieUrl, channelId));
    dispatch(onFloatieReceived({ ...sender, floatieUrl, parentId, parentType, channelId }, true));
    triggerHaptic('impactLight');
    props.onThrown?.();
  }

  return (
    <Touchable
      accessibilityLabel={props.accessibilityLabel}
      activeOpacity={0.95}
      onPress={throwFloatie}
      onPressIn={props.onPressIn}
      style={props.style}
    >
      {component}
    </Touchable>
  );
}
