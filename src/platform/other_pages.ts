/** Phones run the app once; browsers may show it on several pages. */
export function onStorageChangedElsewhere(
  _listener: (key: string | null, text: string | null) => void,
): void {}
