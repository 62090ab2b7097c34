import type { LeagueMessage } from '@/state/league';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'dm/NEW_MESSAGE_RECEIVED_IN_DM_CHANNEL': {
      message: LeagueMessage & { parent_id: string };
      isSelfMessage: boolean;
    };
  }
}
