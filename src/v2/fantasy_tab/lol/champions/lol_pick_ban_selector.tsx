/*
 * Puts the sheet for a pick or a ban together. One hook loads the player, the champions and the
 * stats, another holds and saves the choice. The strip and the search get that choice and its
 * setter from one shared object, so what is chosen in either shows in both and in the header.
 * Until the champions are there, a spinner or a retry stands in for all of it. Choosing doesn't
 * close the sheet; that is left to the card.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { LolPlayerSummary } from '@/features/player_card/lol/lol_player_summary';
import { getPlayerName } from '@/rules/players';
import { getHeroNameFromId } from '@/state/hero';
import type { Player } from '@/state/player';
import { IconButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useKeyboardHeight } from '@/ui/hooks';
import { Row, ShownOnceLoaded } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { SheetCard } from '@/ui/sheets';
import { AutoShrinkText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';
import { LolChampionFrame } from './lol_champion_frame';
import { LolPickBanHeroStrip } from './lol_pick_ban_hero_strip';
import { LolPickBanPlayerBar } from './lol_pick_ban_player_bar';
import { LolPickBanSearch } from './lol_pick_ban_search';
import { type ChampionPlace, useChampionChoice, useChampionSheet } from './use_champion_choice';

const SPACE_ABOVE = 70;

/** Picks a champion for the user's player of a position, or bans one for the opponent's. */
export function LolPickBanSelector(props: ChampionPlace & { onClose: () => void }) {
  const { onClose, ...place } = props;
  const { leagueId, playerId, isPick } = place;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const [isSearching, setIsSearching] = useState(false);
  // Gets the whole place, since the week and the position are part of what is loaded, besides the
  // player.
  const sheet = useChampionSheet(place);
  const { sport, player, season, previousSeason, loading, retry } = sheet;
  // Tells a failed load from a finished one by what is held, not by an error. If only the stats
  // fail, the sheet still opens, as the champions are enough to choose from.
  const hasNothing = useAppSelector(({ hero }) => !hero.heroesMap[sport]);
  // Has to stay above the early return, as do the other hooks, or their order would change once
  // the load ends.
  const [choice, choose] = useChampionChoice(place);
  const { keyboardHeight } = useKeyboardHeight();
  // In a window 800 high with a keyboard of 300, the sheet gets 800 - 70 - 300 = 430, so its lower
  // end stays clear of the keyboard while the search is typed in.
  const height = useWindowDimensions().height - SPACE_ABOVE - keyboardHeight;
  // Shared by the header, the strip and the search, so that all three show the side in the same
  // colour.
  const look = { sport, isPick, color: isPick ? theme.mint : theme.salmon };

  // Loading is asked first: champions held from before don't open the sheet while the rest is on
  // its way. The retry shows only when the load is over and there are still none.
  if (loading || hasNothing) {
    // As high as the full sheet, so nothing jumps when the content takes its place.
    return (
      <View style={{ height }}>
        <SheetCard onClose={onClose}>
          {loading ? <LoadingView /> : <FailedView onRetry={retry} />}
        </SheetCard>
      </View>
    );
  }
  // Holds all that the two lists have in common. The sheet's onClose is kept out of it, because
  // the search gets one that closes only the search.
  const list = { ...place, ...look, season, choice, onChoose: choose };
  // The search follows the card, so it is drawn over it and fills this view's height. The card
  // stays mounted beneath, and keeps its scroll position until the search is closed.
  return (
    <View style={{ height }}>
      <SheetCard
        heading={
          <Header {...look} choice={choice} onSearch={() => setIsSearching(true)} player={player} />
        }
        onClose={onClose}
      >
        <DragScrollView style={styles.body}>
          <LolPickBanHeroStrip {...list} />
          <LolPickBanPlayerBar player={player} sport={sport} />
          <ShownOnceLoaded>
            <LolPlayerSummary
              playerId={playerId}
              sport={sport}
              season={season}
              previousSeason={previousSeason}
              leagueId={leagueId}
              hideHighlights
              style={styles.summary}
            />
          </ShownOnceLoaded>
        </DragScrollView>
      </SheetCard>
      {isSearching && <LolPickBanSearch {...list} onClose={() => setIsSearching(false)} />}
    </View>
  );
}

interface HeaderProps {
  sport: string;
  isPick: boolean;
  color: string;
  player: Player;
  /**
   * Without it the frame is empty and the title is the general one.
   */
  choice?: string;
  onSearch: () => void;
}

/** The choice in words, and whom it is about. */
function Header({ sport, isPick, color, player, choice, onSearch }: HeaderProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const heroName = useAppSelector((state) => getHeroNameFromId(state, sport, choice));
  const texts = KEYS.pickBanModal[isPick ? 'pick' : 'ban'];
  // The title hangs on the name, not on the choice: a chosen champion whose name isn't found
  // leaves the general title. Below, the title is also the key of its text, so each new one mounts
  // afresh and no size shrunk for a long name is carried over to a short one.
  const title = heroName ? localize(texts.confirm, { heroName }) : localize(texts.header);
  // Only the parts that are there get joined, so a player without a team has no dash after his
  // position.
  const place = [getTextForPosition(player.position ?? ''), player.team].filter(Boolean);
  // A pick stays quiet until a champion is chosen, while a ban has its colour and stroke from the
  // start, even through an empty frame. The photo is a sibling of the frame, which hides its
  // overflow and would cut off the part that sticks out.
  return (
    <Row style={styles.header}>
      <View>
        <LolChampionFrame
          color={choice || !isPick ? color : undefined}
          heroId={choice}
          isCrossed={!isPick}
          isRound
          size={36}
          sport={sport}
        />
        <View style={styles.photo}>
          <PlayerImage
            hideTeamLogo
            playerId={player.player_id}
            sport={sport}
            team={player.team ?? undefined}
            usePhoto
            width={17}
          />
        </View>
      </View>
      <View style={styles.texts}>
        <AutoShrinkText key={title} role="heading" style={styles.title} text={title} />
        <TightText style={styles.detail}>
          {[getPlayerName(player), place.join(' - ')].join(' • ')}
        </TightText>
      </View>
      <IconButton
        color={primaryText}
        label={localize(KEYS.navigation.search)}
        name="search"
        onPress={onSearch}
        size={24}
      />
    </Row>
  );
}

/**
 * With its border, the photo is 17 + 2 = 19 wide, so a radius of 10 is more than half of that and
 * makes the corners fully round. The minimum width of 0 lets a long title shrink in place of
 * pushing the search button out.
 */
const themed = createThemedStyleSheet((theme) => ({
  body: { flex: 1 },
  summary: { paddingTop: 16, paddingBottom: 24 },
  header: { gap: 12 },
  photo: {
    position: 'absolute',
    right: -5,
    bottom: -3,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.backgroundDark,
  },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
}));
