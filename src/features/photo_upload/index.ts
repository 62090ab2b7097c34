/*
 * Carries a photo through permissions, picker and upload for a caller who gets a url or undefined.
 * The hook holds the abort controller of the running upload, and its presence is what
 * `isUploading` reports. Errors on the way become toasts here, so the caller need not report them.
 */
import { useState } from 'react';
import { logException } from '@/core/crash';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { type PermissionRequest, requestPermissionsAndroid } from '@/core/prompts';
import { useAppDispatch } from '@/core/store';
import { pickSquarePicture } from '@/platform/picture_picker';
import { resizeAndUploadFileMobile } from '@/state/upload';

const ANDROID_13 = 33;

/**
 * The version ranges meet without overlap: external storage up to 32, the two media permissions
 * from 33 on, the camera without a limit.
 */
export const listMediaPermissions = (cameraMessage: string): PermissionRequest[] => [
  {
    permission: 'READ_MEDIA_IMAGES',
    minAndroidVersion: ANDROID_13,
    neverAskAgainMessage: 'Allow Image Upload permissions to share images',
  },
  {
    permission: 'READ_MEDIA_VIDEO',
    minAndroidVersion: ANDROID_13,
    neverAskAgainMessage: 'Allow Video Upload permissions to share videos',
  },
  { permission: 'CAMERA', neverAskAgainMessage: cameraMessage },
  {
    permission: 'READ_EXTERNAL_STORAGE',
    maxAndroidVersion: ANDROID_13 - 1,
    neverAskAgainMessage: 'Allow Storage permissions to upload videos',
  },
];

/** Whether the user lets the app at their photos; what they have blocked is explained. */
export async function requestPhotoPermissions(): Promise<boolean> {
  const statuses = await requestPermissionsAndroid(
    listMediaPermissions(localize(KEYS.common.permissions.camera)),
  );
  // One refusal is enough for false. An empty answer counts as granted, since `every` holds for an
  // empty list.
  return Object.values(statuses).every((status) => status === 'granted');
}

async function pickPhoto(side: number): Promise<string | undefined> {
  if (await requestPhotoPermissions()) return pickSquarePicture(side);
}

/**
 * Typed as undefined, so that a caller can show the toast and give nothing back in one expression.
 */
function reportFailure(text: string): undefined {
  showToast({ text, icon: 'error' });
}

/**
 * The way from the device's photos to an avatar's address: permissions, pick, crop, upload.
 * `choosePhoto` gives nothing when the user backs out or cancels, or after it has said what went wrong.
 */
export function usePhotoUpload(side = 400) {
  const dispatch = useAppDispatch();
  const [upload, setUpload] = useState<AbortController>();

  async function choosePhoto(): Promise<string | undefined> {
    // Catches a failed permission request as well as a failed picker. A refusal is no error and
    // comes through as undefined, without this toast.
    const photo = await pickPhoto(side).catch((error) => {
      logException(error);
      return reportFailure('Unable to select photo');
    });
    if (!photo) return undefined;
    const controller = new AbortController();
    setUpload(controller);
    const { signal } = controller;
    const answer = await dispatch(
      resizeAndUploadFileMobile(photo, { maxWidth: side, maxHeight: side, signal }),
    ).catch(() => undefined);
    // Cleared before the answer is looked at, so cancelled and failed uploads end the busy state
    // too.
    setUpload(undefined);
    // A cancelled upload shows no failure, and its url is dropped even if the answer had come.
    if (signal.aborted) return;
    return answer?.data?.url ?? reportFailure('Unable to upload photo');
  }

  return { choosePhoto, isUploading: !!upload, cancelUpload: () => upload?.abort() };
}
