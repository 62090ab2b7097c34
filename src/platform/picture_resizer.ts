import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { fitWithin, type Resizing } from './picture_resizer_types';

/** Gives the address of a new, smaller picture. Rejects when the old one can't be read. */
export async function resizePicture(uri: string, resizing: Resizing): Promise<string> {
  const { rotation, compressFormat, quality } = resizing;
  const turned = await ImageManipulator.manipulate(uri).rotate(rotation).renderAsync();
  const small = await ImageManipulator.manipulate(turned)
    .resize(fitWithin(turned, resizing))
    .renderAsync();
  const saved = await small.saveAsync({
    format: SaveFormat[compressFormat],
    compress: quality / 100,
  });
  // A photo is tens of megabytes that the script's collector does not see.
  turned.release();
  small.release();
  return saved.uri;
}
