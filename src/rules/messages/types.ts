type Text = string | null;

/** In pixels; a sender writes them as texts. */
export interface MediaSize {
  width?: number | string | null;
  height?: number | string | null;
}

interface NamedPlayer {
  first_name?: Text;
  last_name?: Text;
  position?: Text;
  /** A club's letters; beside a `player`, the club's whole record. */
  team?: Text | object;
}

/** The fields of all kinds of token. */
export interface EmbedData extends MediaSize, NamedPlayer {
  url?: Text;
  url_original?: Text;
  hostname?: Text;
  info?: { title?: Text; description?: Text; site_name?: Text } | null;
  thumbnail?: { url?: Text; url_original?: Text } | null;
  embed?: (MediaSize & { type?: Text; url?: Text; streaming_url?: Text }) | null;
  file?: object | null;
  user_id?: Text;
  real_name?: Text;
  display_name?: Text;
  group?: Text;
  /** Of an invitation or a draft. */
  type?: Text;
  player?: NamedPlayer | null;
}

/** What a token of a text stands for: a link, a person, a player. */
export interface TextEmbed {
  type?: string;
  data?: EmbedData | null;
  file?: { filename?: Text; url?: Text } | null;
}

/** By token: a stored text holds "<token>" in the place of each. */
export type TextEmbeds = Readonly<Partial<Record<string, TextEmbed>>>;
