import { SaveFormat } from 'expo-image-manipulator';
import { fitWithin, type Resizing } from './picture_resizer_types';
import { renderPicture } from './render_picture';

/** Gives the address of a new, smaller picture. Rejects when the old one can't be read. */
export async function resizePicture(uri: string, resizing: Resizing): Promise<string> {
  const { rotation, compressFormat, quality } = resizing;
  const turned = await renderPicture(uri, (picture) => picture.rotate(rotation));
  const small = await renderPicture(turned, (picture) =>
    picture.resize(fitWithin(turned, resizing)),
  ).finally(() => turned.release());
  const saved = await small
    .saveAsync({ format: SaveFormat[compressFormat], compress: quality / 100 })
    .finally(() => small.release());
  return saved.uri;
}
