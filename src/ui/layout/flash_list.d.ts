import '@shopify/flash-list/dist/FlashListProps';

declare module '@shopify/flash-list/dist/FlashListProps' {
  interface FlashListProps<TItem> {
    /** About how high a row is, until some have been measured. Without it, a list guesses 200. */
    estimatedItemSize?: number | ((item: TItem) => number);
  }
}
