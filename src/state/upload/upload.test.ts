/*
 * Follows a picture from resizing to a message that carries it, and checks that a refused upload
 * rejects. Only the platform's resizer and file opener are mocked; the operations themselves run
 * through the app's store, within the demo session that is started before the tests and stopped
 * after them.
 */
import { appStore } from '@/core/store';
import { resizePicture } from '@/platform/picture_resizer';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { createMessage } from '../comment';
import { createAttachment, resizeAndUploadFileMobile, uploadFile } from '.';

// Node draws no pictures, and its forms take only blobs.
jest.mock('@/platform/picture_resizer', () => ({ resizePicture: jest.fn(async () => 'small') }));
// The blob holds the uri as its text, so the resizer's 'small' can be recognised in what is
// fetched from the uploaded url.
jest.mock('@/platform/upload_file', () => ({
  openForUpload: async ({ uri, type }: Record<string, string>) => new Blob([uri], { type }),
}));

const { dispatch } = appStore;

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it('uploads the shrunk picture, which a message can then carry as a file', async () => {
  const { data } = await dispatch(
    resizeAndUploadFileMobile('large', { maxWidth: 0, maxHeight: 400 }),
  );
  // The 0 passed as maxWidth has fallen back to 800, while 400 was kept.
  const size = { maxWidth: 800, maxHeight: 400 };
  expect(resizePicture).toHaveBeenCalledWith('large', {
    ...size,
    compressFormat: 'JPEG',
    quality: 100,
    rotation: 0,
  });
  expect(data).toMatchObject({ width: 800, height: 400 });
  const url = data!.url!;
  expect(await (await fetch(url)).text()).toBe('small');

  const parentId = findLeague('The Long Haul').league_id;
  const { file } = await dispatch(
    createAttachment(url, parentId, 'league', null, 'photo.jpg', 5, { height: 0 }),
  );
  const attachment = { type: 'file', id: file?.file_id } as const;
  const sent = await dispatch(
    createMessage({ text: null, clientId: '', parentId, parentType: 'league', attachment }),
  );
  // The height of 0 was turned into undefined for the request, so the record has none.
  expect(file?.height).toBeNull();
  expect(sent.message?.attachment).toMatchObject({ type: 'file', data: { url } });
});

it('rejects when the file is refused', async () => {
  const file = new Blob(['<script>'], { type: 'text/html' });
  await expect(dispatch(uploadFile({ file }))).rejects.toMatchObject({ status: 415 });
});
