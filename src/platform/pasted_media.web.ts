import type { PickedMedia } from './media_picker';

/** Reports each picture that is pasted into an input, until the function that it gives is called. */
export function watchPastedMedia(input: unknown, onPaste: (media: PickedMedia) => void) {
  const element = input as HTMLElement | null;
  const take = async (event: ClipboardEvent) => {
    const file = event.clipboardData?.files[0];
    if (!file?.type.startsWith('image/')) return;
    event.preventDefault();
    const { width, height } = await createImageBitmap(file).catch(() => ({ width: 0, height: 0 }));
    onPaste({ uri: URL.createObjectURL(file), mimeType: file.type, width, height });
  };
  element?.addEventListener('paste', take);
  return () => element?.removeEventListener('paste', take);
}
