import { View } from 'react-native';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { getPlayerName, getPlayerPosition } from '@/rules/players';
import type { Player, PlayerNews } from '@/state/player';
import { BarePressable, Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { TrendArrow } from '../marks/trend_arrow';
import { getPositionTextColor } from '../rows/player_role_line';
import { PlayerNewsListItem } from './player_news_list_item';

interface PlayerNewsCardProps {
  sport: string;
  player: Player;
  item: PlayerNews;
  onPress: () => void;
}

/** A player over the latest item about him. */
export function PlayerNewsCard({ sport, player, item, onPress }: PlayerNewsCardProps) {
  const styles = themed.useThemedStyles();
  const { player_id: playerId, team } = player;
  const position = getPlayerPosition(player);
  // The item holds a link, so only the heading is a button to a screen reader.
  return (
    <BarePressable accessible={false} onPress={onPress} style={styles.card} tabIndex={-1}>
      <Touchable onPress={onPress} style={styles.heading}>
        <PlayerImage
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          usePhoto
          width={40}
        />
        <View style={styles.lines}>
          <Row style={styles.nameLine}>
            <AppText numberOfLines={1} style={styles.name}>
              {getPlayerName(player)}
            </AppText>
            <InjuryStatusBadge injuryStatus={player.injury_status} playerStatus={player.status} />
            <TrendArrow playerId={playerId} sport={sport} />
          </Row>
          <AppText style={styles.role}>
            <AppText color={getPositionTextColor(position, sport)} inheritStyles>
              {position}
            </AppText>
            {` - ${team || 'FA'}`}
          </AppText>
        </View>
      </Touchable>
      <PlayerNewsListItem item={item} />
    </BarePressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15, paddingBottom: 0 },
  lines: { flex: 1, gap: 2 },
  nameLine: { gap: 6 },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  role: { ...Fonts.Styles.Body3Bold, color: theme.secondaryText },
}));
