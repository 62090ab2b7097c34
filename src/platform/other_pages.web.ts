/** Tells of entries that another page of this browser has written, or removed: their text is null. */
export function onStorageChangedElsewhere(
  listener: (key: string | null, text: string | null) => void,
): void {
  window.addEventListener('storage', ({ key, newValue }) => listener(key, newValue));
}
