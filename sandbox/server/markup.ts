/** Makes a value safe between the tags or in an attribute of a page or a drawing. */
export const escapeText = (text: unknown) =>
  String(text).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
