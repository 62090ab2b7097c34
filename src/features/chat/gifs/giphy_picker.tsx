/*
 * Lets the user find a GIF by typing, by a tab or among the trending ones, and sends it after a
 * question. `selected` and `searchText` decide together what is shown: a tab with an own list
 * shows that list, and otherwise `FoundGifs` loads pages for the search text, where an empty text
 * means trending. Typing reaches `searchText` after a pause, tabs reach it at once. Both ways end
 * in `choose`.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { ask } from '@/core/message_bus';
import { appStore, useAppDispatch } from '@/core/store';
import type { ParentType } from '@/state/comment';
import { addGiphyRecent, type GifRecord } from '@/state/giphy';
import { OutlineButton } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { Center, FlexFill } from '@/ui/layout';
import { SearchHeader } from '@/ui/search';
import { useAppTheme } from '@/ui/theme';
import { debounce } from '@/utils/time_windows';
import { ChatText } from '../row/chat_text';
import type { SubmitMessage } from '../types';
import { GiphyList } from './giphy_list';
import { GIF_TABS, type GifTab, GiphyTabButton } from './giphy_tab_button';
import { useGifPages } from './use_gif_pages';

interface GiphyPickerProps {
  chatType: ParentType;
  modalHeight: number;
  onSubmit: SubmitMessage;
  onClose: () => void;
}

/** One of the user's own lists, as it was when its tab was chosen: no GIF leaves under the thumb. */
interface OwnList {
  gifs: readonly GifRecord[];
  emptyMessage: string;
}

/**
 * Reads the store once, without subscribing, which is what keeps the list still while stars
 * change. The word tabs have no list and get undefined.
 */
function readOwnList(tab: GifTab): OwnList | undefined {
  const { favorites, recents } = appStore.getState().giphy;
  if (tab === 'Recent') return { gifs: recents, emptyMessage: 'No recents' };
  return tab === 'Favorite' ? { gifs: favorites, emptyMessage: 'No favorites' } : undefined;
}

/**
 * Milliseconds without a further key before a search is made.
 */
const TYPING_PAUSE = 300;

export function GiphyPicker({ chatType, modalHeight, onSubmit, onClose }: GiphyPickerProps) {
  const dispatch = useAppDispatch();
  const { backgroundCard, backgroundDark } = useAppTheme();
  const [selected, setSelected] = useState<{ tab: GifTab; list?: OwnList }>();
  const [searchText, setSearchText] = useState('');
  // Kept in state so that all renders share one timer. A new one each time would let every key
  // through as its own search.
  const [searchSoon] = useState(() => debounce(TYPING_PAUSE, setSearchText));
  const [isShowKeyboard, setIsShowKeyboard] = useState(false);
  // The field keeps its own text, so a tab gives it another by drawing it afresh.
  const [tabPresses, setTabPresses] = useState(0);

  // The pending text has to be cancelled first, or it would arrive later and replace the one set
  // here.
  function searchNow(text: string) {
    searchSoon.cancel();
    setSearchText(text);
  }

  // Pressing the chosen tab again leaves it. So `happy` searches for "happy", a second press goes
  // back to trending, and `Recent` clears the words because it shows a stored list.
  function pressTab(tab: GifTab) {
    const isLeaving = tab === selected?.tab;
    const list = readOwnList(tab);
    setSelected(isLeaving ? undefined : { tab, list });
    searchNow(isLeaving || list ? '' : tab);
    setIsShowKeyboard(false);
    setTabPresses(tabPresses + 1);
  }

  // Typing leaves any tab at once, though its words are searched only after the pause. An emptied
  // field doesn't wait.
  function type(text: string) {
    setSelected(undefined);
    if (text) searchSoon(text);
    else searchNow('');
  }

  async function choose(gif: GifRecord) {
    // Nothing is stored or sent before the answer, and a refusal leaves the picker open as it was.
    if (!(await ask({ title: 'Send GIF', confirm: 'Send' }))) return;
    dispatch(addGiphyRecent(gif));
    onSubmit(null, { type: 'giphy', data: gif });
    onClose();
  }

  // The content is keyed by tab and words, so another choice mounts a new list that starts at its
  // top.
  return (
    <View style={{ height: modalHeight, flexShrink: 1 }}>
      <SearchHeader
        autoCapitalize="none"
        backgroundColor={backgroundCard}
        isShowKeyboard={isShowKeyboard}
        key={tabPresses}
        onBlur={() => !searchText && setIsShowKeyboard(false)}
        onCancel={() => setIsShowKeyboard(false)}
        onFocus={() => setIsShowKeyboard(true)}
        onSearch={type}
        paddingHorizontal={14}
        placeholder="Search"
        textInputBackgroundColor={backgroundDark}
        type="dark"
        value={searchText}
      />
      <View>
        <ScrollView
          contentContainerStyle={styles.tabs}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
        >
          {(Object.keys(GIF_TABS) as GifTab[]).map((tab) => (
            <GiphyTabButton
              key={tab}
              name={tab}
              onPress={() => pressTab(tab)}
              selected={tab === selected?.tab}
            />
          ))}
        </ScrollView>
      </View>
      <FlexFill key={`${selected?.tab} ${searchText}`}>
        {selected?.list ? (
          <GiphyList {...selected.list} onChoose={choose} />
        ) : (
          <FoundGifs chatType={chatType} onChoose={choose} words={searchText} />
        )}
      </FlexFill>
      <ChatText isQuiet look="label" style={styles.credit}>
        POWERED BY GIPHY
      </ChatText>
    </View>
  );
}

/**
 * Kept apart from the picker so that no request is made while one of the own lists is shown.
 */
function FoundGifs(props: {
  chatType: ParentType;
  words: string;
  onChoose: (gif: GifRecord) => void;
}) {
  const { mint } = useAppTheme();
  const pages = useGifPages(props.chatType, props.words);
  const { data, isFetching, isError, hasNextPage, fetchNextPage } = pages;
  // Only the first page takes the whole space for loading or failure. Once there are GIFs they
  // stay, and the footer tells of later pages.
  if (!data) return isFetching ? <LoadingView /> : <FailedView onRetry={() => pages.refetch()} />;
  const footer = (
    <Center style={styles.footer}>
      {isFetching && (
        <ActivityIndicator accessibilityLabel={localize(KEYS.feedback.loading)} color={mint} />
      )}
      {!isFetching && isError && (
        <OutlineButton
          height={36}
          onPress={() => fetchNextPage()}
          text={localize(KEYS.feedback.tryAgain)}
        />
      )}
    </Center>
  );
  // Reaching the end asks for a page only when none is on its way and the last one didn't fail.
  // After a failure the button in the footer has to be pressed, so scrolling doesn't repeat a
  // failing request.
  return (
    <GiphyList
      emptyMessage="No GIFs found"
      gifs={data}
      ListFooterComponent={hasNextPage ? footer : undefined}
      onChoose={props.onChoose}
      onEndReached={() => !isFetching && !isError && hasNextPage && fetchNextPage()}
    />
  );
}

const styles = StyleSheet.create({
  tabs: { gap: 8, paddingHorizontal: 14, paddingTop: 2, paddingBottom: 8 },
  footer: { height: 56 },
  credit: { alignSelf: 'flex-end', flexShrink: 0, marginVertical: 6, marginRight: 14 },
});
