/*
 * Draws a small weather picture for a game that has yet to begin. getSky boils the game down to
 * one key, or to none, and that key picks both the picture and the spoken label.
 */
import { StyleSheet, View } from 'react-native';
import { weatherImages } from '@/assets/catalogues/weather';
import { useAppSelector } from '@/core/store';
import { getGameData, isNightGame } from '@/rules/games';
import type { Game } from '@/state/score';
import { Picture } from '@/ui/images';
import { useAppTheme } from '@/ui/theme';

export interface ForecastIconLook {
  width?: number;
  height?: number;
  /** Of the dome. */
  tintColor?: string;
}

const ROOFED = ['dome', 'retractable_dome'];
const LATE = '16:01';

/**
 * Keyed by what getSky returns; a new sky needs a label here and a picture under the same key.
 */
const LABELS = {
  dome: 'Indoors',
  windy: 'Windy',
  cloudy: 'Cloudy',
  rain: 'Rain',
  snow: 'Snow',
  sunny: 'Clear sky',
  night: 'Clear evening',
};

/**
 * The roof is asked about before the sky, so rain over a dome gives 'dome', a retractable one
 * included. Night replaces sunny alone: rain in the evening stays 'rain'.
 */
function getSky(game: Game) {
  const { status, forecast, stadiumType = '' } = getGameData(game.sport, game);
  if (status !== 'pre_game' || !forecast) return undefined;
  if (ROOFED.includes(stadiumType)) return 'dome';
  return forecast === 'sunny' && isNightGame(game, LATE) ? 'night' : forecast;
}

/** The weather that a game will have; nothing once it has begun, or without a forecast. */
export function ForecastIcon({
  game,
  width,
  height,
  tintColor,
}: ForecastIconLook & { game: Game }) {
  const { secondaryText } = useAppTheme();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const sky = getSky(game);
  if (!sky) return null;

  const isDome = sky === 'dome';
  // A dome is 14 wide, another sky 16, or 14 on a small screen. A given width or height sizes the
  // box and the dome; other pictures keep their size and are centred in it.
  const size = isDome || isSmallScreen ? 14 : 16;
  const box = { width: width ?? size, height: height ?? size };
  return (
    <View
      aria-label={LABELS[sky]}
      role="img"
      style={[styles.box, box, !isSmallScreen && styles.spaced]}
    >
      {isDome ? (
        <Picture source={weatherImages.dome} style={box} tintColor={tintColor ?? secondaryText} />
      ) : (
        <Picture size={size} source={weatherImages[sky]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  spaced: { marginHorizontal: 2 },
});
