import { ChunkedStorage } from '@/core/storage';

/** The entry that holds the channel of the link from which the app was installed. */
const ATTRIBUTION_CHANNEL = 'branch_attribution_channel';

export const getBranchAttributionChannelForUser = async (): Promise<string | undefined> =>
  (await ChunkedStorage.getItem(ATTRIBUTION_CHANNEL)) ?? undefined;

export async function setBranchAttributionChannelForUser(link: Record<string, unknown>) {
  const channel = link['~channel'];
  if (typeof channel === 'string') await ChunkedStorage.setItem(ATTRIBUTION_CHANNEL, channel);
}
