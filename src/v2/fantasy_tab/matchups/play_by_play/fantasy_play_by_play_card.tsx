/*
 * Draws one play as a card: image, down, moment and tag on top, then the description and the drive
 * bar, then a pressable row for each share. The play and its shares arrive ready made as a
 * FantasyPlay, so no points are worked out here. The card asks getHolder about each share's player
 * and spreads the answer into his row, where it picks the owner's avatar and the colour of the
 * points. A press on a row opens that player's card.
 */
import { View } from 'react-native';
import type { PlayDetails } from '@/core/services';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { formatDownAndDistance } from '@/rules/games';
import { getShortName } from '@/rules/players';
import { formatPoints } from '@/rules/scoring';
import { RosterOwnersAvatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { prefixNumberWithFillerDigits } from '@/utils/numbers';
import type { FantasyPlay, Share } from './fantasy_plays';
import { PlayDescription, PlayTag } from './play_description';
import { PlayDriveBar } from './play_drive_bar';

interface Holder {
  rosterId: number;
  /** His points count against the viewer. */
  isOpponent: boolean;
}

interface FantasyPlayByPlayCardProps {
  leagueId: string;
  item: FantasyPlay;
  getHolder: (playerId: string) => Holder;
}

/** "Q2 4:07 · BOS vs DEN". */
function describeMoment(details: PlayDetails): string {
  // Parts that are missing stay undefined here and are filtered out at the end, so a play with
  // bare details gives a shorter text or an empty one.
  const { quarter_name: quarter, possession, opponent } = details;
  const { time_remaining_minutes: minutes, time_remaining_seconds: seconds = 0 } = details;
  // A quarter of "2" becomes "Q2". A name that is no number, such as "OT", turns into NaN and is
  // shown as it stands.
  const period = Number(quarter) ? `Q${quarter}` : quarter;
  // The minutes are compared with undefined because 0 is a real value: 0 minutes and 42 seconds
  // give "0:42". Seconds are padded to two digits, so 4 and 7 give "4:07".
  const clock = minutes !== undefined && `${minutes}:${prefixNumberWithFillerDigits(seconds, 2)}`;
  // Both levels drop empty parts before joining, so no separator is left hanging: without an
  // opponent the text is "Q2 4:07", without a period and clock it is "BOS vs DEN".
  return [[period, clock].filter(Boolean).join(' '), opponent && `${possession} vs ${opponent}`]
    .filter(Boolean)
    .join(' · ');
}

/** One play, with what it has brought each of the matchup's players. */
export function FantasyPlayByPlayCard({ leagueId, item, getHolder }: FantasyPlayByPlayCardProps) {
  const styles = themed.useThemedStyles();
  const { play, shares } = item;
  // The empty default lets the reads of possession, team and down below give undefined for a play
  // without metadata instead of throwing.
  const { metadata = {}, sport } = play;
  // A play without a down is worded "-", which is why the line is drawn only for a text longer
  // than one character.
  const down = formatDownAndDistance(metadata);
  return (
    <View style={styles.card} testID="play">
      <Row style={styles.line}>
        <PlayerImage sport={sport} team={metadata.possession ?? metadata.team} width={36} />
        <View style={styles.fill}>
          {down.length > 1 && <AppText style={styles.strong}>{down}</AppText>}
          <AppText style={styles.quiet}>{describeMoment(metadata)}</AppText>
        </View>
        <PlayTag play={play} />
      </Row>
      <PlayDescription leagueId={leagueId} named={shares} play={play} week={play.week} />
      <PlayDriveBar {...item} />
      {shares.map((share, index) => (
        <ShareRow
          key={index}
          leagueId={leagueId}
          sport={sport}
          share={share}
          {...getHolder(share.player.player_id)}
        />
      ))}
    </View>
  );
}

/**
 * Stats and points are missing together when the play has no stat line for the player, and the row
 * then shows little more than his name. Points of 0 are still drawn, since the check is against
 * undefined.
 */
function ShareRow(props: Holder & { leagueId: string; sport: string; share: Share }) {
  const { leagueId, sport, rosterId, isOpponent } = props;
  const { player, stats, points } = props.share;
  const { player_id: playerId, team } = player;
  const styles = themed.useThemedStyles();
  const { mint, salmon, secondaryText } = useAppTheme();
  // The colours follow the viewer's interest, not the sign alone: +6 is mint for his own player
  // and salmon for an opponent's, and -2 the other way round. Zero takes neither and is shown in
  // the secondary colour.
  const [gain, loss] = isOpponent ? [salmon, mint] : [mint, salmon];
  return (
    <Touchable
      onPress={() => openPlayerCard({ playerId, sport, leagueId, team })}
      style={styles.share}
    >
      <View aria-hidden style={styles.owner}>
        <RosterOwnersAvatar avatarSize={24} leagueId={leagueId} rosterId={rosterId} />
      </View>
      <PlayerImage playerId={playerId} sport={sport} usePhoto width={28} />
      <View style={styles.fill}>
        <AppText numberOfLines={1} style={styles.strong}>
          {getShortName(player)}
        </AppText>
        {stats && (
          <PlayerStatText
            playerId={playerId}
            sport={sport}
            leagueId={leagueId}
            playerStats={stats}
          />
        )}
      </View>
      {points !== undefined && (
        <AppText
          color={points ? (points > 0 ? gain : loss) : secondaryText}
          style={Fonts.Styles.Body2Bold}
        >
          {`${points > 0 ? '+' : ''}${formatPoints(points)}`}
        </AppText>
      )}
    </Touchable>
  );
}

/**
 * The styles are read only when a component renders, so they can stand below the components. The
 * owner's ring is round because its radius is half of the avatar with its border: (24 + 2 + 2) / 2
 * = 14.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    gap: 8,
    marginBottom: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  line: { gap: 10 },
  fill: { flex: 1, minWidth: 0, gap: 1 },
  strong: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  quiet: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  share: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  owner: { borderWidth: 2, borderRadius: 14, borderColor: theme.gray500 },
}));
