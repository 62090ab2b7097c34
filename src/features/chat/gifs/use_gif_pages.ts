/*
 * Loads GIFs page by page through store actions and caches them in the query client. The offset of
 * a page is the count of GIFs before it, and callers get one flat list.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { ApiClient } from '@/core/api';
import { useAppDispatch } from '@/core/store';
import type { ParentType } from '@/state/comment';
import { getTrendingGiphy, searchGiphy } from '@/state/giphy';

const PAGE_SIZE = 25;

/** Topics are public, and get the mildest. */
function getRating(chatType: ParentType, offset: number) {
  if (chatType === 'topic') return 'g';
  return offset === 0 ? 'pg-13' : 'r';
}

/** The GIFs for some words, or without any the trending ones, a page at a time. */
export function useGifPages(chatType: ParentType, words: string) {
  const dispatch = useAppDispatch();
  // " no such " becomes "no+such", and mere spaces count as no words.
  const query = words.trim().replace(/\s/g, '+');
  return useInfiniteQuery(
    {
      queryKey: ['gifs', query, getRating(chatType, 0)],
      async queryFn({ pageParam: offset }) {
        const { links, errors } = await (query
          ? dispatch(searchGiphy(query, getRating(chatType, offset), PAGE_SIZE, offset))
          : dispatch(getTrendingGiphy(offset)));
        // The action reports a failure in its result. Throwing turns it into the query's error
        // state.
        if (!links) throw new Error(errors?.[0]);
        return links;
      },
      initialPageParam: 0,
      // 25 GIFs at offset 25 lead to offset 50. An empty page ends the list, a short one doesn't.
      getNextPageParam: ({ length }, _pages, offset) => (length > 0 ? offset + length : undefined),
      select: ({ pages }) => pages.flat(),
      staleTime: Infinity,
      retry: false,
    },
    ApiClient.Client,
  );
}
