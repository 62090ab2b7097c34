/*
 * Decides what stands at the foot of a game's card and saves the picks made there. While the round
 * is open in the user's own entry, Choice offers two buttons; otherwise the foot shows the outcome
 * or says that the round isn't open yet. A press goes through useSavedValue to saveTournamentPick.
 * After a successful save the carousel is told, the pick counts are fetched again and, for the
 * final, the champion is written into the entry's metadata.
 */
import { View } from 'react-native';
import { type Failure, toReasons } from '@/core/api';
import { showAlert } from '@/core/message_bus';
import { useAppDispatch, useAppStore } from '@/core/store';
import {
  type BracketSide,
  CHAMPIONSHIP_ID,
  isSidePicked,
  type PickedSide,
  type PickResult,
} from '@/rules/brackets';
import { getTournamentPicksCount, saveTournamentPick, updateRosterMetadata } from '@/state/league';
import { useSavedValue } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { useLeagueSeason } from '../../hooks';
import { nameSide } from '../drawing/describe_side';
import { useArePicksLocked, useIsOwnEntry, useOpenRounds, useSchools } from '../use_bracket';
import { BracketPickButton } from './bracket_pick_button';
import type { GameOfSheet } from './bracket_select_card';
import { TiebreakerButton } from './tiebreaker_button';

interface BracketSelectCardSelectorProps extends GameOfSheet {
  sides: readonly [BracketSide, BracketSide];
  pick: PickedSide | undefined;
  result: PickResult | undefined;
}

/** The card's foot: there one picks a side, and later sees how the pick has fared. */
export function BracketSelectCardSelector(props: BracketSelectCardSelectorProps) {
  const { leagueId, rosterId, game } = props;
  const styles = themed.useThemedStyles();
  const isOwn = useIsOwnEntry(leagueId, rosterId);
  const isLocked = useArePicksLocked(leagueId);
  const { first, last } = useOpenRounds(leagueId);
  // Comes before the test for rounds yet to open, so a locked bracket or another's entry shows an
  // outcome even for late rounds. If rounds 3 and 4 are open in one's own entry, round 2 gives the
  // outcome, 3 and 4 the choice and 5 the notice.
  const isOver = isLocked || !isOwn || game.round < first;
  return (
    <View style={styles.foot}>
      {isOver ? (
        <Outcome {...props} />
      ) : game.round > last ? (
        <AppText style={styles.quiet}>NOT OPEN YET</AppText>
      ) : (
        <Choice {...props} />
      )}
    </View>
  );
}

/** The server's reason, before which the pick has gone back. */
export function tellRefusal({ errors }: Partial<Failure>): boolean {
  // Shows just the first reason. The returned value tells the caller whether there was a refusal.
  if (errors) showAlert({ title: `Error: ${toReasons(errors)[0]}` });
  return !!errors;
}

function Choice(props: BracketSelectCardSelectorProps) {
  const { leagueId, rosterId, game, index, sides, onPicked } = props;
  const { gameId, round } = game;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const season = useLeagueSeason(leagueId) ?? '';
  const isFinal = gameId === CHAMPIONSHIP_ID;
  // Each side needs a team or a slot; if one has neither, both buttons are disabled.
  const areKnown = sides.every(({ team, slot }) => team || slot);

  // The buttons show this pick and not props.pick, so a press is seen before the save is answered,
  // and a refused one goes back.
  const [pick, choose] = useSavedValue<PickedSide | undefined>(
    props.pick,
    (side) =>
      dispatch(
        saveTournamentPick(
          leagueId,
          rosterId,
          round,
          gameId,
          side?.team ?? undefined,
          side?.team_seed ?? undefined,
          side?.team_bracket ?? undefined,
        ),
      ),
    tellRefusal,
  );

  // A save that fails ends here, so the carousel stays on this game. The two dispatches further
  // down aren't awaited and don't hold up the move to the next card.
  const pickSide = async ({ team, seed, bracket }: BracketSide) => {
    if (!(await choose({ team, team_seed: seed, team_bracket: bracket }))) return;
    onPicked(index);
    dispatch(getTournamentPicksCount(season));
    if (!isFinal) return;
    // Read from the store after the save and not from a render, so the newest metadata is
    // extended. The spread keeps the other keys, such as bracket_name.
    const { metadata } = store.getState().league.rostersInLeagueMap[leagueId]?.[rosterId] ?? {};
    dispatch(updateRosterMetadata(leagueId, rosterId, { ...metadata, round_6_winner: team ?? '' }));
  };

  return (
    <>
      {isFinal && <TiebreakerButton hasChampion={!!pick} leagueId={leagueId} rosterId={rosterId} />}
      <Row role="radiogroup" style={styles.buttons}>
        {sides.map((side, place) => (
          <BracketPickButton
            disabled={!areKnown}
            isOnRight={place === 1}
            isPicked={isSidePicked(pick, side)}
            key={place === 0 ? 'left' : 'right'}
            onPress={() => pickSide(side)}
            side={side}
          />
        ))}
      </Row>
    </>
  );
}

/** Whom the entry had picked, once nothing can be changed any more. */
function Outcome({ sides, pick, result }: BracketSelectCardSelectorProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const schools = useSchools();
  // If the pick matches neither side, the foot reads AUTOPICKED. A pick without a result yet has
  // neither the tick nor the strike.
  const side = sides.find((one) => isSidePicked(pick, one));
  if (!side) return <AppText style={styles.quiet}>AUTOPICKED</AppText>;
  return (
    <Row style={styles.outcome}>
      {result === 'right' && <Icon color={theme.green} name="checkmark-circle" size={16} />}
      <AppText style={[styles.school, result === 'wrong' && styles.wrong]}>
        {schools[side.team ?? '']?.metadata?.school ?? nameSide(side)}
      </AppText>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  foot: {
    minHeight: 80,
    justifyContent: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderColor: theme.backgroundCard,
  },
  buttons: { alignItems: 'stretch' },
  quiet: { ...Fonts.Styles.ButtonLarge, textAlign: 'center', color: theme.secondaryText },
  outcome: { justifyContent: 'center', gap: 8 },
  school: { ...Fonts.Styles.Subhead, flexShrink: 1, color: theme.primaryText },
  wrong: {
    color: toLegible('#ff0000', theme.backgroundDark),
    textDecorationLine: 'line-through',
  },
}));
