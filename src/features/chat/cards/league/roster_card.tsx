import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { League, LeagueUser } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { FlexFill, Row } from '@/ui/layout';
import { RosterSlotBadge } from '@/ui/positions';
import type { ById } from '@/utils/records';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import { PlayerLink } from '../player_link';
import type { CardPlayer } from '../types';

/** A team as it was when it was shared. */
export interface SharedRoster {
  league?: League;
  league_user?: LeagueUser;
  starters?: readonly string[] | null;
  players?: readonly string[] | null;
  player_map?: ById<CardPlayer> | null;
  roster_positions?: readonly string[];
  settings?: { wins?: number; losses?: number; ties?: number } | null;
  metadata?: ById<string | undefined> | null;
}

const MOST_ROWS = 40;
const SCORING_NAMES: Partial<Record<number, string>> = { 0: 'Standard', 0.5: 'Half-PPR', 1: 'PPR' };

function getFormat({ settings, scoring_settings: scoring }: League) {
  const perCatch = scoring?.rec ?? 0;
  const name = SCORING_NAMES[perCatch] ?? `${perCatch.toFixed(1)}-PPR`;
  return `${settings?.num_teams ?? 'X'}-Team ${name}`;
}

function getRows({ league, roster_positions: slots, player_map: byId, ...roster }: SharedRoster) {
  const starters = roster.starters ?? [];
  const bench = (roster.players ?? []).filter((id) => byId?.[id] && !starters.includes(id));
  return [
    ...starters.slice(0, MOST_ROWS).map((id, place) => ({
      key: `slot ${place}`,
      slot: league?.roster_positions?.[place] ?? byId?.[id]?.position ?? slots?.[place] ?? '',
      player: byId?.[id],
    })),
    ...bench.slice(0, MOST_ROWS).map((id) => ({ key: id, slot: 'BN', player: byId?.[id] })),
  ];
}

export function CommentEmbedRoster(props: { rosterData: SharedRoster; isUserRoster?: boolean }) {
  const { league, league_user: member, metadata, settings } = props.rosterData;
  const title = metadata?.team_name || metadata?.roster_name;
  const record = settings && `${settings.wins ?? 0}-${settings.losses ?? 0}-${settings.ties ?? 0}`;
  return (
    <CardFrame style={styles.card}>
      {league && (
        <Row style={styles.header}>
          <AvatarLeague avatar={league.avatar} name={league.name} sport={league.sport} />
          <FlexFill>
            <ChatText look="strong" numberOfLines={1}>
              {title || `${member?.display_name ?? '-'}'s Team`}
            </ChatText>
            <ChatText isQuiet look="note" numberOfLines={1}>
              {league.name}
            </ChatText>
            <ChatText isQuiet look="note" numberOfLines={1}>
              {[record, !props.isUserRoster && getFormat(league)].filter(Boolean).join(' · ')}
            </ChatText>
          </FlexFill>
        </Row>
      )}
      {getRows(props.rosterData).map(({ key, slot, player }) => {
        const nickname = metadata?.[`p_nick_${player?.player_id}`];
        const row = (
          <Row key={key} style={styles.row}>
            <RosterSlotBadge disabled={slot === 'BN'} slotPosition={slot} />
            <ChatText isQuiet={!player} look="title" numberOfLines={1}>
              {player ? `${player.first_name} ${player.last_name}` : localize(KEYS.common.Empty)}
              {!!nickname && <ChatText isQuiet look="note">{`  (${nickname})`}</ChatText>}
            </ChatText>
          </Row>
        );
        const sport = league?.sport ?? player?.sport ?? 'nfl';
        return player ? (
          <PlayerLink key={key} player={{ ...player, sport }}>
            {row}
          </PlayerLink>
        ) : (
          row
        );
      })}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  header: { gap: 10, marginBottom: 6 },
  row: { gap: 10 },
});
