import { View } from 'react-native';
import { isFootball } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import { openGameAbove } from '@/features/scores/open_game';
import { getShortLabelFromWagerType, type LegLine, type ParlayLeg } from '@/rules/picks';
import { getShortName } from '@/rules/players';
import { getPlayerBySubjectIdAndSport } from '@/state/dfs';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { AppText, AutoShrinkText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, type Theme, useAppTheme } from '@/ui/theme';
import { getServerTime } from '@/utils/server_time';
import { getTimeInTimezone, US_EASTERN } from '@/utils/time_zones';
import { OutcomeTriangle } from '../outcome_triangle';
import { openPickedPlayer } from './open_picked';

interface ParlayLegStaticAvatarProps {
  leg?: ParlayLeg;
  leagueId?: string | null;
}

function getStatusColor({ gray300 }: Theme, status?: string): string {
  if (status === 'won') return ColorsV2.SQUADS_WIN;
  return status === 'lost' ? ColorsV2.SQUADS_LOSS : gray300;
}

/** His game, if the entry knows enough of it to lead there. */
function openGameOf({ sport, season, season_type: seasonType, game_id: gameId, score }: LegLine) {
  // Games bear the date of the American east coast.
  const start = score?.start_time ?? getServerTime();
  const date = score?.date ?? getTimeInTimezone(start, US_EASTERN).format('YYYY-MM-DD');
  openGameAbove({
    ...(isFootball(sport) && score?.week ? { week: score.week } : { date }),
    ...{ sport, season, seasonType, gameId },
  });
}

/** A pick as a column: the player, his line, and what he has reached. */
export function ParlayLegStaticAvatar({ leg, leagueId }: ParlayLegStaticAvatarProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const line = leg?.line;
  const number = useAppSelector(
    (state) => line && getPlayerBySubjectIdAndSport(state, line.sport, line.subject_id)?.number,
  );
  if (!leg || !line) return <View />;
  const color = getStatusColor(theme, leg.status);
  const isCanceled = leg.status === 'canceled';
  const struck = isCanceled && styles.struck;
  const recorded = line.metadata?.recorded_result;
  const result = recorded ? `${Number.parseFloat(recorded) || 0} ` : '';
  const label = getShortLabelFromWagerType(line.sport, line.wager_type);

  return (
    <View style={[styles.column, isCanceled && styles.canceled]}>
      <Touchable
        accessibilityLabel={getShortName(line.subject ?? {})}
        onPress={() => openPickedPlayer(line, leagueId ?? undefined)}
      >
        <PlayerImage
          noBorderRadius={line.sport !== 'mlb'}
          number={number ?? undefined}
          playerId={line.subject_id}
          sport={line.sport}
          team={line.subject?.team}
          teamLogoInitials
          teamLogoWidth={40}
          usePhoto
          width={40}
        />
      </Touchable>
      <Touchable
        accessibilityHint="Opens the game"
        disabled={line.sport === 'nhl'}
        onPress={() => openGameOf(line)}
        style={styles.texts}
      >
        <AutoShrinkText style={styles.name} text={getShortName(line.subject ?? {})} />
        <Row style={styles.value}>
          <OutcomeTriangle color={color} height={10} outcome={line.outcome} width={12} />
          <AppText color={color} style={[styles.number, !!recorded && styles.bold, struck]}>
            {line.outcome_value}
          </AppText>
        </Row>
        <AppText numberOfLines={2} style={[styles.small, struck]}>
          {`${result}${label}`.toUpperCase()}
        </AppText>
        {!!line.payout_multiplier && (
          <AppText style={styles.small}>{`${line.payout_multiplier}x`}</AppText>
        )}
      </Touchable>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { alignItems: 'center', gap: 8, width: '100%' },
  canceled: { opacity: 0.3 },
  texts: { alignItems: 'center', gap: 2, width: '100%' },
  // A name that shrinks keeps the height of its line, and the lines below theirs.
  name: { ...Fonts.Styles.Caption1, fontSize: 11, lineHeight: 14, color: theme.white },
  value: { gap: 4 },
  number: { ...Fonts.Styles.Body3, fontVariant: ['tabular-nums'] },
  bold: { fontFamily: Fonts.INTER_BOLD },
  struck: { textDecorationLine: 'line-through' },
  small: { ...Fonts.Styles.Caption1, textAlign: 'center', color: theme.secondaryText },
}));
