import { useState } from 'react';
import { asyncAlert, requestPermissionsAndroid } from '@/core/prompts';
import { useAppDispatch } from '@/core/store';
import { listMediaPermissions } from '@/features/photo_upload';
import { type PickedMedia, pickMedia } from '@/platform/media_picker';
import { openAppSettings } from '@/platform/permissions';
import type { SubmitMessage } from '../types';
import { getMediaKind, uploadMedia } from './upload_media';

function explainRefusal(): undefined {
  asyncAlert('Access not allowed', 'Please enable in settings.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open Settings', onPress: openAppSettings },
  ]);
}

/** The way of a photo or a video from the device into a chat. */
export function useMediaUpload(submit: SubmitMessage) {
  const dispatch = useAppDispatch();
  const [uploads, setUploads] = useState<readonly PickedMedia[]>([]);

  async function sendMedia(media: PickedMedia) {
    setUploads((others) => [...others, media]);
    const attachment = await dispatch(uploadMedia(media));
    setUploads((all) => all.filter((one) => one !== media));
    if (attachment) submit(null, attachment);
  }

  async function pick() {
    const media = await pickMedia().catch(explainRefusal);
    if (media) await sendMedia(media);
  }

  function chooseMedia() {
    const permissions = listMediaPermissions(
      'Allow Camera permissions to share pictures from camera',
    );
    requestPermissionsAndroid(permissions, pick).catch(() => undefined);
  }

  return { chooseMedia, sendMedia, uploadingKind: uploads[0] && getMediaKind(uploads[0]) };
}
