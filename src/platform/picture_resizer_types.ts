export interface Resizing {
  maxWidth: number;
  maxHeight: number;
  compressFormat: 'JPEG' | 'PNG' | 'WEBP';
  /** From 1 to 100. */
  quality: number;
  /** Degrees, clockwise. */
  rotation: number;
}

interface Size {
  width: number;
  height: number;
}

/** Of the same proportions, and never larger than it was. */
export function fitWithin({ width, height }: Size, { maxWidth, maxHeight }: Resizing): Size {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  const shrink = (length: number) => Math.max(1, Math.round(length * scale));
  return { width: shrink(width), height: shrink(height) };
}
