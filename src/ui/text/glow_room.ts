/**
 * Of a text of one line with a shadow: what is clipped ends at the padding, and the margin takes back the
 * room that it needs.
 */
export const GLOW_ROOM = { padding: 8, margin: -8, maxWidth: '200%' } as const;
