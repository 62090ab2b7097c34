const listeners = new Set<(link: string) => void>();

/** A page is given its link in its address, as `?link=…`; a reload does not bring it again. */
export async function getInitialLink(): Promise<string | undefined> {
  const link = new URLSearchParams(location.search).get('link') ?? undefined;
  if (link !== undefined) history.replaceState(history.state, '', location.pathname);
  return link;
}

export function subscribeToLinks(listener: (link: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function openOwnLink(link: string): void {
  for (const listener of listeners) listener(link);
}
