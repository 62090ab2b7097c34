import type { CachedComment } from '@/state/comment';
import type { OpenMenu } from '../menu/open_menu';

/** What the card of an attachment is given. */
export interface CardProps<Data> {
  data: Data;
  comment: CachedComment;
  /** Of a league's own chat, for the platform's messages. */
  leagueId?: string;
  sport?: string;
  /** Its message is shown as pinned, and indented. */
  isPinned?: boolean;
  showReactionsOnLongPress?: OpenMenu;
}

/** For a card that a token of the text can bring as well. */
export type DataProps<Data> = Pick<CardProps<Data>, 'data' | 'showReactionsOnLongPress'>;

/** A player as a message keeps him. */
export interface CardPlayer {
  player_id: string;
  sport: string;
  first_name?: string | null;
  last_name?: string | null;
  username?: string | null;
  position?: string;
  team?: string | null;
}
