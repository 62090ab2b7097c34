import { useRef } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { openGlobalModal } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type CapturableView, ViewCapture } from '@/platform/view_capture';
import { setHasSeenBracketSelectionTutorial } from '@/state/native_popup';
import { ZoomCanvas, type ZoomCanvasHandle } from '@/ui/drag';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useScreenshot } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { useBracket } from '../use_bracket';
import { Bracket } from './bracket';
import { BracketHeader } from './bracket_header';
import { PressHint } from './press_hint';
import { RegionShortcuts, ShortcutHint } from './region_shortcuts';
import { RoundNames } from './round_names';
import { CANVAS_TOP, PLANE } from './sizes';
import { useBracketLoad } from './use_bracket_load';

interface BracketContainerProps {
  leagueId: string;
  rosterId: number;
  /** Unless given, everybody but the entry's owner only looks on. */
  viewOnly?: boolean;
  onClose: () => void;
}

/** Position 1 to 4 → that corner of the canvas. */
const CORNERS = [
  { x: 0, y: 0 },
  { x: PLANE.width, y: 0 },
  { x: PLANE.width, y: PLANE.height },
  { x: 0, y: PLANE.height },
];

/** An entry's whole bracket on a canvas, with a shortcut to each region. */
export function BracketContainer({ leagueId, rosterId, ...props }: BracketContainerProps) {
  const styles = themed.useThemedStyles();
  const { tournament, isOwn } = useBracket(leagueId, rosterId);
  const viewOnly = props.viewOnly ?? !isOwn;
  const { isComing, hasFailed, retry } = useBracketLoad(leagueId, rosterId);
  const dispatch = useAppDispatch();
  const openGame = (gameId: string) => {
    if (!viewOnly) dispatch(setHasSeenBracketSelectionTutorial());
    openGlobalModal({
      modal: 'bracket_select_team',
      modalParams: { leagueId, gameId, rosterId, backdropOpacity: 0.5 },
    });
  };
  const canvas = useRef<ZoomCanvasHandle>(null);
  const picture = useRef<CapturableView>(null);
  useScreenshot(picture, 'bracket');

  const centre = useSharedValue({ x: 0, y: 0 });

  return (
    <View style={styles.screen}>
      <BracketHeader
        bracketRef={picture}
        leagueId={leagueId}
        onClose={props.onClose}
        rosterId={rosterId}
        viewOnly={viewOnly}
      />
      {isComing ? (
        <LoadingView />
      ) : hasFailed ? (
        <FailedView onRetry={retry} />
      ) : (
        <>
          <ZoomCanvas centre={centre} header={<RoundNames />} ref={canvas} size={PLANE}>
            <ViewCapture ref={picture} style={styles.picture}>
              <Bracket
                leagueId={leagueId}
                onOpenGame={openGame}
                rosterId={rosterId}
                viewOnly={viewOnly}
              />
            </ViewCapture>
            {!viewOnly && <PressHint leagueId={leagueId} />}
          </ZoomCanvas>
          <RegionShortcuts
            centre={centre}
            onPress={(position) => canvas.current?.moveTo(CORNERS[position - 1], 1)}
            regions={CORNERS.map((_, index) => tournament.regionMap[index + 1])}
          />
          {!viewOnly && <ShortcutHint />}
        </>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  picture: { marginTop: CANVAS_TOP, backgroundColor: theme.backgroundDark },
}));
