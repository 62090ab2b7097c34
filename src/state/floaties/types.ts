import type { ParentType } from '../comment/types';

/** A small picture thrown at a chat: everybody there sees it, and it is not stored. */
export interface Floatie {
  userId: string;
  avatar?: string | null;
  displayName: string;
  floatieUrl: string;
  /** One from the socket may name its parent as `topicId` instead. */
  parentId?: string;
  topicId?: string;
  parentType: ParentType;
  channelId?: string | null;
}

export interface QueuedFloatie {
  parentType: ParentType;
  parentId: string;
  /** Names the picture. */
  item: string;
  channelId: string | null;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    'floatie/CREATE_FLOATIE': { data: QueuedFloatie };
    'floatie/ON_FLOATIE_RECEIVED': { data: Floatie; isSelf: boolean };
  }
}
