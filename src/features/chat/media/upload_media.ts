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

const KINDS = {
  photo: (media: PickedMedia, signal: AbortSignal) => {
    const size = fitPhoto(media);
    const bounds = { maxWidth: size.width, maxHeight: size.height };
    return { upload: resizeAndUploadFileMobile(media.uri, { ...bounds, signal }), facts: size };
  },
  video: (media: PickedMedia, signal: AbortSignal) => {
    const { uri, mimeType: type, fileName, duration, width, height } = media;
    return {
      upload: uploadFileMobile({ file: { uri, type, name: 'video.mp4' }, signal }),
      facts: { fileName_original: fileName ?? undefined, duration, width, height },
    };
  },
};

export const getMediaKind = ({ mimeType }: PickedMedia) =>
  mimeType.startsWith('image/') ? 'photo' : 'video';

function refuse(text: string): undefined {
  showToast({ icon: 'error', text });
}

/** Gives what a message carries of the file; nothing after a cancel, or after it has said what went wrong. */
export const uploadMedia =
  (media: PickedMedia, signal: AbortSignal): Operation<Promise<OutgoingAttachment | undefined>> =>
  async (dispatch) => {
    const type = getMediaKind(media);
    if (type === 'video' && (media.fileSize ?? 0) >= VIDEO_SIZE_LIMIT) {
      return refuse('Video size must be less than 100 MB');
    }
    const { upload, facts } = KINDS[type](media, signal);
    const answer = await dispatch(upload).catch(() => undefined);
    if (signal.aborted) return;
    const { url, url_original } = answer?.data ?? {};
    return url
      ? { type, data: { url, url_original, ...facts } }
      : refuse(`Error uploading ${type}`);
  };
