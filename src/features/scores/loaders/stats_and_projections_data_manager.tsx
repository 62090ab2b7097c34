/*
 * Hands what rows ask on the message bus to one `WeekLinesLoader`, which decides what to fetch.
 * The bus brings new requests, the arrival of the players releases those that waited, and a return
 * of the app or the network makes the loader forget what may be out of date.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useMessageBus, useOnReturn } from '@/ui/hooks';
import { WeekLinesLoader } from './week_lines_loader';

/** Draws nothing. Answers the rows of a sport that ask for their players' points of a week. */
export function StatsAndProjectionsDataManager({ sport = 'nfl' }: { sport?: string }) {
  const dispatch = useAppDispatch();
  const [loader] = useState(() => new WeekLinesLoader(sport));
  const players = useAppSelector((state) => state.player.playerInfoMap[sport]);
  const isActive = useAppSelector((state) => state.nativeUI.appState === 'active');

  useMessageBus(
    (stream) =>
      stream
        .filter((event) => event.type === 'stats_and_projections_data' && event.sport === sport)
        .subscribe(({ data }) => dispatch(loader.load(data))),
    [sport],
  );
  // An empty list asks for nothing new: it only sends off what is still waiting.
  useEffect(() => {
    if (players && isActive) dispatch(loader.load([]));
  }, [dispatch, isActive, loader, players]);

  useOnReturn((kind) => {
    if (kind === 'foreground') dispatch(loader.onForeground());
    if (kind === 'network') loader.onNetwork();
  });
  return null;
}
