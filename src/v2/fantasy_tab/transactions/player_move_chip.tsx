/*
 * Draws one player of a transaction as a chip half as wide as its parent: the picture, then the
 * move, the short name, and the positions with the team. The move picks its icon, colour and word
 * from a table, and a tap opens the player's card for the same league and sport.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getPlayerPositionFullText, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerPicture } from '../rosters/player_picture';

/**
 * The keys are also the allowed values of the `move` prop, so a new kind of move needs only an
 * entry here. The colours must be names in the theme, where they are looked up.
 */
const MOVES = {
  adds: { icon: 'add', color: 'green', label: KEYS.common.add },
  drops: { icon: 'remove', color: 'salmon', label: KEYS.common.drop },
} as const;

interface PlayerMoveChipProps {
  leagueId: string;
  sport: string;
  player: Player;
  move: keyof typeof MOVES;
}

/** A player who has joined a team or left it. */
export function PlayerMoveChip({ leagueId, sport, player, move }: PlayerMoveChipProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { icon, color, label } = MOVES[move];
  // Stands before the team in the last line; a player without a team gets "FA" there.
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  return (
    <Touchable
      onPress={() =>
        openPlayerCard({ playerId: player.player_id, team: player.team, leagueId, sport })
      }
      style={styles.chip}
    >
      <PlayerPicture player={player} sport={sport} width={30} />
      <View style={styles.texts}>
        <Row style={styles.move}>
          <Icon color={theme[color]} name={icon} size={12} />
          <AppText style={styles.label}>{localize(label).toUpperCase()}</AppText>
        </Row>
        <AppText numberOfLines={1} style={styles.name}>
          {getShortName(player)}
        </AppText>
        <AppText numberOfLines={1} style={styles.detail}>
          {`${positions} - ${player.team ?? 'FA'}`}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * The texts fill what the picture leaves and may shrink to nothing, which keeps a long name on its
 * one line within the chip.
 */
const themed = createThemedStyleSheet((theme) => ({
  chip: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 8 },
  texts: { flex: 1, minWidth: 0 },
  move: { gap: 2 },
  label: { ...Fonts.Styles.FootnoteBold, color: theme.secondaryText },
  name: { ...Fonts.Styles.Body2Bold, fontSize: 13, lineHeight: 18, color: theme.primaryText },
  detail: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
