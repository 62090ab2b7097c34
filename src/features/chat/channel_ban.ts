import { useAppSelector } from '@/core/store';
import { formatMomentInText } from '@/utils/dates';
import { getServerTime } from '@/utils/server_time';

/** When the user's ban from a channel ends; nothing when there is none, or it is over. */
export const useBannedUntil = (channelId?: string | null) =>
  useAppSelector((state) => {
    const until = state.localData.myBannedChannelIds[channelId ?? ''];
    return until > getServerTime() ? until : undefined;
  });

export const describeBan = (until: number) =>
  `You are banned from this channel until ${formatMomentInText(until)}`;
