import config from '@/core/config';
import type { LocalFile } from '@/platform/upload_file';
import { renewSession } from './failures';
import { getIdentificationHeaders } from './identification';
import { noteUnderWay, parseBody, requestTimeLimits } from './request_client';
import type { AnyBody } from './types';

export interface UploadOptions {
  size?: { maxWidth: number; maxHeight: number };
  /** Gives the upload up, which then rejects. */
  signal?: AbortSignal;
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

const getUploadUrl = () => `${config.app.base_api_url}/upload`;

type Answer = Pick<XMLHttpRequest, 'status' | 'statusText' | 'responseText'>;

/** Gives whatever the server answered; rejects when it did not. */
function send(
  form: FormData,
  headers: Record<string, string>,
  { signal }: UploadOptions,
  onProgress?: (percentage: number) => void,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', getUploadUrl());
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    if (onProgress) {
      request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
        if (lengthComputable) onProgress(Math.round((100 * loaded) / total));
      });
    }
    request.onerror = reject;
    request.onabort = reject;
    request.timeout = requestTimeLimits.upload;
    request.ontimeout = reject;
    request.onload = () => resolve(request);
    const giveUp = () => request.abort();
    signal?.addEventListener('abort', giveUp);
    if (signal?.aborted) return reject(new Error('Given up'));
    // Whoever waits for the file would go on with it in the name of the next user.
    request.onloadend = noteUnderWay(giveUp);
    request.send(form);
  });
}

function isRenewed(answer: Answer, headers: Record<string, string>) {
  const { status, statusText, responseText } = answer;
  const request = { method: 'POST', url: getUploadUrl(), headers } as const;
  return renewSession({ status, statusText, headers: {}, data: parseBody(responseText), request });
}

/** Sends a file and tells its progress in whole percentages. Rejects when it does not arrive. */
export async function upload(
  file: LocalFile | Blob | undefined | null,
  onProgress?: (percentage: number) => void,
  options: UploadOptions = {},
): Promise<UploadResult> {
  if (!file) return { status: 200, statusText: 'OK', data: null };
  const attempt = async (isRepeat: boolean): Promise<Answer> => {
    const headers = getIdentificationHeaders();
    const answer = await send(buildForm(file, options), headers, options, onProgress);
    const mayRepeat = !isRepeat && answer.status === 401 && isRenewed(answer, headers);
    return mayRepeat ? attempt(true) : answer;
  };
  const { status, statusText, responseText } = await attempt(false);
  if (status < 200 || status > 299) return Promise.reject({ responseText, status, statusText });
  return { status, statusText, data: JSON.parse(responseText) };
}
