/*
 * Checks that a lookup which fails for whatever reason ends in the view that admits it, not in a
 * receipt.
 */
import { screen } from '@testing-library/react-native';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { SettlingWithdrawal } from './settling_withdrawal';

const session = liveSession();

it.each(['drop', 'refuse'])('calls no withdrawal canceled after a "%s"', async (trouble) => {
  // Set before rendering, because the component asks by itself once its pause is over.
  await session.control(trouble, { operation: 'my_currency_transaction_by_reference' });
  const reference = { referenceId: '1', referenceAction: 'withdrawal', referenceType: 'mazooma' };
  await renderScreen(<SettlingWithdrawal amount={20} reference={reference} />);
  await screen.findByText('We couldn’t check your withdrawal');
});
