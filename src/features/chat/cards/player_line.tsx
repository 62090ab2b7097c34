/*
 * Draws one line of a card: a round emblem with an optional badge for a move, then a title and a
 * quieter detail. AssetLine is the plain layout and knows nothing of players. PlayerLine derives
 * the emblem, ring colour and texts from a player, and wraps the line in PlayerLink, which handles
 * the presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { BareView } from '@/platform/bare_view';
import { getShortName } from '@/rules/players';
import { Picture } from '@/ui/images';
import { Center, FlexFill, Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { useGetTheme } from '@/ui/theme';
import { ChatText } from '../row/chat_text';
import { PlayerLink } from './player_link';
import type { CardPlayer } from './types';

/**
 * Also part of a picture's key, as in 'add_player_16', so another value would need its own picture
 * in AppImages and its own label.
 */
export type Move = 'add' | 'drop';

interface AssetLineProps {
  /** A picture, or a few letters. */
  emblem: ReactNode;
  ringColor?: string;
  /**
   * Without a move there is no badge. A 'drop' also fades the emblem to half.
   */
  move?: Move;
  title: string;
  detail?: string;
}

/** Something that a team holds: a player, a pick or money, and whether it comes or goes. */
export function AssetLine({ emblem, ringColor, move, title, detail }: AssetLineProps) {
  const theme = useGetTheme();
  const disc = { backgroundColor: ringColor ?? theme.avatarBackgroundColor };
  return (
    <Row style={styles.line}>
      <BareView>
        <Center style={[styles.disc, disc, move === 'drop' && styles.leaving]}>
          {typeof emblem === 'string' ? (
            <ChatText look={emblem.length > 1 ? 'label' : 'strong'}>{emblem}</ChatText>
          ) : (
            emblem
          )}
        </Center>
        {move && (
          <BareView
            aria-label={move === 'add' ? 'Added' : 'Dropped'}
            role="img"
            style={[styles.badge, { backgroundColor: theme.chatEmbedBackgroundColor }]}
          >
            <Picture size={16} source={AppImages[`${move}_player_16`]} />
          </BareView>
        )}
      </BareView>
      <FlexFill>
        <ChatText look="title" numberOfLines={1} style={styles.title}>
          {title}
        </ChatText>
        {!!detail && (
          <ChatText isQuiet look="note" numberOfLines={1}>
            {detail}
          </ChatText>
        )}
      </FlexFill>
    </Row>
  );
}

interface PlayerLineProps extends Partial<Pick<AssetLineProps, 'move' | 'title' | 'detail'>> {
  player: CardPlayer | null | undefined;
}

/**
 * The rest of the props is spread after the derived ones, so a given title or detail wins, and so
 * does one passed explicitly as undefined.
 */
export function PlayerLine({ player, ...line }: PlayerLineProps) {
  // Callers may pass a missing player: the line is then left out, link and all.
  if (!player?.player_id) return null;
  const { player_id: playerId, sport, position, team, username } = player;
  // The ring appends 88 to this as its alpha, about half, so it has to be a six-digit hex colour.
  const color = getColorForPosition(position, undefined, sport);
  // For 'DEF' the picture gets no player id and keeps the team's logo; for other positions it is
  // the reverse.
  const photo = (
    <PlayerImage
      // The club's badge would lie under that of the move.
      hideTeamLogo={position !== 'DEF'}
      playerId={position === 'DEF' ? undefined : playerId}
      sport={sport}
      team={team ?? undefined}
      usePhoto
      width={34}
    />
  );
  return (
    <PlayerLink player={player}>
      <AssetLine
        detail={[position, team].filter(Boolean).join(' - ')}
        emblem={photo}
        ringColor={color && `${color}88`}
        title={getShortName({ ...player, metadata: username ? { username } : null })}
        {...line}
      />
    </PlayerLink>
  );
}

const styles = StyleSheet.create({
  line: { gap: 8 },
  disc: { width: 38, height: 38, borderRadius: 19 },
  leaving: { opacity: 0.5 },
  badge: { position: 'absolute', right: -3, bottom: -3, borderRadius: 8 },
  title: { fontSize: 13, lineHeight: 17 },
});
