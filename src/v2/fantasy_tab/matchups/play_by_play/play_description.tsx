/*
 * Renders a play's text with the followed players' names set apart, and the small coloured tag
 * beside it. The description is cut at a mark put around each name, so that names fall on the odd
 * pieces and get their own style. Which of them are the viewer's comes from the store, by
 * comparing the week's owners with his roster.
 */
import type { StyleProp, TextStyle } from 'react-native';
import type { Play } from '@/core/services';
import { useAppSelectorShallowEqual } from '@/core/store';
import { getPlayByPlayTag, type NamedInPlay } from '@/rules/games';
import { getLeagueOwnedPlayersForRound, getMyRosterId } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor } from '@/ui/theme';

export interface PlayDescriptionProps {
  leagueId: string;
  week: number;
  play: Play;
  /**
   * The names must be spelt as in the description, as they are searched for literally; one that
   * isn't found changes nothing, and only the first occurrence is marked.
   */
  named: NamedInPlay[];
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/**
 * Line breaks in the description become spaces first, so the marks are the only ones left. "Al
 * Ames runs" splits into an empty piece, "Al Ames" and " runs", with the name at index 1.
 */
const MARK = '\n';

/** What happened, with the matchup's players in bold and the viewer's own in colour. */
export function PlayDescription({ leagueId, week, play, named, ...text }: PlayDescriptionProps) {
  const styles = themed.useThemedStyles();
  // The selector builds a new array at each run; the shallow comparison keeps equal contents from
  // rendering the text again. Without a roster of his own the viewer gets no names, where two
  // undefined ids would otherwise match.
  const ownNames = useAppSelectorShallowEqual((state) => {
    const owners = getLeagueOwnedPlayersForRound(state, leagueId, week);
    const myRosterId = getMyRosterId(state, leagueId);
    return named.flatMap(({ player, name }) =>
      myRosterId && owners[player.player_id]?.roster_id === myRosterId ? name : [],
    );
  });
  // Every second piece is a name.
  const pieces = named
    .reduce(
      (marked, { name }) => marked.replace(name, () => MARK + name + MARK),
      play.metadata?.description?.replaceAll(MARK, ' ') ?? '',
    )
    .split(MARK);

  return (
    <AppText {...text} style={[styles.description, text.style]}>
      {pieces.map((piece, index) => (
        <AppText
          inheritStyles
          key={index}
          style={index % 2 === 1 && [styles.name, ownNames.includes(piece) && styles.own]}
        >
          {piece}
        </AppText>
      ))}
    </AppText>
  );
}

export function PlayTag({ play }: { play: Play }) {
  const styles = themed.useThemedStyles();
  const { tag, tagColor = '' } = getPlayByPlayTag(play.metadata);
  // A play without a tag takes no room, not even an empty coloured box.
  if (!tag) return null;
  return (
    <AppText color={getLabelColor(tagColor)} style={[styles.tag, { backgroundColor: tagColor }]}>
      {tag}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  description: { ...Fonts.Styles.Body2, lineHeight: 19, color: theme.gray200 },
  name: { fontFamily: Fonts.INTER_SEMIBOLD, color: theme.white },
  own: { color: theme.yellow },
  tag: {
    ...Fonts.Styles.Overline,
    paddingHorizontal: 6,
    lineHeight: 18,
    borderRadius: 6,
    overflow: 'hidden',
  },
}));
