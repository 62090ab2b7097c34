/*
 * Loads a picture, draws it turned and shrunk onto a canvas, and returns it as a data URL.
 */
import { fitWithin, type Resizing } from './picture_resizer_types';

export async function resizePicture(uri: string, resizing: Resizing): Promise<string> {
  // crossOrigin is assigned before src, as it must be set when loading starts; a canvas with a
  // foreign picture loaded without it refuses toDataURL.
  const picture = Object.assign(new Image(), { crossOrigin: 'anonymous', src: uri });
  await picture.decode();
  const { naturalWidth: width, naturalHeight: height } = picture;
  const angle = (resizing.rotation * Math.PI) / 180;
  const [sine, cosine] = [Math.sin(angle), Math.cos(angle)].map(Math.abs);
  // The box around the turned picture: 400 by 300 at 90 degrees becomes 300 by 400.
  const turned = { width: width * cosine + height * sine, height: width * sine + height * cosine };

  const canvas = Object.assign(document.createElement('canvas'), fitWithin(turned, resizing));
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser draws no pictures.');
  pen.imageSmoothingQuality = 'high';
  pen.translate(canvas.width / 2, canvas.height / 2);
  // The last transformation reaches the picture first: it is turned about its centre, then scaled,
  // then moved to the canvas's middle.
  pen.scale(canvas.width / turned.width, canvas.height / turned.height);
  pen.rotate(angle);
  pen.drawImage(picture, -width / 2, -height / 2);
  return canvas.toDataURL(`image/${resizing.compressFormat.toLowerCase()}`, resizing.quality / 100);
}
