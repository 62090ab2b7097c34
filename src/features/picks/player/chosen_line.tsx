import { createContext, type ReactNode, use, useState } from 'react';
import { useAppSelector } from '@/core/store';
import {
  getFlattenedLineGroupInfo,
  isLineGroupDisabledInArea,
  type WagerType,
} from '@/rules/picks';
import { getCachedUserLocation } from '@/state/location';
import { useGameOfLine } from '../lines/use_game_of_line';
import { usePlayerLines } from './player_lines';

type Chosen = readonly [WagerType | undefined, (wagerType: WagerType) => void];

const Context = createContext<Chosen>([undefined, () => {}]);

interface ChosenLineProviderProps {
  /** What his card was opened for. */
  wagerType?: WagerType;
  children: ReactNode;
}

/** What a player's card and the buttons at its foot speak of. */
export function ChosenLineProvider({ wagerType, children }: ChosenLineProviderProps) {
  return <Context value={useState(wagerType)}>{children}</Context>;
}

interface PlayerOfCard {
  sport: string;
  playerId: string;
  gameId?: string;
}

/** A player's lines, and the one that is looked at: the first that can be picked, unless another was chosen. */
export function useChosenLine({ sport, playerId, gameId }: PlayerOfCard) {
  const [wagerType, choose] = use(Context);
  const isLive = useGameOfLine(sport, gameId)?.status === 'in_game';
  const offered = usePlayerLines({
    sport,
    playerId,
    gameIds: gameId ? [gameId] : undefined,
    liveGameId: isLive ? gameId : undefined,
  });
  const place = useAppSelector(getCachedUserLocation);
  const group =
    offered.lines.find((line) => getFlattenedLineGroupInfo(line).wagerType === wagerType) ??
    offered.lines.find((line) => !isLineGroupDisabledInArea(line, place)) ??
    offered.lines.at(0);
  return { ...offered, isLive, group, choose };
}
