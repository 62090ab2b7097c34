/*
 * Shares a promotional message with a link, then records which network took it. The steps run
 * strictly in order: a share without a network ends with a failure toast, and nothing is
 * dispatched.
 */
import { showToast } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { shareToNetwork } from '@/platform/share';
import { getSiteAddress } from '@/rules/sharing';
import { updateLeaguePreferences } from '@/state/league';
import { getNow } from '@/utils/dates';
import { withLink } from './sheet/outside_targets';

const MESSAGE = "I'm playing Redavur AVA on Tavolen. Join me and get free chest+key drops:";

/** Offers the promotion to other apps. The first share is noted on the user's place in the league. */
export async function share_lcs_promo(leagueId: string): Promise<void> {
  const text = { title: 'Redavur AVA', ...withLink(MESSAGE, getSiteAddress('redavurava')) };
  const network = await shareToNetwork(text);
  if (!network) return showToast({ text: 'Share failed. Please post to FB or Twitter.' });

  // Read after the wait, so that the check sees the store as it is once sharing has ended.
  const { auth, league } = appStore.getState();
  const member = league.usersInLeague[leagueId]?.find((one) => one.user_id === auth.user?.user_id);
  // A member who isn't in the store counts as not noted, so the preferences are sent then too.
  if (!member?.metadata?.share_type) {
    const note = { share_type: network, share_time: getNow().format() };
    appStore.dispatch(updateLeaguePreferences(leagueId, note));
  }
  showToast({ text: 'Message shared!' });
}
