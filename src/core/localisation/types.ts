/** A leaf of the key tree: what callers pass to name a text. */
export interface TextKey {
  readonly _path: string;
}

export type KeyTree<Texts> = {
  readonly [Name in keyof Texts]: Texts[Name] extends string ? TextKey : KeyTree<Texts[Name]>;
};

/** The same texts in another language: none may be missing. */
export type Translation<English> = {
  readonly [Name in keyof English]: English[Name] extends string
    ? string
    : Translation<English[Name]>;
};

/** The texts of one language, nested as their keys are. */
export interface TranslationTable {
  readonly [name: string]: string | TranslationTable;
}
