import { StyleSheet, View } from 'react-native';
import {
  type BracketSide,
  type CollegeBracketGame,
  type CollegeTournament,
  findPickedTeam,
  findSides,
  getPickShares,
  isSidePicked,
  type PickedSide,
} from '@/rules/brackets';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { BracketMatchupTeam } from './bracket_matchup_team';
import { nameSide, readSidePicks } from './describe_side';
import type { Place } from './layout';

export interface GameInBracket {
  game: CollegeBracketGame;
  tournament: CollegeTournament;
  picks: ById<PickedSide | undefined>;
}

interface BracketMatchupProps extends GameInBracket {
  place: Place;
  /** Team, or region and seed → how many picked it in this round. */
  counts: Readonly<Record<string, number>> | undefined;
  /** A weekly pool has yet to open it, or no longer takes picks for it. */
  isClosed: boolean;
  onPress?: () => void;
  /** School's name by its letters. */
  nameOf: (team: string | undefined) => string | undefined;
}

/** While nobody has picked the game. */
const EVEN = [50, 50];

const isKnown = ({ team, slot }: BracketSide) => !!team || !!slot;

/** Says all that it shows, in that order, and then which side is chosen. */
function labelGame(
  sides: readonly BracketSide[],
  shares: readonly (number | undefined)[],
  pick: PickedSide | undefined,
): string {
  const lines = sides.map((side, index) => {
    if (!isKnown(side)) return 'to be decided';
    const share = shares[index] === undefined ? '' : ` ${shares[index]}%`;
    return `${side.seed ?? ''} ${nameSide(side)}${share}`;
  });
  const picked = sides.find((side) => isSidePicked(pick, side));
  return lines.join('; ') + (picked ? `, your pick: ${nameSide(picked)}` : '');
}

/** One game of the bracket, with both teams and how many chose them. */
export function BracketMatchup(props: BracketMatchupProps) {
  const styles = themed.useThemedStyles();
  const { game, tournament, picks, place, counts, isClosed, onPress, nameOf } = props;
  const sides = findSides(game, tournament, picks, 'real');
  const areKnown = sides.every(isKnown);
  const shares = areKnown ? (getPickShares(sides, counts) ?? EVEN) : [];
  const pick = picks[game.gameId];
  const sidePicks = readSidePicks(sides, pick);

  const rows = sides.map((side, index) => (
    <BracketMatchupTeam
      key={index === 0 ? 'upper' : 'lower'}
      name={nameSide(side)}
      pick={sidePicks[index]}
      seed={side.seed}
      share={shares[index]}
      team={side.team}
    />
  ));
  // The chosen team has lost before it came here.
  const missing =
    pick && sides.every(({ team }) => team) && sidePicks.includes('none')
      ? nameOf(findPickedTeam(pick, tournament))
      : undefined;
  const canPress = !!onPress && !isClosed;

  return (
    <>
      <View style={[styles.game, place]} testID={canPress ? undefined : game.gameId}>
        {/* The box stays solid: lines run behind it. */}
        <View style={isClosed && styles.closed}>{rows}</View>
        <View style={styles.divider} />
        {/* It lies over the figures, which are no part of its name. */}
        {canPress && (
          <Touchable
            accessibilityLabel={labelGame(sides, shares, pick)}
            onPress={onPress}
            style={StyleSheet.absoluteFill}
            testID={game.gameId}
          />
        )}
      </View>
      {game.round > 1 && missing && (
        <View
          style={[
            styles.missing,
            { left: place.left, top: place.top + place.height, width: place.width },
          ]}
        >
          <AppText numberOfLines={1} style={styles.missingName}>
            {missing}
          </AppText>
        </View>
      )}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  game: {
    position: 'absolute',
    borderRadius: 4,
    borderWidth: 1,
    borderColor: theme.gray500,
    backgroundColor: theme.backgroundCard,
  },
  closed: { opacity: 0.4 },
  divider: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: '50%',
    height: StyleSheet.hairlineWidth,
    backgroundColor: theme.gray500,
  },
  missing: { position: 'absolute', alignItems: 'center' },
  missingName: {
    backgroundColor: theme.backgroundDark,
    ...Fonts.Styles.Caption1Bold,
    color: toLegible('#ff0000', theme.backgroundDark),
    textDecorationLine: 'line-through',
  },
}));
