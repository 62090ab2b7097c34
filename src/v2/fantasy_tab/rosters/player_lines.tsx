import { View } from 'react-native';
import { getPlayerName, getPlayerPosition, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import type { Game } from '@/state/score';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { describeGame } from '../rules/game_texts';
import { InjuryStatusBadge } from './injury_status_badge';

interface PlayerLinesProps {
  player: Player;
  game?: Game;
  /** The first name as a letter. */
  isNameShort?: boolean;
}

/** Who a player is, and whom his team plays this week. */
export function PlayerLines({ player, game, isNameShort = false }: PlayerLinesProps) {
  const styles = themed.useThemedStyles();
  const { team, injury_status, status } = player;
  const role = `${getPlayerPosition(player)} – ${team ?? 'FA'}`;
  return (
    <View style={styles.lines}>
      <View style={styles.nameLine}>
        <AppText numberOfLines={1} style={styles.name}>
          {isNameShort ? getShortName(player) : getPlayerName(player)}
        </AppText>
        <InjuryStatusBadge injuryStatus={injury_status} playerStatus={status} />
      </View>
      <AppText numberOfLines={1} style={styles.detail}>
        {role}
      </AppText>
      <AppText numberOfLines={1} style={[styles.detail, game?.status === 'in_game' && styles.live]}>
        {game && team ? describeGame(game, team) : ''}
      </AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  lines: { flex: 1, minWidth: 0 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: {
    ...Fonts.Styles.Body2Bold,
    flexShrink: 1,
    lineHeight: 20,
    color: theme.primaryText,
  },
  detail: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
  live: { color: theme.green },
}));
