import '@/core/store/types';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'channel/SELECT_CHANNEL': { channelType: string; channelId: string };
  }
}
