/** A file as phones name it; browsers hand over the file itself. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** What a form takes for a file on the device. Phones send straight from its address. */
export const openForUpload = async (file: LocalFile): Promise<LocalFile | Blob> => file;
