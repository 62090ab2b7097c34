import { showToast } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import type { PickedMedia } from '@/platform/media_picker';
import type { OutgoingAttachment } from '@/state/comment';
import { resizeAndUploadFileMobile, uploadFileMobile } from '@/state/upload';

const PHOTO_AREA = 800 * 800;
const VIDEO_SIZE_LIMIT = 100_000_000;

/** Keeps its proportions, and is never enlarged. */
function fitPhoto({ width, height }: PickedMedia) {
  const scale = Math.min(1, Math.sqrt(PHOTO_AREA / (width * height)));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

interface Watch {
  signal?: AbortSignal;
  /** Hears whole percentages. */
  onProgress?: (percentage: number) => void;
}

const KINDS = {
  photo: (media: PickedMedia, watch: Watch) => {
    const size = fitPhoto(media);
    const bounds = { maxWidth: size.width, maxHeight: size.height };
    return { upload: resizeAndUploadFileMobile(media.uri, { ...bounds, ...watch }), facts: size };
  },
  video: (media: PickedMedia, watch: Watch) => {
    const { uri, mimeType: type, fileName, duration, width, height } = media;
    return {
      upload: uploadFileMobile({ file: { uri, type, name: 'video.mp4' }, ...watch }),
      facts: { fileName_original: fileName ?? undefined, duration, width, height },
    };
  },
};

export const getMediaKind = ({ mimeType }: PickedMedia) =>
  mimeType.startsWith('image/') ? 'photo' : 'video';

export interface Uploaded {
  /** What a message carries of the file. Missing after a cancel. */
  attachment?: OutgoingAttachment;
  error?: string;
}

export const sendMedia =
  (media: PickedMedia, watch: Watch): Operation<Promise<Uploaded>> =>
  async (dispatch) => {
    const type = getMediaKind(media);
    if (type === 'video' && (media.fileSize ?? 0) >= VIDEO_SIZE_LIMIT) {
      return { error: 'Video size must be less than 100 MB' };
    }
    const { upload, facts } = KINDS[type](media, watch);
    const answer = await dispatch(upload).catch(() => undefined);
    if (watch.signal?.aborted) return {};
    const { url, url_original } = answer?.data ?? {};
    return url
      ? { attachment: { type, data: { url, url_original, ...facts } } }
      : { error: `Error uploading ${type}` };
  };

/** The same for a chat, where a toast says what went wrong. */
export const uploadMedia =
  (media: PickedMedia, signal: AbortSignal): Operation<Promise<OutgoingAttachment | undefined>> =>
  async (...store) => {
    const { attachment, error } = await sendMedia(media, { signal })(...store);
    if (error) showToast({ icon: 'error', text: error });
    return attachment;
  };
