import type { PickedMedia } from './media_picker';

/** The text inputs of phones take only text. */
export function watchPastedMedia(_input: unknown, _onPaste: (media: PickedMedia) => void) {
  return () => {};
}
