import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { SCORING_SETTINGS } from '@/rules/scoring';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';
import type { ById } from '@/utils/records';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import { PlayerLine } from '../player_line';
import { listOf } from '../sent_data';
import type { CardPlayer, CardProps } from '../types';

export function CommentEmbedTeamName({ data }: CardProps<{ team_name?: string | null }>) {
  if (!data.team_name) return null;
  return (
    <CardFrame>
      <ChatText>{data.team_name}</ChatText>
    </CardFrame>
  );
}

type NicknameChange = { nickname: string; player: CardPlayer };

export function CommentEmbedNicknameUpdate({ data }: CardProps<{ changes?: unknown }>) {
  const changes = listOf<NicknameChange>(data.changes).filter((change) => change?.player);
  if (changes.length === 0) return null;
  return (
    <CardFrame style={styles.nicknames}>
      {changes.map(({ nickname, player }) => {
        const name = player.username || `${player.first_name} ${player.last_name}`;
        const club = player.team || localize(KEYS.common.FA);
        return (
          <PlayerLine
            detail={`${name} · ${player.position} - ${club}`}
            key={player.player_id}
            player={player}
            title={nickname || name}
          />
        );
      })}
    </CardFrame>
  );
}

/** The data holds the old and the new value of each setting. */
export function ScoringSettingsChangeList({ data, sport = 'nfl' }: CardProps<ById<unknown>>) {
  const theme = useGetTheme();
  const changes = Object.entries(data).flatMap(([key, values]) => {
    const row = SCORING_SETTINGS[sport]?.find((setting) => setting.key === key);
    const [before, after] = listOf<number | null>(values);
    if (!row || (!before && after === 0)) return [];
    const [from, to] = [before, after].map((value) =>
      Number(Number(value ?? row.defaultValue ?? 0).toFixed(2)),
    );
    return from === to ? [] : { key, description: row.description, from, to };
  });
  if (changes.length === 0) return null;
  return (
    <CardFrame style={styles.settings}>
      {changes.map(({ key, description, from, to }) => (
        <Row key={key} style={styles.setting}>
          <ChatText look="title">{`${description}:`}</ChatText>
          <ChatText isQuiet>{from}</ChatText>
          <Icon color={theme.secondaryTextColor} name="arrow-forward" size={16} />
          <ChatText>{to}</ChatText>
        </Row>
      ))}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  nicknames: { gap: 16 },
  settings: { gap: 10 },
  setting: { flexWrap: 'wrap', columnGap: 6 },
});
