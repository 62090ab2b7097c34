/** Hears how much of the text's width there is room for: 1 where that is unknown. */
export type OnTextOverflow = (share: number) => void;
