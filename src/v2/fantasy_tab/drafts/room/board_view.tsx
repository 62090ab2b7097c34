import { createContext, type ReactNode, use, useState } from 'react';

interface BoardView {
  /** The board scrolls to each new pick: until the user scrolls it, and again when asked to. */
  isFollowing: boolean;
  setFollowing: (isFollowing: boolean) => void;
  /** The height at the board's foot that the panel covers, as it has last settled. */
  covered: number;
  setCovered: (height: number) => void;
}

const Shared = createContext<BoardView>({
  isFollowing: true,
  setFollowing: () => undefined,
  covered: 0,
  setCovered: () => undefined,
});

/** What header, board and panel need to know of how the board is shown. */
export const useBoardView = () => use(Shared);

export function BoardViewProvider({ children }: { children: ReactNode }) {
  const [isFollowing, setFollowing] = useState(true);
  const [covered, setCovered] = useState(0);
  return <Shared value={{ isFollowing, setFollowing, covered, setCovered }}>{children}</Shared>;
}
