const listeners = new Set<(link: string) => void>();

let initialLink: string | undefined;

/** A page is given its link in its address, as `?link=…`; a reload does not bring it again. */
export async function getInitialLink(): Promise<string | undefined> {
  initialLink = new URLSearchParams(location.search).get('link') ?? undefined;
  if (initialLink !== undefined) history.replaceState(history.state, '', location.pathname);
  return initialLink;
}

export function dropFollowedLink(): void {}

/** Has the next reload bring it again after all. */
export function keepInitialLink(): void {
  if (initialLink === undefined) return;
  history.replaceState(history.state, '', `?link=${encodeURIComponent(initialLink)}`);
}

export function subscribeToLinks(listener: (link: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function openOwnLink(link: string): void {
  for (const listener of listeners) listener(link);
}
