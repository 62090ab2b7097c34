/*
 * Renders the final as one pressable box, from top to bottom: a team, the band for the winner, the
 * other team and the tiebreaker. Sides and their pick marks come as two lists in the same order,
 * matched by index. The winner is read from the tournament alone, so the band shows the real
 * result and not the entry's pick.
 */
import { View } from 'react-native';
import { CHAMPIONSHIP_ID, findBracketWinner, findSides } from '@/rules/brackets';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor } from '@/ui/theme';
import type { GameInBracket } from './bracket_matchup';
import { BracketMatchupTeam } from './bracket_matchup_team';
import { nameSide, readSidePicks } from './describe_side';
import type { Place } from './layout';
import { SchoolLogo } from './school_logo';

interface ChampionshipBoxProps extends GameInBracket {
  place: Place;
  /**
   * Zero reads like undefined: both show that there is no tiebreaker yet.
   */
  tiebreaker: number | undefined;
  /**
   * Also called with undefined while there is no winner, so it must return an object even then.
   */
  schoolOf: (team: string | undefined) => { name?: string; color: string };
  onPress: () => void;
}

/** The final: its two teams, its winner between them, and the entry's guess of their points. */
export function ChampionshipBox(props: ChampionshipBoxProps) {
  const { game, tournament, picks, place, tiebreaker, schoolOf, onPress } = props;
  const styles = themed.useThemedStyles();
  const sides = findSides(game, tournament, picks, 'real');
  const sidePicks = readSidePicks(sides, picks[game.gameId]);
  const winner = findBracketWinner(CHAMPIONSHIP_ID, tournament)?.team;
  // The band needs both a winner and a name; without either it stays empty in the card's colour.
  const { name, color } = schoolOf(winner);

  // Taken apart into two elements so that the band can stand between them. No share is passed, so
  // these lines show no per cent.
  const [upper, lower] = sides.map((side, index) => (
    <View key={index === 0 ? 'upper' : 'lower'} style={styles.side}>
      <BracketMatchupTeam
        name={nameSide(side)}
        pick={sidePicks[index]}
        seed={side.seed}
        team={side.team}
      />
    </View>
  ));
  return (
    <Touchable onPress={onPress} style={[styles.box, place]} testID={CHAMPIONSHIP_ID}>
      {upper}
      <Row style={[styles.band, winner && name ? { backgroundColor: color } : undefined]}>
        {winner && name && (
          <>
            <SchoolLogo color={color} size={28} team={winner} />
            <AppText numberOfLines={1} style={[styles.winner, { color: getLabelColor(color) }]}>
              {name}
            </AppText>
          </>
        )}
      </Row>
      {lower}
      <AppText style={styles.tiebreaker}>
        {tiebreaker ? `Tiebreaker: ${tiebreaker}` : 'No tiebreaker yet'}
      </AppText>
    </Touchable>
  );
}

/**
 * Up to the tiebreaker's text the parts take 6 + 23 + 43 + 23 + 6 = 101, without the border. The
 * height comes from place and the overflow is hidden, so a lower box would cut that text off.
 */
const themed = createThemedStyleSheet((theme) => ({
  box: {
    position: 'absolute',
    alignItems: 'center',
    paddingTop: 6,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.gray500,
    backgroundColor: '#252e40',
    overflow: 'hidden',
  },
  side: { width: 121 },
  band: {
    height: 43,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    backgroundColor: theme.backgroundCard,
  },
  winner: { ...Fonts.Styles.Body3Bold, flexShrink: 1 },
  tiebreaker: { ...Fonts.Styles.Body3, marginTop: 6, color: theme.secondaryText },
}));
