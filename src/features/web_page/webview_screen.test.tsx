/*
 * Checks which addresses the web page screen refuses, and follows one that it opens from loading
 * through failure to a retry. Timers are faked, so the loading limit passes without a wait.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/test/render_screen';
import { passTime } from '@/test/time';
import { WebviewScreen } from './webview_screen';

jest.useFakeTimers();

const page = () => screen.getByLabelText('External Page');

test.each(['javascript:alert(1)', 'file:///data/app', 'data:text/html,x', ''])(
  '"%s" is not opened',
  (url) => {
    renderScreen(<WebviewScreen url={url} />);
    expect(screen.queryByLabelText('External Page')).toBeNull();
    expect(screen.getByText('Can’t open this link')).toBeTruthy();
  },
);

test('the loading mark gives up, and a failed page is tried again where it had got to, encrypted', () => {
  renderScreen(<WebviewScreen url="https://example.com/short" />);
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  passTime(3000);
  expect(screen.queryByLabelText('Loading')).toBeNull();

  // The page has moved from `/short` to `/long` and reports plain http. The source expected after
  // the retry therefore proves two things: the new path is kept, and https takes the place of
  // http.
  fireEvent(page(), 'navigationStateChange', { url: 'http://example.com/long', title: '' });
  fireEvent(page(), 'error', { nativeEvent: { code: -2, description: 'offline' } });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(page().props.source).toEqual({ uri: 'https://example.com/long' });
});
