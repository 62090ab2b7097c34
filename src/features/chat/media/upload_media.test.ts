import { messageStream } from '@/core/message_bus';
import type { AppDispatch } from '@/core/store';
import { uploadMedia } from './upload_media';

const clip = { uri: 'file:///clip.mov', mimeType: 'video/quicktime', width: 640, height: 360 };
const stored = { data: { url: 'https://files.example/1' } };

it.each([
  [99_999_999, stored, undefined],
  [100_000_000, stored, 'Video size must be less than 100 MB'],
  [1, { data: { errors: ['Not allowed'] } }, 'Error uploading video'],
  [1, undefined, 'Error uploading video'],
])(
  'a video of %d bytes, answered with %j, ends with the toast %j',
  async (fileSize, answer, toast) => {
    const toasts: string[] = [];
    const { dispose } = messageStream.subscribe(({ text }) => toasts.push(text));
    const upload = async () => answer ?? Promise.reject(new Error('No network'));
    const attachment = await uploadMedia({ ...clip, fileSize }, new AbortController().signal)(
      upload as AppDispatch,
      jest.fn(),
    );
    dispose();
    expect(toasts).toEqual(toast ? [toast] : []);
    expect(attachment?.data?.url).toBe(toast ? undefined : stored.data.url);
  },
);
