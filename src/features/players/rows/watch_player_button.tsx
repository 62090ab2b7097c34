/*
 * Toggles a player on the store's watch list and shows the state as a star or as what
 * `renderButton` draws. A press marks the player as under way, dispatches `toggleWatch` and clears
 * the mark once that is done. On or off is read from the store, and loading is laid over it.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { playerActionImages } from '@/assets/catalogues/player_actions';
import { isLeagueOfLegends } from '@/constants/sports';
import { messageStream, showReasonIfFailed } from '@/core/message_bus';
import { type Operation, type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { unwatchPlayer, watchPlayer } from '@/state/draft';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { useAppTheme } from '@/ui/theme';

/**
 * Merges the event into the bus's own interface, so that the `onNext` call below is checked
 * against this shape.
 */
declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    watchlist: Record<'add' | 'remove', { playerId: string }>;
  }
}

export type WatchState = 'on' | 'off' | 'loading';

interface WatchPlayerButtonProps {
  sport: string;
  playerId: string;
  /** For screen readers, where the button stands in a list of players. */
  playerName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** In place of the star; an `ActionBoxFace`, say. */
  renderButton?: (state: WatchState) => ReactNode;
}

const isWatchedIn = ({ watchlist }: RootState, sport: string, playerId: string) =>
  Boolean(watchlist.watchlistPlayerIdsMap[sport]?.[playerId]);

const toggleWatch =
  (sport: string, playerId: string): Operation<Promise<void>> =>
  async (dispatch, getState) => {
    // A function and not a value, because it is asked twice: before the request to choose its
    // direction, and afterwards to name the action by what the store then holds.
    const isWatched = () => isWatchedIn(getState(), sport, playerId);
    showReasonIfFailed(
      await dispatch((isWatched() ? unwatchPlayer : watchPlayer)(playerId, sport)),
    );
    messageStream.onNext({ type: 'watchlist', action: isWatched() ? 'add' : 'remove', playerId });
  };

function Star({ state }: { state: WatchState }) {
  const { gray300 } = useAppTheme();
  if (state === 'loading') return <ActivityIndicator aria-hidden color={gray300} />;
  const { icon_unwatch_player: filled, icon_watch_player: hollow } = playerActionImages;
  return <Picture size={24} source={state === 'on' ? filled : hollow} />;
}

/** Puts a player on the user's watch list, or takes him off. League of Legends has none. */
export function WatchPlayerButton(props: WatchPlayerButtonProps) {
  const { sport, playerId, playerName = '', renderButton } = props;
  const dispatch = useAppDispatch();
  const isWatched = useAppSelector((state) => isWatchedIn(state, sport, playerId));
  // By player: in a list, the button may be somebody else's by the time the answer comes.
  const underWay = useRef(new Set<string>());
  // A copy of `underWay` for drawing. Changing the ref doesn't render, while state is seen just at
  // the next render, too late to stop a quick second press.
  const [awaited, setAwaited] = useState<readonly string[]>([]);
  if (!sport || !playerId || isLeagueOfLegends(sport)) return null;

  const toggle = async () => {
    const ids = underWay.current;
    // A second press for the same player is ignored, but one for another player in the reused row
    // goes through.
    if (ids.has(playerId)) return;
    // `add` returns the set, and spreading it makes a new array, which React needs to notice a
    // change.
    setAwaited([...ids.add(playerId)]);
    await dispatch(toggleWatch(sport, playerId));
    // `playerId` is still the one that was pressed, even if the row shows somebody else by now.
    ids.delete(playerId);
    setAwaited([...ids]);
  };

  const loading = awaited.includes(playerId);
  const settled = isWatched ? 'on' : 'off';
  const state = loading ? 'loading' : settled;
  return (
    <Touchable
      accessibilityLabel={`${state === 'on' ? 'Watched' : 'Watch'} ${playerName}`.trim()}
      aria-busy={loading}
      hitSlop={6}
      onPress={toggle}
      style={[!renderButton && styles.box, props.containerStyle]}
    >
      {renderButton ? renderButton(state) : <Star state={state} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
