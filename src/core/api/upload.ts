import config from '@/core/config';
import type { LocalFile } from '@/platform/upload_file';
import { getIdentificationHeaders } from './identification';
import { requestTimeLimits } from './request_client';
import type { AnyBody } from './types';

export interface UploadOptions {
  size?: { maxWidth: number; maxHeight: number };
}

export interface UploadResult {
  status: number;
  statusText: string;
  data: AnyBody;
}

function buildForm(file: LocalFile | Blob, { size }: UploadOptions): FormData {
  const form = new FormData();
  form.append('file', file as Blob);
  if (size) {
    form.append('size[]', String(size.maxWidth));
    form.append('size[]', String(size.maxHeight));
  }
  return form;
}

/** Sends a file and tells its progress in whole percentages. Rejects when it does not arrive. */
export function upload(
  file: LocalFile | Blob | undefined | null,
  onProgress?: (percentage: number) => void,
  options: UploadOptions = {},
): Promise<UploadResult> {
  if (!file) return Promise.resolve({ status: 200, statusText: 'OK', data: null });

  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', `${config.app.base_api_url}/upload`);
    for (const [name, value] of Object.entries(getIdentificationHeaders())) {
      request.setRequestHeader(name, value);
    }
    if (onProgress) {
      request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
        if (lengthComputable) onProgress(Math.round((100 * loaded) / total));
      });
    }
    request.onerror = reject;
    request.onabort = reject;
    request.timeout = requestTimeLimits.upload;
    request.ontimeout = reject;
    request.onload = () => {
      const { status, statusText, responseText } = request;
      if (status < 200 || status > 299) return reject({ responseText, status, statusText });
      try {
        resolve({ status, statusText, data: JSON.parse(responseText) });
      } catch (failure) {
        reject(failure);
      }
    };
    request.send(buildForm(file, options));
  });
}
