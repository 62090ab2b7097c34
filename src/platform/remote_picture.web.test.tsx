/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { RemotePicture } from './remote_picture.web';

jest.mock('react-native', () => jest.requireActual('react-native-web'));

test('the failure of an earlier address is not taken for that of the new one', () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const onError = jest.fn();
  const look = { contentFit: 'cover', onError, style: { width: 20, height: 20 } } as const;
  const show = (uri: string) => act(() => root.render(<RemotePicture {...look} uri={uri} />));
  const fail = () => act(() => document.querySelector('img')?.dispatchEvent(new Event('error')));

  show('/old.png');
  show('/new.png');
  fail();
  expect(onError).not.toHaveBeenCalled();
  show('/old.png');
  fail();
  expect(onError).toHaveBeenCalledTimes(1);
});
