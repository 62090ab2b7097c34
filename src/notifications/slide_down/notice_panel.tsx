import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SlideDownLook, SlideDownPayloads, SlideDownRequest } from '@/state/native_ui';
import { GradientBox } from '@/ui/buttons';
import { SnapView, type SnapViewHandle } from '@/ui/drag';
import { useAppFullWindowDimensions, useDismissRequest, useTimeout } from '@/ui/hooks';
import { useTextScale } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { NOTICE_KINDS, type NoticeKind } from './notice_kinds';
import { CORNERS, INSET_TOP, Inset } from './notice_parts';
import type { NoticeType } from './notice_types';

const DEFAULT_HEIGHT = 198;
const AUTO_CLOSE_DELAY = 6000;
/** On a tablet a notice is as wide as a modal. */
const MAX_WIDTH = 560;
const SHADOW = 24;
const [CLOSED, OPEN] = [0, 1];

export function canShow({ notificationType, payload }: SlideDownRequest): boolean {
  if (!Object.hasOwn(NOTICE_KINDS, notificationType)) return false;
  const { needs } = NOTICE_KINDS[notificationType];
  return !needs || !!payload?.[needs as keyof typeof payload];
}

interface PanelProps<Type extends NoticeType> {
  request: SlideDownLook & { notificationType: Type; payload?: SlideDownPayloads[Type] };
  isClosing: boolean;
  onClose: () => void;
  /** It is out of sight again. */
  onClosed: () => void;
}

/** One notice: it slides in as it mounts, and out by a drag, the back button, its time or its content. */
export function NoticePanel<Type extends NoticeType>(props: PanelProps<Type>) {
  const { request, isClosing, onClose, onClosed } = props;
  const kind: NoticeKind<Type> = NOTICE_KINDS[request.notificationType];
  const payload = request.payload as SlideDownPayloads[Type];
  const theme = useAppTheme();
  const windowHeight = useAppFullWindowDimensions().height;
  const underTallStatusBar = Math.max(0, useSafeAreaInsets().top + 8 - INSET_TOP);
  const view = useRef<SnapViewHandle>(null);
  const [isResting, setIsResting] = useState(false);

  const textScale = useTextScale();
  const wanted = (request.height ?? kind.height ?? DEFAULT_HEIGHT) * textScale + underTallStatusBar;
  const height = kind.fillsWindow?.(payload) ? windowHeight : Math.min(wanted, windowHeight);
  const background = request.backgroundColor ?? kind.backgroundColor ?? theme.mint;
  const stays = request.disableAutoClose ?? kind.disableAutoClose;

  const tellOfShowing = useEffectEvent(() => {
    if (!isClosing) request.onShow?.();
  });
  useEffect(() => tellOfShowing(), []);
  useEffect(() => view.current?.snapTo(isClosing ? CLOSED : OPEN), [isClosing]);
  useTimeout(onClose, isResting && !stays ? AUTO_CLOSE_DELAY : null);
  useDismissRequest(!isClosing, onClose);

  const content = <kind.Content height={height} onClose={onClose} payload={payload} />;
  return (
    <View style={styles.place} dataSet={{ aboveDialogs: true }}>
      <SnapView
        dragEnabled={!isClosing}
        onDragStart={() => setIsResting(false)}
        onRest={(_, index) => (index === CLOSED ? onClosed() : setIsResting(true))}
        points={[{ offset: -height - SHADOW }, { offset: 0 }]}
        ref={view}
        style={[styles.panel, background !== 'transparent' && styles.raised]}
        testID="slide-down"
      >
        <GradientBox
          accessibilityLiveRegion="polite"
          gradient={typeof background === 'string' ? [background, background] : background}
          role="status"
          style={[styles.face, { height, paddingTop: underTallStatusBar }, request.customStyles]}
        >
          {/* A notice either takes the host's inset or makes its own. */}
          {kind.noPadding || request.noPadding ? content : <Inset>{content}</Inset>}
        </GradientBox>
      </SnapView>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'box-none' },
  panel: { ...CORNERS, width: '100%', maxWidth: MAX_WIDTH },
  raised: { boxShadow: '0 6px 18px rgba(0, 0, 0, 0.45)' },
  face: { ...CORNERS, borderTopLeftRadius: 0, borderTopRightRadius: 0, overflow: 'hidden' },
});
