import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
} from 'expo-image-manipulator';

type Source = Parameters<typeof ImageManipulator.manipulate>[0];

/**
 * Both the picture and what has made it hold tens of megabytes that the script's collector does not
 * see: whoever asks for a picture releases it.
 */
export async function renderPicture(
  source: Source,
  change: (context: ImageManipulatorContext) => void = () => {},
): Promise<ImageRef> {
  const context = ImageManipulator.manipulate(source);
  try {
    change(context);
    return await context.renderAsync();
  } finally {
    context.release();
  }
}
