/** A browser downloads what a phone would share. */
function download(href: string, name: string): void {
  Object.assign(document.createElement('a'), { href, download: name }).click();
}

export async function shareTextFile(name: string, text: string): Promise<void> {
  const href = URL.createObjectURL(new Blob([text], { type: 'text/plain' }));
  download(href, `${name}.txt`);
  setTimeout(() => URL.revokeObjectURL(href));
}

export const sharePictureFile = async (uri: string, name: string) => download(uri, name);

/** The browser's downloads are the user's own. */
export const deleteSharedFiles = (): void => undefined;
