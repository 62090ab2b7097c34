import { STATES_LIST } from '@/constants/us_states';
import { buildSettings } from '@/core/config';
import { showAlert } from '@/core/message_bus';
import type { ById } from '@/utils/records';

const joinNames = (names: readonly string[]) =>
  names.length < 2 ? names.join() : `${names.slice(0, -1).join(', ')}, and ${names.at(-1)}`;

function listClosedStates(regions: ById<ById<true>>) {
  const closed = STATES_LIST.filter(({ abbr }) => !regions.US?.[abbr]);
  return ` You currently cannot place entries while located in the following U.S. states:

${joinNames(closed.map(({ name }) => name))}`;
}

/** Tells whoever wants to deposit where that isn't possible. Resolves when he has read it. */
export async function showIneligibleStateDepositWarning(
  country: string,
  regions: ById<ById<true>>,
): Promise<void> {
  const [place, states] =
    country === 'US' ? ['a state', listClosedStates(regions)] : ['an area', ''];
  await showAlert({
    title: 'Warning',
    message: `You are currently located in ${place} where paid-entry contests of skill are not yet available.${states}

 For any questions about wallet deposits, contact\u00a0${buildSettings.supportEmail}`,
    buttons: [{ text: 'Cancel', style: 'cancel' }],
  });
}
