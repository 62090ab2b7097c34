/*
 * Draws the small chips that tell what a team gained or lost in a transaction, one kind for
 * players and one for draft picks. Both put a picture or icon beside the same block of texts,
 * which takes its sign, colour and word from one table. A player chip is told its move, while a
 * pick chip works it out from the teams in the trade.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { parsePickTrade } from '@/rules/league';
import { getPlayerPositionFullText, getShortName } from '@/rules/players';
import { generateTextFromPickTradeFormat } from '@/rules/trades';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerPicture } from '../rosters/player_picture';

/**
 * Shared by the player's picture and the ticket icon, so that the texts of both chips start at the
 * same distance.
 */
const PICTURE_WIDTH = 30;

/**
 * `as const` keeps the colour names literal, which lets them index the theme with their types
 * checked.
 */
const MOVES = {
  adds: { icon: 'add', color: 'green', label: KEYS.common.add },
  drops: { icon: 'remove', color: 'salmon', label: KEYS.common.drop },
} as const;

type Move = keyof typeof MOVES;

/**
 * A pick passes no detail, and then the third line is left out. The `!!` turns an empty string
 * into false, as a bare string must not stand directly in a View.
 */
function MoveTexts({ move, name, detail }: { move: Move; name: string; detail?: string }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { icon, color, label } = MOVES[move];
  return (
    <View style={styles.texts}>
      <Row style={styles.move}>
        <Icon color={theme[color]} name={icon} size={12} />
        <AppText style={styles.label}>{localize(label).toUpperCase()}</AppText>
      </Row>
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      {!!detail && (
        <AppText numberOfLines={1} style={styles.detail}>
          {detail}
        </AppText>
      )}
    </View>
  );
}

interface PlayerMoveChipProps {
  leagueId: string;
  sport: string;
  player: Player;
  move: Move;
}

/** A player who has joined a team or left it. */
export function PlayerMoveChip({ leagueId, sport, player, move }: PlayerMoveChipProps) {
  const styles = themed.useThemedStyles();
  // Joined below with the team, or with "FA" when the player has none.
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  return (
    <Touchable
      onPress={() =>
        openPlayerCard({ playerId: player.player_id, team: player.team, leagueId, sport })
      }
      style={styles.chip}
    >
      <PlayerPicture player={player} sport={sport} width={PICTURE_WIDTH} />
      <MoveTexts
        detail={`${positions} - ${player.team ?? 'FA'}`}
        move={move}
        name={getShortName(player)}
      />
    </Touchable>
  );
}

interface PickMoveChipProps {
  leagueId: string;
  rosterId: number;
  pickTradeFormat: string;
}

/** A draft pick that a team has received or given away; nothing if it did neither. */
export function PickMoveChip({ leagueId, rosterId, pickTradeFormat }: PickMoveChipProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // Runs before the early return below, since hooks must be called in the same order on each
  // render.
  const name = useAppSelector(({ league }) =>
    generateTextFromPickTradeFormat(
      pickTradeFormat,
      rosterId,
      league.rostersInLeagueMap[leagueId],
      league.usersInLeagueMap[leagueId],
    ),
  );
  // A format that cannot be parsed leaves both ends undefined, which match no roster id, so
  // nothing is drawn.
  const { from, to } = parsePickTrade(pickTradeFormat) ?? {};
  // For a pick that goes from roster 3 to roster 7, the chip says add for 7 and drop for 3, and is
  // absent for 5.
  if (rosterId !== from && rosterId !== to) return null;
  return (
    <View style={[styles.chip, styles.wide]}>
      <Icon color={secondaryText} name="ticket-outline" size={PICTURE_WIDTH} />
      <MoveTexts move={rosterId === to ? 'adds' : 'drops'} name={name} />
    </View>
  );
}

/**
 * A player takes half the width and a pick all of it, as `wide` comes later in the style array.
 * The zero minimum width lets the texts shrink, so that long names are cut off instead of pushing
 * outwards.
 */
const themed = createThemedStyleSheet((theme) => ({
  chip: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 8 },
  wide: { width: '100%' },
  texts: { flex: 1, minWidth: 0 },
  move: { gap: 2 },
  label: { ...Fonts.Styles.FootnoteBold, color: theme.secondaryText },
  name: { ...Fonts.Styles.Body2Bold, fontSize: 13, lineHeight: 18, color: theme.primaryText },
  detail: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
