import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { EntryGamesFollower } from '@/features/picks/entries/follow_entries';
import { ParlayLegsCard } from '@/features/picks/entries/parlay_legs_card';
import { isSettled, type Parlay } from '@/rules/picks';
import type { CardProps } from '../types';

/** An entry that a member shares. The store may know more of it than the message, and the other way round. */
export function CommentEmbedParlay({ data, isPinned }: CardProps<Parlay>) {
  const held = useAppSelector(({ dfs }) => dfs.parlaysMap[data.parlay_id]);
  const parlay = held && (isSettled(held) || !isSettled(data)) ? held : data;
  if (!parlay.legs?.[0]?.line) return <View />;
  return (
    <>
      <ParlayLegsCard containerStyle={[styles.card, !isPinned && styles.wide]} parlay={parlay} />
      <EntryGamesFollower parlays={[parlay]} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  // Below the author's picture too.
  wide: { marginLeft: -42 },
});
