/** An address that has been typed to its end: a blank follows, or it was pasted in one piece. */
const FINISHED = /(^|\s)(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])(\s)/i;
const PASTED = /(^|\s)(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])(\s|$)/i;

/** Takes the first link out of what was typed. It then stands below the words, as its preview. */
export function takeLink(text: string, before: string): { text: string; link?: string } {
  const [whole, start, link, end] =
    (text.length > before.length + 1 ? PASTED : FINISHED).exec(text) ?? [];
  if (!whole || !link) return { text };
  return { text: text.replace(whole, () => start || end), link };
}
