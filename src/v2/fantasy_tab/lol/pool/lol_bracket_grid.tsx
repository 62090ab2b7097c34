/*
 * Draws playoff matches as a wrapping grid of cards, each with its two teams, the entry's pick and
 * the result once there is one. The matches come ready from `useLolBracket`; the grid adds only
 * whether a press leads anywhere, which is so for the user's own entry alone. A press opens the
 * picking modal at the slot of that match. `Match` keeps no state: the title, spoken label, marks
 * and muted colours are worked out from the match at each render.
 */
import { StyleSheet, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { TeamLogo } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useIsOwnEntry } from '../../brackets/use_bracket';
import { useLeagueSport } from '../../hooks';
import { type LolBracketMatch, useLolBracket } from './use_lol_bracket';

/**
 * The keys are the values of a match's `bracket`, by which `nameMatch` looks the words up, so the
 * two must stay in step.
 */
const BRACKETS = { UPPER: 'Upper', LOWER: 'Lower', FINAL: 'Final' };

/**
 * Bracket UPPER in round 2 becomes "Upper · Round 2". The final goes without a round.
 */
const nameMatch = ({ bracket, round }: LolBracketMatch) =>
  bracket === 'FINAL' ? BRACKETS.FINAL : `${BRACKETS[bracket]} · Round ${round}`;

interface LolBracketGridProps {
  leagueId: string;
  /** Without an entry it shows the playoffs alone. */
  rosterId?: number;
}

/** The eight matches of the playoffs with an entry's picks, two by two. The owner picks at a press. */
export function LolBracketGrid({ leagueId, rosterId }: LolBracketGridProps) {
  const styles = themed.useThemedStyles();
  const matches = useLolBracket(leagueId, rosterId);
  // Asked even without an entry, since hooks must run in the same order at each render. The press
  // handler below checks `rosterId` again, because the modal needs a number.
  const isOwn = useIsOwnEntry(leagueId, rosterId);
  const sport = useLeagueSport(leagueId) ?? '';
  return (
    <View style={styles.grid}>
      {matches.map((match) => (
        <Match
          key={match.slot}
          match={match}
          onPress={
            isOwn && rosterId !== undefined
              ? () =>
                  openGlobalModal({
                    modal: 'lol_bracket_select_team',
                    modalParams: { leagueId, rosterId, gameNum: String(match.slot) },
                  })
              : undefined
          }
          sport={sport}
        />
      ))}
    </View>
  );
}

interface MatchProps {
  match: LolBracketMatch;
  sport: string;
  onPress?: () => void;
}

function Match({ match, sport, onPress }: MatchProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { teams, isMissed, wins, pick, winner } = match;
  const name = nameMatch(match);
  // With neither a pick nor a winner this compares undefined with undefined and is true, so it is
  // read only where both are present.
  const isRight = pick === winner;
  // By then others play there than the entry had foreseen.
  const isOut = !!pick && !teams.includes(pick);
  // A team not yet known is read out as TBD. With AAA missed and the other side open, this gives
  // "AAA (missed) or TBD".
  const sides = teams
    .map((team = 'TBD', side) => (isMissed[side] ? `${team} (missed)` : team))
    .join(' or ');
  // The only words a screen reader gets for the card, as one sentence: "Upper · Round 1, AAA or
  // BBB, picked AAA, BBB won". The filter drops the last part while nobody has won.
  const label = [name, sides, pick ? `picked ${pick}` : 'no pick', winner && `${winner} won`]
    .filter(Boolean)
    .join(', ');

  const content = (
    <FixedTextSize>
      <Row style={styles.head}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        {isOut && <AppText style={[styles.out, styles.missed]}>{pick}</AppText>}
        {!!pick && !!winner && (
          <Icon
            color={isRight ? theme.mint : theme.salmon}
            name={isRight ? 'checkmark-circle' : 'close-circle'}
            size={14}
          />
        )}
      </Row>
      {teams.map((team, side) => {
        // Without the check on `team`, an open side in a match without a pick would count as
        // picked, since both are undefined.
        const isPicked = !!team && team === pick;
        // Keyed by side and not by team: a team may be undefined on both sides at once, and it
        // changes as earlier matches are decided.
        return (
          <Row
            key={side === 0 ? 'first' : 'second'}
            style={[styles.team, isPicked && styles.picked]}
          >
            {team ? (
              <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />
            ) : (
              <View style={[styles.logo, styles.unknown]} />
            )}
            <AppText
              style={[
                styles.code,
                (!team || (winner && winner !== team)) && styles.quiet,
                isMissed[side] && styles.missed,
              ]}
            >
              {team ?? 'TBD'}
            </AppText>
            {wins ? (
              <AppText style={[styles.wins, winner !== team && styles.quiet]}>{wins[side]}</AppText>
            ) : (
              isPicked && !isMissed[side] && <Icon color={theme.aqua} name="checkmark" size={14} />
            )}
          </Row>
        );
      })}
    </FixedTextSize>
  );
  // A card that can't be pressed is announced as one picture with the full label.
  if (!onPress) {
    return (
      <View aria-label={label} role="img" style={styles.match}>
        {content}
      </View>
    );
  }
  return (
    <View style={styles.match}>
      {content}
      {/* It lies over the drawing, which is no part of its name. */}
      <Touchable accessibilityLabel={label} onPress={onPress} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * Two cards of 45% and their gap fit in a row on ordinary widths, a third does not, and `flexGrow`
 * stretches them over what is left. A card is 4 + 20 + 2 + 28 + 2 + 28 + 4 = 88 high, so four rows
 * with three gaps of 8 make 376, the height that the pool tab holds while loading: change both
 * together. The "40" put after aqua is a hex alpha of about a quarter, which needs the theme
 * colour in the form #RRGGBB.
 */
const themed = createThemedStyleSheet((theme) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  match: {
    flexGrow: 1,
    flexBasis: '45%',
    gap: 2,
    padding: 4,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  head: { gap: 4, height: 20, paddingHorizontal: 6 },
  name: { ...Fonts.Styles.Caption1, flex: 1, color: theme.secondaryText },
  out: Fonts.Styles.Caption1Bold,
  team: {
    gap: 8,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.backgroundDark,
    backgroundColor: theme.backgroundDark,
  },
  picked: { borderColor: theme.aqua, backgroundColor: `${theme.aqua}40` },
  logo: { width: 18, height: 18 },
  unknown: { borderRadius: 9, borderWidth: 1, borderStyle: 'dashed', borderColor: theme.gray500 },
  code: { ...Fonts.Styles.Body3Bold, flex: 1, color: theme.primaryText },
  quiet: { color: theme.secondaryText },
  missed: { color: theme.secondaryText, textDecorationLine: 'line-through' },
  wins: { ...Fonts.Styles.Body3Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
}));
