/*
 * Carries a file from the device to the server and then records it. The upload operations all end
 * in `send`, which posts the file and dispatches the answer as `upload/UPLOAD_COMPLETED`. Callers
 * read the url from that action and pass it to `createAttachment`, whose file id a message can
 * then carry. The last two functions upload nothing: they announce files on the message stream and
 * return a matching action.
 */
import { upload } from '@/core/api';
import { messageStream } from '@/core/message_bus';
import { type ActionOf, type Operation, serverOperation, storeAction } from '@/core/store';
import { dataUriToBlob } from '@/platform/data_uri';
import { resizePicture } from '@/platform/picture_resizer';
import type { Resizing } from '@/platform/picture_resizer_types';
import { type LocalFile, openForUpload } from '@/platform/upload_file';
import { occupyDuring } from '@/utils/occupations';
import type { ParentType } from '../comment/types';
import { createFileRequest } from './requests';
import type { AnyFile } from './types';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    preview_upload_files: { '': { files: readonly AnyFile[] } };
    send_upload_file_message: { '': { file: AnyFile; options?: object } };
  }
}

/** Unlike other operations it rejects, when the file can't be read or does not arrive. */
type Upload = Operation<Promise<ActionOf<'upload/UPLOAD_COMPLETED'>>>;

const DEFAULT_SIDE = 800;

/**
 * Takes the arguments of `upload` itself. A rejected upload passes through the await, so no
 * completed action is dispatched for it.
 */
const send =
  (...call: Parameters<typeof upload>): Upload =>
  async (dispatch) => {
    const { data } = await occupyDuring(upload(...call));
    return dispatch({ type: 'upload/UPLOAD_COMPLETED', data });
  };

/**
 * A non-empty `dataUri` wins over `file`, and its conversion is called as the operation is
 * created, before any dispatch.
 */
export const uploadFile = (
  { dataUri, file }: { dataUri?: string; file?: AnyFile },
  progressCallback?: (percentage: number) => void,
) => send(dataUri ? dataUriToBlob(dataUri) : file, progressCallback);

interface Watch {
  signal?: AbortSignal;
  onProgress?: (percentage: number) => void;
}

export const uploadFileMobile =
  ({ file, signal, onProgress }: { file: LocalFile } & Watch): Upload =>
  async (dispatch) =>
    dispatch(send(await openForUpload(file), onProgress, { signal }));

export const resizeAndUploadFileMobile =
  (uri: string, options: Partial<Resizing> & Watch = {}): Upload =>
  async (dispatch) => {
    // With `||` a 0 falls back as well: maxWidth 0 and maxHeight 400 give 800 by 400. The same
    // size goes along with the upload below.
    const size = {
      maxWidth: options.maxWidth || DEFAULT_SIDE,
      maxHeight: options.maxHeight || DEFAULT_SIDE,
    };
    const resized = await resizePicture(uri, {
      ...size,
      compressFormat: options.compressFormat || 'JPEG',
      quality: options.quality || 100,
      rotation: options.rotation || 0,
    });
    const file = await openForUpload({ uri: resized, type: 'image/jpeg', name: 'photo.jpg' });
    return dispatch(send(file, options.onProgress, { size, signal: options.signal }));
  };

interface FileDetails {
  height?: number;
  width?: number;
  mimetype?: string;
  urlOriginal?: string;
  url_original?: string;
}

/** Records an uploaded file, which a message then carries as `{ type: 'file', id }`. */
export const createAttachment = (
  url: string,
  parentId: string,
  parentType: ParentType,
  channelId: string | null | undefined,
  filename: string,
  filesize: number,
  details: FileDetails = {},
) =>
  serverOperation({
    // Here `||` turns 0, null and an empty string into undefined, so a height of 0 counts as not
    // known.
    request: () =>
      createFileRequest({
        url,
        parent_id: parentId,
        parent_type: parentType,
        filename,
        filesize,
        channel_id: channelId || undefined,
        height: details.height || undefined,
        width: details.width || undefined,
        mimetype: details.mimetype || undefined,
        url_original: details.urlOriginal || details.url_original || undefined,
      }),
    // An answer without a file gives no completed action.
    completed: (file) => file && { type: 'upload/CREATE_UPLOAD_ATTACHMENT_COMPLETED', file },
    failed: { type: 'upload/CREATE_UPLOAD_ATTACHMENT_ERRORS' },
  });

/**
 * The stream is told during the call itself, while the returned action has no effect until the
 * caller dispatches it.
 */
export function previewUploadFiles(files: readonly AnyFile[]) {
  messageStream.onNext({ type: 'preview_upload_files', files });
  return storeAction({ type: 'upload/PREVIEW_FILES', files });
}

export function sendUploadFileMessage(file: AnyFile, options?: object) {
  messageStream.onNext({ type: 'send_upload_file_message', file, options });
  return storeAction({ type: 'upload/SEND_UPLOAD_FILE_MESSAGE', file, options });
}
