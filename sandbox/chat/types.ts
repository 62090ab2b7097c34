import type { Person, World } from '../domain';

/** A channel holds no messages of its own: it is a parent only so that it has read marks. */
export type ParentType = 'league' | 'dm' | 'topic' | 'draft' | 'channel';

/** Authors may always edit and delete their own messages, as long as they may read the chat. */
export type ChatRight = 'read' | 'write' | 'attach' | 'pin' | 'edit_any' | 'delete_any';

/** Which chat it is. Its events go to the topic "type:id", which its own domain guards. */
export interface ChatAddress {
  type: ParentType;
  id: string;
}

/** What a domain says about the chat of one of its records. */
export interface ChatParent extends ChatAddress {
  /** The people whom "@" can name. */
  memberIds(): Iterable<string>;
  may(person: Person, right: ChatRight): boolean;
  /** Whose players "#" can name; any sport's if missing. */
  sport?: string;
  /** Whether a message of that person may wear the role. Only topics know roles. */
  hasRole?(person: Person, roleId: string): boolean;
  /** What a mention says of where it stands. */
  name?: string | null;
  channelId?: string;
}

export type ChatKind = (world: World, parentId: string) => ChatParent | undefined;

export interface Attachment {
  type: string;
  data: unknown;
}

export interface Embed {
  type: string;
  data: Record<string, unknown>;
}

export interface Reaction {
  reaction: string;
  reactor_id: string;
}

export interface Message {
  message_id: string;
  client_id: string;
  parent_id: string;
  parent_type: ParentType;
  /** With "&", "<" and ">" as character references, and each token of `text_map` in brackets. */
  text: string | null;
  text_map: Record<string, Embed> | null;
  /** A poll stands here as its id alone: its counts move, and the viewer's votes differ. */
  attachment: Attachment | null;
  author_id: string;
  author_display_name: string;
  author_real_name: string;
  author_avatar: string | null;
  author_is_bot: boolean;
  author_role_id: string | null;
  created: number;
  edited: boolean;
  pinned: boolean;
  reactors: Reaction[];
}

export interface Chat {
  /** The oldest first. */
  messages: Message[];
  /** Deleted ones too, so that sending again does not bring them back. */
  byClientId: Map<string, Message>;
  /** User id → the last message that person has read. */
  readMarks: Map<string, string>;
}

export interface Poll {
  poll_id: string;
  prompt: string;
  choices: Record<string, string>;
  metadata: Record<string, string | null>;
  creatorId?: string;
  /** Where it has been posted; until then only its creator knows of it. */
  chat?: ChatAddress;
  /** What it was about has been decided. */
  isClosed?: boolean;
  ballots: { user_id: string; choice_id: string }[];
}

export interface UploadedFile {
  file_id: string;
  user_id: string;
  parent_id: string;
  [detail: string]: unknown;
}

declare module '../domain' {
  interface WorldRecords {
    /** By parent id; read them with `chatOf`. */
    chats: Map<string, Chat>;
    polls: Map<string, Poll>;
    /** Message id → who has reported it. */
    messageReports: Map<string, Set<string>>;
    chatFiles: Map<string, UploadedFile>;
  }
  interface Happenings {
    /** `record` is the message as everybody gets it, for the topics of other domains. */
    message_posted: {
      message: Message;
      record: object;
      mentionedIds: string[];
      /** Who wrote it, or did what the platform tells of there. */
      actorId?: string;
    };
    message_deleted: { message: Message };
    reaction_given: { message: Message; reactor: Person };
    poll_voted: { poll: Poll };
    floatie_sent: { chat: ChatAddress };
    /** A channel's mark names the topic that was read. */
    chat_read: { chat: ChatAddress; person: Person; topicId?: string };
  }
}
