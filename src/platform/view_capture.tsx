import { type Ref, useImperativeHandle, useRef } from 'react';
import { Image, Platform, View, type ViewProps } from 'react-native';

/** A view that can draw itself into a picture file and tells the file's address. */
export interface CapturableView {
  capture: () => Promise<string | undefined>;
}

async function capture(view: View | null): Promise<string | undefined> {
  if (!view) return undefined;
  // In browsers the library brings a whole renderer with it.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { result: Platform.OS === 'web' ? 'data-uri' : 'tmpfile' });
}

/** A plain view whose `ref` takes a picture of it. */
export function ViewCapture({ ref, ...props }: ViewProps & { ref: Ref<CapturableView> }) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({ capture: () => capture(view.current) }), []);
  return <View collapsable={false} ref={view} {...props} />;
}

export interface PixelSize {
  width: number;
  height: number;
}

export const measurePicture = (uri: string) =>
  new Promise<PixelSize>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });
