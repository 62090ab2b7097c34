/*
 * Covers the sheet with a list of champions. An empty query shows the ids from useCandidates, any
 * other one filters the sorted ids of the sport; both give bare ids, and each row looks up its own
 * name. A press hands the champion to onChoose and leaves the search open. Closing is left to
 * onClose, called on cancel and, outside the browser, on the loss of focus.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { OptionPressable } from '@/ui/options';
import { SearchHeader } from '@/ui/search';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ChosenMark } from './chosen_mark';
import { LolChampionFrame } from './lol_champion_frame';
import type { ChampionListProps } from './lol_pick_ban_hero_strip';
import { useCandidates } from './use_champion_choice';

/**
 * These are keys; localize turns them into words at each render.
 */
const texts = KEYS.pickBanModal.search;

interface LolPickBanSearchProps extends ChampionListProps {
  /**
   * Has to unmount the search, which has no hidden state of its own; the query is lost with it.
   */
  onClose: () => void;
}

/** Finds any champion by the beginning of its id, and suggests the usual ones before that. */
export function LolPickBanSearch({ onClose, choice, onChoose, ...list }: LolPickBanSearchProps) {
  const { sport, color, isPick } = list;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const [query, setQuery] = useState('');
  const heroes = useAppSelector(({ hero }) => hero.heroesMap[sport]);
  // The fallback stands outside the selector, where a new array at each run would look like a
  // changed value and cause needless renders.
  const ids = useAppSelector(({ hero }) => hero.sortedHeroes[sport]) ?? [];
  // Runs even while a query hides its result, since a hook can't be called on a condition.
  const candidates = useCandidates(list);
  // Only the query is lowered, so this relies on ids in lower case: "Ahr" becomes "ahr" and finds
  // "ahri". Matches keep the order of the sorted ids. The name isn't searched, so a champion whose
  // id begins otherwise than its name is found by the id alone.
  const shown = query
    ? ids.filter((id) => id.startsWith(query.toLowerCase()))
    : candidates.map(({ heroId }) => heroId);

  // The choice is no part of the list's data, so it goes in as extraData; without that, rows
  // already drawn could keep an old mark. Handled taps reach a row while the keyboard is up,
  // instead of merely putting it away, which would take the focus and close the search.
  return (
    <View style={styles.overlay}>
      <SearchHeader
        alwaysShowCancel
        autoCapitalize="none"
        autoFocus
        backgroundColor={theme.backgroundDark}
        isShowKeyboard
        // In a browser, a press on a row takes the focus as well.
        onBlur={Platform.OS === 'web' ? undefined : onClose}
        onCancel={onClose}
        onSearch={setQuery}
        paddingHorizontal={16}
        placeholder={localize(texts.placeholder)}
        // Without the focus, the search is over.
        submitBehavior="submit"
        textInputBackgroundColor={theme.backgroundCard}
        tintColor={theme.primaryText}
        type="dark"
      />
      <AppText role="heading" style={styles.title}>
        {localize(query ? texts.results : texts.suggestions).toUpperCase()}
      </AppText>
      <FlashList
        contentContainerStyle={styles.list}
        data={shown}
        extraData={choice}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(id) => id}
        ListEmptyComponent={query ? <EmptyView icon="search" title={localize(texts.none)} /> : null}
        renderItem={({ item: heroId }) => {
          const isChosen = heroId === choice;
          // Can be missing for a suggested id that the hero map doesn't hold. The row then shows
          // the id, and onChoose gets no name.
          const heroName = heroes?.[heroId]?.name;
          return (
            <OptionPressable
              onPress={() => onChoose({ heroId, heroName })}
              selected={isChosen}
              style={styles.row}
            >
              <LolChampionFrame
                color={isChosen ? color : undefined}
                heroId={heroId}
                isCrossed={isChosen && !isPick}
                size={46}
                sport={sport}
              />
              <AppText style={styles.name}>{heroName ?? heroId}</AppText>
              <ChosenMark color={color} isChosen={isChosen} size={24} />
            </OptionPressable>
          );
        }}
        renderScrollComponent={DragScrollView}
      />
    </View>
  );
}

/**
 * The overlay fills its parent, which therefore sets the height of the search. Hiding the overflow
 * cuts the header and the rows at the rounded top corners.
 */
const themed = createThemedStyleSheet((theme) => ({
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  title: {
    ...Fonts.Styles.Menu,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 4,
    color: theme.secondaryText,
  },
  // So that the last one can be scrolled above the keyboard.
  list: { paddingBottom: 400 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 62,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: theme.backgroundCard,
  },
  name: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
}));
