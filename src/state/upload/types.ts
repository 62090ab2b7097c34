import type { LocalFile } from '@/platform/upload_file';

/** The upload endpoint's answer. It may have refused the file: use it only when it has a `url`. */
export interface UploadAnswer {
  url?: string;
  url_original?: string;
  errors?: unknown;
}

export interface FileRecord {
  file_id: string;
  url: string;
  url_original?: string | null;
  filename: string;
  /** In bytes. */
  filesize: number;
  mimetype?: string | null;
  width?: number | null;
  height?: number | null;
  parent_id: string;
  parent_type: string;
  channel_id?: string | null;
  user_id: string;
  created: number;
}

export type AnyFile = LocalFile | Blob;

// Callers take what they need from the outcome, and so the store keeps nothing of uploads.
declare module '@/core/store/types' {
  interface ActionPayloads {
    'upload/UPLOAD_COMPLETED': { data: UploadAnswer | null };
    'upload/CREATE_UPLOAD_ATTACHMENT_COMPLETED': { file: FileRecord };
    'upload/PREVIEW_FILES': { files: readonly AnyFile[] };
    'upload/SEND_UPLOAD_FILE_MESSAGE': { file: AnyFile; options?: object };
  }
}
