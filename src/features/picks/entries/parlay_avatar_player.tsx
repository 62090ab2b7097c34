import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getInvalidLegLabel, type ParlayLeg } from '@/rules/picks';
import { getPlayerBySubjectIdAndSport } from '@/state/dfs';
import { LiveIndicator, ProgressRing } from '@/ui/indicators';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getLegColor, referToGame, useLegNow } from './leg_now';

interface ParlayAvatarPlayerProps {
  leg: ParlayLeg;
  avatarWidth?: number;
}

const RING = 2;
const RING_GAP = 3;

/** A picked player in a ring that fills with his game's clock, in the colour of how the pick stands. */
export function ParlayAvatarPlayer({ leg, avatarWidth = 32 }: ParlayAvatarPlayerProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const now = useLegNow(leg);
  const { line } = leg;
  const number = useAppSelector(
    (state) => line && getPlayerBySubjectIdAndSport(state, line.sport, line.subject_id)?.number,
  );
  if (!line) return <View style={styles.box} />;
  const color = getLegColor(theme, leg, now);
  const diameter = avatarWidth + 2 * RING_GAP;
  const isLive = now.gameStatus === 'in_game';

  return (
    <View style={styles.box}>
      <View style={{ width: diameter, height: diameter }}>
        <View style={styles.ring}>
          <ProgressRing
            backgroundColor={isLive ? theme.gray200 : theme.gray400}
            progress={now.isVoid ? 0 : now.progress}
            size={diameter}
            tintColor={color}
            width={RING}
          />
        </View>
        <View style={styles.photo}>
          <PlayerImage
            hideTeamLogo
            number={number ?? undefined}
            playerId={line.subject_id}
            sport={line.sport}
            team={line.subject?.team}
            usePhoto
            width={avatarWidth}
          />
        </View>
        {now.isVoid && (
          <View
            style={[
              styles.slash,
              { top: diameter / 2 - 1, width: avatarWidth + 2, backgroundColor: color },
            ]}
          />
        )}
      </View>
      <FixedTextSize>
        <View style={styles.pill}>
          {now.isVoid ? (
            <View style={[styles.void, { minWidth: diameter + 2 }]}>
              <AppText style={styles.voidText}>{getInvalidLegLabel(leg)}</AppText>
            </View>
          ) : (
            <LiveIndicator
              {...referToGame(line)}
              finalWidth={diameter}
              isLegGraded={!!leg.graded_at}
            />
          )}
        </View>
      </FixedTextSize>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  box: { width: 54, height: 38, alignItems: 'center', justifyContent: 'center' },
  // The clock runs from below.
  ring: { transform: [{ rotate: '180deg' }] },
  photo: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  slash: { position: 'absolute', left: 2, height: 2, transform: [{ rotate: '135deg' }] },
  pill: { position: 'absolute', top: 30, left: -10, right: -10, alignItems: 'center' },
  void: {
    height: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.gray600,
  },
  voidText: { fontFamily: Fonts.INTER_BOLD, fontSize: 8, color: theme.gray200 },
}));
