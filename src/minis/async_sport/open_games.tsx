/*
 * Keeps the views of on-demand games mounted in a layer over the app, whichever screen is in
 * front. The navigation state tells which game is open, and the user's record which ones he has
 * joined. The mounted list starts from the joined games, gains each one that is opened and loses
 * each one that is left; every game in it gets a loader that knows whether it is the open one.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getActiveTabRoute, getMainState } from '@/navigation';
import { AsyncLoader } from '../bundles/async_loader';
import { BundleRegistry } from '../bundles/bundle_registry';
import { DAILY_DRAFTS, nameAsyncSport } from './async_sport_interface';

/**
 * One shared array, so that `joined` stays the same between renders without a record. A fresh `[]`
 * would run the effect on it each time.
 */
const NONE: readonly string[] = [];

/** The game whose screen is in front, named as in the user's record. */
function findOpenGame(): string | undefined {
  const route = getActiveTabRoute(getMainState());
  // `Object(undefined)` is an empty object, so a route without parameters just has no sport.
  const { sport } = Object(route?.params) as { sport?: string };
  const isOpen = !!sport && !!route?.name?.includes('DailyDrafts');
  return isOpen ? nameAsyncSport(DAILY_DRAFTS, sport) : undefined;
}

function useOpenGame(): string | undefined {
  const container = useNavigation();
  const [game, setGame] = useState(findOpenGame);
  useEffect(
    () => container.addListener('state' as never, () => setGame(findOpenGame())),
    [container],
  );
  return game;
}

/** Those that the user takes part in, and each that he has opened since the start. */
function useMountedGames(openGame: string | undefined): readonly string[] {
  const joined = useAppSelector((state) => state.auth.user?.async_bundles ?? NONE);
  const formerlyJoined = useRef(joined);
  const [games, setGames] = useState(() =>
    joined.filter((game) => BundleRegistry.loadsOnStartup(game.split(':', 1)[0])),
  );

  useEffect(() => {
    // Only games that were in the record and no longer are get dropped: from nfl and nba to nba
    // alone, that is nfl. One that was opened but never joined stays mounted.
    const left = formerlyJoined.current.filter((game) => !joined.includes(game));
    formerlyJoined.current = joined;
    if (left.length > 0) setGames((held) => held.filter((game) => !left.includes(game)));
  }, [joined]);

  useEffect(() => {
    // Returning the same list for a game already held leaves the state as it is and mounts nothing
    // twice.
    if (openGame) setGames((held) => (held.includes(openGame) ? held : [...held, openGame]));
  }, [openGame]);

  return games;
}

/** Each game has an equal share of the height, and takes touches only where it draws something. */
export function OpenGames() {
  const openGame = useOpenGame();
  return (
    <View style={styles.layer}>
      {useMountedGames(openGame).map((game) => {
        const [bundle, sport] = game.split(':');
        return (
          <View key={game} style={styles.game}>
            <AsyncLoader
              bundle={bundle}
              component="DailyDraftsRootView"
              open={game === openGame}
              showFallback={false}
              sport={sport}
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  game: { flex: 1, pointerEvents: 'box-none' },
});
