import { useState } from 'react';
import { ask } from '@/core/message_bus';
import { leadToSettings, requestPermissionsAndroid } from '@/core/prompts';
import { useAppDispatch } from '@/core/store';
import { listMediaPermissions } from '@/features/photo_upload';
import { type MediaType, type PickedMedia, pickMedia } from '@/platform/media_picker';
import type { SubmitMessage } from '../types';
import { getMediaKind, uploadMedia } from './upload_media';

async function explainRefusal(): Promise<undefined> {
  const message = 'Please enable in settings.';
  if (await ask({ title: 'Access not allowed', message, confirm: 'Open Settings' }))
    leadToSettings();
}

/** Lets the user choose a photo or a video, once the app may look at them. */
export function chooseFromLibrary(onPick: (media: PickedMedia) => void, types?: MediaType[]): void {
  async function pick() {
    const media = await pickMedia(types).catch(explainRefusal);
    if (media) onPick(media);
  }
  const permissions = listMediaPermissions(
    'Allow Camera permissions to share pictures from camera',
  );
  requestPermissionsAndroid(permissions, pick).catch(() => undefined);
}

interface Upload {
  kind: 'photo' | 'video';
  cancel: () => void;
}

/** The way of a photo or a video from the device into a chat. */
export function useMediaUpload(submit: SubmitMessage) {
  const dispatch = useAppDispatch();
  const [uploads, setUploads] = useState<readonly Upload[]>([]);

  async function sendMedia(media: PickedMedia) {
    const controller = new AbortController();
    const upload: Upload = { kind: getMediaKind(media), cancel: () => controller.abort() };
    setUploads((others) => [...others, upload]);
    const attachment = await dispatch(uploadMedia(media, controller.signal));
    setUploads((all) => all.filter((one) => one !== upload));
    if (attachment) submit(null, attachment);
  }

  return {
    chooseMedia: () => chooseFromLibrary(sendMedia),
    sendMedia,
    upload: uploads[0] as Upload | undefined,
  };
}
