import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { PicksService } from '@/features/picks/lines/picks_service';
import { openPlayerProjection } from '@/features/picks/player/highlighted_line';
import { LineGameText } from '@/features/picks/player/line_game_text';
import { getFlattenedLineGroupInfo } from '@/rules/picks';
import { getPlayerName } from '@/rules/players';
import { GradientBox } from '@/ui/buttons';
import { PlayerImage } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PromoFrame } from './promo_frame';
import { PromoLineButton } from './promo_line_button';

interface PromoLineBannerProps {
  sport: string;
  lineGroupId: string;
}

const GROUND = ['#4a2491', '#7d2fe0'] as const;

/** A line on better terms as a card, which leads to where it can be played. */
export function PromoLineBanner({ sport, lineGroupId }: PromoLineBannerProps) {
  const styles = themed.useThemedStyles();
  const { data: pair } = PicksService.Hooks.usePromoLineGroup(sport, lineGroupId);
  const { subjectId: playerId } = pair?.promo ? getFlattenedLineGroupInfo(pair.promo) : {};
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[playerId ?? '']);
  const info = useAppSelector(({ sportInfo }) => sportInfo[sport]);
  if (!pair?.promo || !player || !playerId || !info) return null;

  const { season, season_type: seasonType = 'regular', week } = info;
  const source = 'promo_line_banner';
  const team = player.team ?? undefined;
  return (
    <FixedTextSize>
      <PromoFrame
        contentStyle={styles.content}
        ground={<GradientBox gradient={GROUND} style={styles.ground} />}
        label={`Pick on sale: ${getPlayerName(player)}`}
        onPress={() => openPlayerProjection({ playerId, sport, season, seasonType, week, source })}
        right={
          <PlayerImage
            backgroundColor="transparent"
            height={88}
            hideTeamLogo
            number={player.number ?? undefined}
            playerId={playerId}
            sport={sport}
            team={team}
            usePhoto
            width={88}
          />
        }
        style={styles.card}
      >
        <View style={styles.line}>
          <PromoLineButton isLarge lineGroupId={lineGroupId} sport={sport} />
        </View>
        <AppText numberOfLines={1} style={styles.name}>
          {getPlayerName(player)}
        </AppText>
        <LineGameText gameId={pair.promo.game_id} sport={sport} style={styles.game} team={team} />
      </PromoFrame>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { alignSelf: 'stretch', height: 120, borderRadius: 20 },
  ground: { position: 'absolute', inset: 0 },
  content: { gap: 12, paddingHorizontal: 16 },
  line: { alignItems: 'flex-start', marginBottom: 6 },
  name: { ...Fonts.Styles.Subhead, color: theme.white },
  game: { ...Fonts.Styles.Body3, color: theme.gray200 },
}));
