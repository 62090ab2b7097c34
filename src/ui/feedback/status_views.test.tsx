import '@/test/whole_store';
import { render } from '@testing-library/react-native';
import { updateNetworkState } from '@/state/network';
import { tellViews } from '@/test/tell_views';
import { wrapper } from '@/test/wrapper';
import { FailedView } from './status_views';

it('tries again by itself once the connection is back, unless that is left to the user', async () => {
  const [load, pay] = [jest.fn(), jest.fn()];
  const network = (isInternetReachable: boolean) =>
    tellViews(updateNetworkState({ type: 'wifi', isInternetReachable }));
  await network(false);
  render(
    <>
      <FailedView onRetry={load} />
      <FailedView isOnlyByHand onRetry={pay} />
    </>,
    { wrapper },
  );
  expect(load).not.toHaveBeenCalled();
  await network(true);
  expect(load).toHaveBeenCalledTimes(1);
  expect(pay).not.toHaveBeenCalled();
});
