import { memo } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { RosterSlotBadge } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerPicture } from '../rosters/player_picture';
import { usePlayerWeek } from '../rosters/player_week';

interface MatchupRowProps {
  leagueId: string;
  week: number;
  slot: string;
  player?: Player;
  opponent?: Player;
}

/** Two players who fill the same slot, one on either side. */
export const MatchupRow = memo(function MatchupRow(props: MatchupRowProps) {
  const { leagueId, week, slot, player, opponent } = props;
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.row}>
      <Starter leagueId={leagueId} player={player} week={week} />
      <RosterSlotBadge disabled slotPosition={slot} />
      <Starter flip leagueId={leagueId} player={opponent} week={week} />
    </View>
  );
});

interface StarterProps {
  leagueId: string;
  week: number;
  player?: Player;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
}

function Starter({ leagueId, week, player, flip }: StarterProps) {
  const styles = themed.useThemedStyles();
  const isSmallScreen = useAppSelector((state) => state.device.isSmallScreen);
  const { sport, gameId } = usePlayerWeek({ leagueId, week, player });
  const align = flip && styles.right;

  if (!player) {
    return (
      <AppText style={[styles.side, styles.detail, align]}>{localize(KEYS.common.Empty)}</AppText>
    );
  }
  return (
    <View style={[styles.side, styles.player, flip && styles.flipped]}>
      {!isSmallScreen && <PlayerPicture hideTeamLogo player={player} sport={sport} width={28} />}
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={[styles.name, align]}>
          {getShortName(player)}
        </AppText>
        <AppText numberOfLines={1} style={[styles.detail, align]}>
          {[player.position, player.team].filter(Boolean).join(' · ')}
        </AppText>
      </View>
      <PlayerScoreText
        enableDynamicProj
        gameId={gameId}
        leagueId={leagueId}
        playerId={player.player_id}
        week={week}
        rightAligned={!flip}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: theme.backgroundDark,
  },
  side: { flex: 1, minWidth: 0 },
  player: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  flipped: { flexDirection: 'row-reverse' },
  texts: { flex: 1, minWidth: 0 },
  right: { textAlign: 'right' },
  name: { ...Fonts.Styles.Body3Bold, fontSize: 13, lineHeight: 18, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 15, color: theme.secondaryText },
}));
