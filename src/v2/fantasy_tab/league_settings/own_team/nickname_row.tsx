import { View } from 'react-native';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { AppTextInput } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';

interface NicknameRowProps {
  sport: string;
  player: Player;
  nickname: string;
  onChange: (nickname: string) => void;
}

/** A player, and what his manager calls him. */
export function NicknameRow({ sport, player, nickname, onChange }: NicknameRowProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const { player_id: playerId, position, team } = player;
  const name = getPlayerName(player);
  return (
    <Row style={styles.row}>
      <PlayerImage playerId={playerId} sport={sport} team={team ?? undefined} usePhoto width={36} />
      <View style={styles.texts}>
        <AppText style={styles.name}>{name}</AppText>
        <AppText style={styles.role}>
          {[getTextForPosition(position ?? ''), team].filter(Boolean).join(' - ')}
        </AppText>
      </View>
      <AppTextInput
        accessibilityLabel={`Nickname of ${name}`}
        autoCapitalize="sentences"
        autoCorrect={false}
        maxLength={50}
        onChangeText={onChange}
        placeholder="Enter nickname"
        placeholderTextColor={secondaryText}
        style={styles.input}
        value={nickname}
      />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 64, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  role: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  input: {
    ...Fonts.Styles.Body2,
    width: 152,
    height: 44,
    paddingHorizontal: 8,
    borderRadius: 12,
    color: theme.primaryText,
    backgroundColor: theme.backgroundCard,
  },
}));
