/*
 * Lists the reported entries of a squad, one tappable row for each, and renders nothing if the
 * message has none. The message brings ids and numbers, while each row takes the member's name and
 * picture from the league store. A row whose member isn't found there still shows its odds and
 * opens its entry.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openEntry } from '@/features/picks/entries/open_picked';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import { listOf } from '../sent_data';
import type { CardProps } from '../types';

interface ReportRow {
  parlay_id: string;
  user_id: string;
  /** One less than what is shown. */
  multiplier: number | string;
  leg_count?: number;
  won_legs?: number;
}

/** How the entries of a squad have ended within the last hour. */
export function CommentEmbedSquadHourlyReport({
  data,
  leagueId = '',
}: CardProps<{ parlays?: unknown }>) {
  const rows = listOf<ReportRow>(data.parlays);
  if (rows.length === 0) return null;
  return (
    <CardFrame style={styles.card}>
      {rows.map((row) => (
        <ReportedEntry {...row} key={row.parlay_id} leagueId={leagueId} />
      ))}
    </CardFrame>
  );
}

function ReportedEntry({ leagueId, ...entry }: ReportRow & { leagueId: string }) {
  const { lilac, mint, white } = useAppTheme();
  // Both steps may miss: the league may not be in the store, or the user not in the league. The
  // name is then left out.
  const member = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]?.[entry.user_id]);
  // Number comes first because adding 1 to a string would append it. A multiplier of '2.456'
  // becomes 3.456, then 346 after the rounding, and shows as 3.46x.
  const odds = Math.round(100 * (Number(entry.multiplier) + 1)) / 100;
  // Both counts must be there and above zero, so an entry with no won legs shows its odds alone,
  // without '0/5 correct'.
  const hasWon = !!entry.leg_count && !!entry.won_legs;
  return (
    <Touchable
      accessibilityHint="Opens the entry"
      onPress={() => openEntry(entry.parlay_id)}
      style={styles.row}
    >
      <Avatar
        avatar={member?.metadata?.avatar || member?.avatar}
        displayName={member?.display_name}
        width={34}
      />
      <View style={styles.texts}>
        {!!member?.display_name && <ChatText look="strong">{member.display_name}</ChatText>}
        <Row style={styles.result}>
          <ChatText isQuiet>{`${odds}x`}</ChatText>
          {hasWon && <ChatText isQuiet>•</ChatText>}
          {hasWon && (
            <ChatText color={mint}>{`${entry.won_legs}/${entry.leg_count} correct`}</ChatText>
          )}
        </Row>
      </View>
      <Center style={[styles.arrow, { backgroundColor: `${lilac}40` }]}>
        <Icon color={white} name="arrow-forward" size={16} />
      </Center>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  texts: { flex: 1, gap: 2 },
  result: { gap: 6 },
  arrow: { width: 32, height: 32, borderRadius: 16 },
});
