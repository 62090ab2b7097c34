import { Blob } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { Refusal } from '../domain';
import { readBody } from './http';

/** What a browser shows and never runs. */
const ACCEPTED_TYPES =
  /^(image\/(jpeg|png|gif|webp|heic)|video\/(mp4|quicktime|webm)|audio\/(mp4|webm))$/;

export interface StoredFile {
  content: Buffer;
  type: string;
}

/** Uploaded files by id; they live as long as the server. */
export type FileStore = Map<string, StoredFile>;

export async function storeUpload(request: IncomingMessage, files: FileStore, contentUrl: string) {
  const form = await readForm(request);
  const file = form.get('file');
  if (!(file instanceof Blob)) throw new Refusal('There is no file in the upload.', 'no_file');
  if (!ACCEPTED_TYPES.test(file.type)) {
    throw new Refusal(
      'Only pictures, videos and voice notes can be uploaded.',
      'unsupported_type',
      415,
    );
  }
  const id = randomUUID();
  files.set(id, { content: Buffer.from(await file.arrayBuffer()), type: file.type });
  const [width, height] = form.getAll('size[]').map(Number);
  const url = `${contentUrl}/uploads/${id}`;
  return { id, url, url_original: url, mimetype: file.type, filesize: file.size, width, height };
}

/** The part of Node's own form type that is used here; the app's types know another one. */
interface Form {
  get(name: string): unknown;
  getAll(name: string): unknown[];
}

async function readForm(request: IncomingMessage): Promise<Form> {
  const body = await readBody(request);
  const headers = { 'Content-Type': request.headers['content-type'] ?? '' };
  try {
    const form: unknown = await new Response(new Uint8Array(body), { headers }).formData();
    return form as Form;
  } catch {
    throw new Refusal('An upload must be a multipart form.', 'invalid_request');
  }
}
