/*
 * Defines the mutation that records an uploaded file. Arguments marked `!` are required, the
 * others optional; the last string lists the fields to return and has to cover `FileRecord`.
 */
import { mutation } from '@/core/api';
import type { FileRecord } from './types';

export const createFileRequest = mutation<
  Omit<FileRecord, 'file_id' | 'user_id' | 'created'>,
  FileRecord
>(
  'create_file',
  {
    url: 'String!',
    parent_id: 'String!',
    parent_type: 'String!',
    filename: 'String!',
    filesize: 'Int!',
    channel_id: 'String',
    height: 'Int',
    width: 'Int',
    mimetype: 'String',
    url_original: 'String',
  },
  'channel_id created file_id filename filesize height mimetype parent_id parent_type url url_original user_id width',
);
