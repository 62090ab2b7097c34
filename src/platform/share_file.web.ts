/** A browser downloads what a phone would share. */
export async function shareTextFile(name: string, text: string): Promise<void> {
  const href = URL.createObjectURL(new Blob([text], { type: 'text/plain' }));
  Object.assign(document.createElement('a'), { href, download: `${name}.txt` }).click();
  setTimeout(() => URL.revokeObjectURL(href));
}
