import { AnalyticsTracker } from '@/core/analytics';
import { logException } from '@/core/crash';
import { ChunkedStorage } from '@/core/storage';
import { appStore } from '@/core/store';
import { findInvitationKind } from '@/features/invites/landing/kinds';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { type ReferringParams, setReferringBranchData } from '@/state/branch';
import { followAttributionLink } from './attribution_link';
import { askLinkService, type LinkQuestion } from './link_services';
import { readOwnLink } from './own_link';
import { readReferringLink } from './referring_link';
import { waitingLink } from './waiting_link';

const HAS_STARTED = 'has_started_before';
const REFERRAL_DELAY = 50;

async function refer(record: ReferringParams | undefined): Promise<void> {
  const params = await readReferringLink(record);
  // An invitation holds all other screens back until its own have dealt with it.
  if (!params || !(params.type === 'conversion_deep_link' || findInvitationKind(params))) return;
  setTimeout(() => appStore.dispatch(setReferringBranchData(params)), REFERRAL_DELAY);
}

/** An attribution link is kept in the store, whose reading back would overwrite it. */
async function askServices(question: LinkQuestion, storeIsRead: Promise<void>): Promise<void> {
  const attribute = async () => {
    const [answer] = await Promise.all([askLinkService('singular', question), storeIsRead]);
    followAttributionLink(appStore.dispatch, answer?.deeplink);
  };
  await Promise.all([askLinkService('branch', question).then(refer), attribute()]);
}

/**
 * Takes in every link that reaches the app, whatever it shows; gives a way to stop. A link that
 * fails is reported and dropped.
 */
export function startLinkIntake(storeIsRead: Promise<void>): () => void {
  async function takeLink(link: string): Promise<void> {
    const own = readOwnLink(link);
    if (own) {
      AnalyticsTracker.trackDeepLink(own.path);
      waitingLink.set(own);
      await refer({ '+non_branch_link': link });
    } else if (/^https?:\/\//.test(link)) {
      await askServices({ link }, storeIsRead);
    }
  }

  async function takeStart(): Promise<void> {
    const link = await getInitialLink();
    const isFirstSession = !(await ChunkedStorage.getItem(HAS_STARTED));
    if (isFirstSession) await ChunkedStorage.setItem(HAS_STARTED, 'true');
    if (link) await takeLink(link);
    else if (isFirstSession) await askServices({ isFirstSession }, storeIsRead);
  }

  takeStart().catch(logException);
  return subscribeToLinks((link) => takeLink(link).catch(logException));
}
