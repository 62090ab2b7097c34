import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { getImageUrl, Picture } from '@/ui/images';
import { FlexFill, Row } from '@/ui/layout';
import type { ById } from '@/utils/records';
import { ChatText } from '../../row/chat_text';
import type { CardPlayer } from '../types';

export interface HashtagData {
  player?: (CardPlayer & { number?: number | string | null }) | null;
  team?: { color2?: string | null } | null;
  /** By season. */
  season_stats?: Partial<ById<Partial<ById<number>>>> | null;
}

const SEASON = '2018';

const POINTS = { 'PTS STD': 'pts_std', 'PTS PPR': 'pts_ppr' };
const RECEIVING = {
  REC: 'rec',
  TAR: 'rec_tgt',
  'REC YDS': 'rec_yd',
  'REC TD': 'rec_td',
  ...POINTS,
};
/** By position: each label and its statistic. */
const STATS: Partial<ById<ById<string>>> = {
  WR: RECEIVING,
  TE: RECEIVING,
  RB: { 'RUSH YDS': 'rush_yd', 'RUSH TDS': 'rush_td', ...POINTS },
  QB: { 'PASS YDS': 'pass_yd', 'PASS TDS': 'pass_td', ...POINTS },
};

/** Like a printed trading card, it is light in every theme. */
const INK = '#1f2937';
const GRAY = '#5f6b7a';

export function CommentEmbedHashtag({ hashtagData }: { hashtagData: HashtagData }) {
  const { player, team: club, season_stats: seasons } = hashtagData;
  if (!player) return null;
  const { player_id: playerId, position = '', team, sport } = player;
  const details = [position, team || localize(KEYS.common.FA), player.number];
  return (
    <View style={styles.card}>
      <Row style={styles.header}>
        <View style={[styles.photo, { backgroundColor: `#${club?.color2 || 'EEEEEE'}` }]}>
          <Picture
            size={55}
            source={getImageUrl('player', { sport: 'nfl', playerId, highRes: true })}
          />
        </View>
        <FlexFill>
          <ChatText
            color={INK}
            look="strong"
          >{`${player.first_name} ${player.last_name}`}</ChatText>
          <ChatText color={GRAY} look="note">
            {details.filter((detail) => detail || detail === 0).join(' - ')}
          </ChatText>
        </FlexFill>
        {!!team && (
          <Picture contentFit="contain" size={40} source={getImageUrl('team', { sport, team })} />
        )}
      </Row>
      <ChatText color={INK} look="title">{`${SEASON} Stats`}</ChatText>
      {Object.entries(STATS[position] ?? {}).map(([label, stat]) => (
        <Row key={label} style={styles.stat}>
          <ChatText color={GRAY} look="note">
            {label}
          </ChatText>
          <ChatText color={GRAY} look="note">
            {seasons?.[SEASON]?.[stat] ?? 0}
          </ChatText>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    maxWidth: 360,
    marginVertical: 5,
    padding: 10,
    borderRadius: 8,
    borderLeftWidth: 5,
    borderLeftColor: '#d9dee5',
    backgroundColor: '#ffffff',
  },
  header: { gap: 10, marginBottom: 8 },
  photo: { width: 55, height: 55, borderRadius: 5, overflow: 'hidden' },
  stat: {
    justifyContent: 'space-between',
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: '#eeeeee',
  },
});
