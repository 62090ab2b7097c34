import { useBusActions } from '@/ui/hooks';

type Handlers = Parameters<typeof useBusActions>[3];

/** Hears what the views of one chat tell each other. */
export const useChatEvents = (type: string, parentId: string | undefined, handlers: Handlers) =>
  useBusActions(type, 'parentId', parentId, handlers);
