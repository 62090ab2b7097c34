/*
 * Draws one choice in the sheet for moving a player: the slot's badge, then the player who holds
 * the slot or the word for empty, then his score. The whole row is a single button that hands its
 * press up through `onPress`, so no lineup changes here. Basketball takes another path: it leaves
 * out the score and puts the player's games of the week beneath the row, provided he has a team.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { isStartingSlot } from '@/rules/league';
import { getShortName } from '@/rules/players';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { RosterSlotBadge } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { NbaPlayerWeekGames } from '../../basketball/roster/nba_player_week_games';
import { PlayerLines } from '../player_lines';
import type { TargetSlot } from './move_targets';

interface TargetRowProps {
  target: TargetSlot;
  leagueId: string;
  sport: string;
  week: number;
  /**
   * The line is the row's top border, so it parts this row from the one above it.
   */
  hasDivider: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/** One place that a player may move to, and who would make way for him. */
export function TargetRow(props: TargetRowProps) {
  const { target, leagueId, sport, week } = props;
  const { player, slotPosition, isSpent } = target;
  const styles = themed.useThemedStyles();
  // Either reason blocks the press and dims the row. Only `isSpent` also disables the badge and
  // adds the words "No remaining games"; a row that the caller disables looks dimmed without an
  // explanation.
  const isDisabled = props.isDisabled || isSpent;
  return (
    <Touchable
      activeOpacity={0.6}
      disabled={isDisabled}
      onPress={props.onPress}
      style={[props.hasDivider && styles.divider, isDisabled && styles.disabled]}
    >
      <Row style={styles.row}>
        <View style={styles.slot}>
          <RosterSlotBadge disabled={isSpent} slotPosition={slotPosition} />
        </View>
        {player ? (
          <PlayerLines
            leagueId={leagueId}
            name={getShortName(player)}
            player={player}
            week={week}
          />
        ) : (
          <AppText style={styles.empty}>{localize(KEYS.common.Empty)}</AppText>
        )}
        {isSpent && <AppText style={styles.blocked}>No remaining games</AppText>}
        {player && sport !== 'nba' && (
          <PlayerScoreText
            enableDynamicProj
            interactable={false}
            leagueId={leagueId}
            playerId={player.player_id}
            rightAligned
            week={week}
          />
        )}
      </Row>
      {sport === 'nba' && !!player?.team && (
        <NbaPlayerWeekGames
          isStarter={isStartingSlot(slotPosition)}
          leagueId={leagueId}
          player={player}
          week={week}
        />
      )}
    </Touchable>
  );
}

/**
 * The minimum height keeps an empty slot from shrinking to its one line of text, and the fixed
 * width of `slot` lets the names start at the same place whatever the badge says.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { minHeight: 68, paddingRight: 16 },
  divider: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  disabled: { opacity: 0.6 },
  slot: { width: 70, alignItems: 'center' },
  empty: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  blocked: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
}));
