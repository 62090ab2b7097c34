import { SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { occupyDuring } from '@/utils/occupations';
import { renderPicture } from './render_picture';

/**
 * Lets the user pick a photo and gives the address of a square copy; nothing when they pick none.
 * On phones they choose the square themselves, browsers take the middle. Rejects when it can't be read.
 */
export async function pickSquarePicture(side: number): Promise<string | undefined> {
  const { assets } = await occupyDuring(
    launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsEditing: true,
      aspect: [1, 1],
      quality: 1,
    }),
  );
  if (!assets) return undefined;
  if (!assets[0]) throw new Error('No asset received from image picker');

  const { uri, width, height } = assets[0];
  const cut = Math.min(width, height);
  const [originX, originY] = [width, height].map((length) => Math.floor((length - cut) / 2));
  const square = await renderPicture(uri, (picture) =>
    picture
      .crop({ originX, originY, width: cut, height: cut })
      .resize({ width: side, height: side }),
  );
  const saved = await square.saveAsync({ format: SaveFormat.PNG }).finally(() => square.release());
  return saved.uri;
}
