/*
 * Lays a strip with the drawing of a football or basketball game over its surroundings. It gathers
 * the score and the plays, shows nothing until both are there, and tells its parent when its
 * visibility changes. The measured width and the newest-first plays go to the drawing that fits
 * the sport. A curtain hides that drawing on a change of game and fades out after a fixed delay.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { PlayService } from '@/core/services';
import { isTavolenCastAvailable, listNewestFirst } from '@/rules/games';
import { AppStateHandler } from '@/ui/conditions';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { createThemedStyleSheet } from '@/ui/theme';
import type { GameParams } from '../../open_game';
import { useScoreOf } from '../shown_game';
import { STRIP_HEIGHT } from './stage';
import { TavolenCastCourtEvents } from './tavolen_cast_court_events';
import { TavolenCastFieldPlays } from './tavolen_cast_field_plays';

const { usePlaysByGameId } = PlayService.Hooks;

interface TavolenCastOverlayProps
  extends Pick<GameParams, 'sport' | 'gameId' | 'season' | 'seasonType' | 'week' | 'date'> {
  onVisibleChange?: (isVisible: boolean) => void;
  /** Behind the texts that stand on the drawing. */
  textBackdropColor?: string;
}

/** A running game as a drawing, in which its newest play takes place. It lets all touches through. */
export function TavolenCastOverlay({
  onVisibleChange,
  textBackdropColor,
  ...game
}: TavolenCastOverlayProps) {
  const styles = themed.useThemedStyles();
  const { sport, gameId } = game;
  // The window's width is a first guess, until onLayout gives the real one.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const { score } = useScoreOf(game);
  const request = usePlaysByGameId(sport, game.seasonType, game.season, gameId);
  const plays = listNewestFirst(request.data?.data);
  const isVisible =
    plays.length > 0 && !!score?.metadata && !!gameId && isTavolenCastAvailable(sport);

  // As an effect event it calls the latest onVisibleChange without depending on it, so a new
  // callback alone tells nothing. The first call comes on mounting, with false as well.
  const tell = useEffectEvent(() => onVisibleChange?.(isVisible));
  // biome-ignore lint/correctness/useExhaustiveDependencies: told again whenever it changes
  useEffect(() => tell(), [isVisible]);
  // Has to stay above the early return, as hooks must run in the same order on every render.
  const curtain = useCurtain(gameId);

  if (!isVisible || !score?.metadata) return null;
  // The sports below have to keep up with isTavolenCastAvailable: one let through without a branch
  // of its own would show just the curtain.
  const view = { width, plays, gameId, gameMetadata: score.metadata, gameStatus: score.status };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.overlay}>
      <AppStateHandler onComingBackFromBackground={() => request.refetch()} />
      {sport === 'nfl' && <TavolenCastFieldPlays {...view} textBackdropColor={textBackdropColor} />}
      {sport === 'nba' && <TavolenCastCourtEvents {...view} />}
      <Animated.View style={[styles.curtain, { opacity: curtain }]} />
    </View>
  );
}

const LIFTS_AFTER = 350;
const LIFTS_IN = 1000;

/** It falls at once when another game is shown, and lifts when that has been drawn. */
function useCurtain(gameId: string) {
  const [opacity] = useState(() => new Animated.Value(1));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it falls for every game
  useEffect(() => {
    opacity.setValue(1);
    const lifting = Animated.timing(opacity, {
      toValue: 0,
      duration: LIFTS_IN,
      useNativeDriver: HAS_NATIVE_DRIVER,
      isInteraction: false,
    });
    const timer = setTimeout(() => lifting.start(), LIFTS_AFTER);
    // Both stages need stopping: in the first 350 ms the timer is still waiting, after that the
    // fade may be running, and either could lift the next game's curtain too early.
    return () => {
      clearTimeout(timer);
      lifting.stop();
    };
  }, [gameId, opacity]);
  return opacity;
}

const themed = createThemedStyleSheet((theme) => ({
  overlay: { flex: 1, height: STRIP_HEIGHT, overflow: 'hidden', pointerEvents: 'none' },
  curtain: { position: 'absolute', inset: 0, zIndex: 20, backgroundColor: theme.backgroundDark },
}));
