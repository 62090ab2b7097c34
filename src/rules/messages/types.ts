type Text = string | null;

/** What a token of a text stands for: a link, a person, a player. */
export interface TextEmbed {
  type?: string;
  data?: {
    hostname?: Text;
    info?: { title?: Text; description?: Text; site_name?: Text } | null;
    embed?: { type?: Text } | null;
    real_name?: Text;
    display_name?: Text;
    group?: Text;
    player?: { first_name?: Text; last_name?: Text } | null;
  } | null;
  file?: { filename?: Text; url?: Text } | null;
}

/** By token: a stored text holds "<token>" in the place of each. */
export type TextEmbeds = Readonly<Partial<Record<string, TextEmbed>>>;
