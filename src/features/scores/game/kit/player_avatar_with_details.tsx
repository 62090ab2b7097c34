/*
 * Draws a player as a pressable row of picture, short name and a line with position, club and
 * injury badge. The player, his injury and the sport's teams come from three separate queries; the
 * player's alone decides whether anything is drawn, and the others add to the row when they
 * arrive. `inverted` mirrors the row, which takes both styles and a change of the badge's place
 * within the text.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PlayerService, TeamService } from '@/core/services';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getShortName } from '@/rules/players';
import { Touchable, type TouchableProps } from '@/ui/buttons';
import { useReportLoading } from '@/ui/hooks';
import { PlayerImage } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { InjuryStatusBadge } from '../../injury_status_badge';

const { usePlayerBySportAndId, usePlayerInjuryBySportAndId } = PlayerService.Hooks;
const { useTeamsBySport } = TeamService.Hooks;

/**
 * Children and the press are left out because the component sets them itself; other props of the
 * touchable are passed through.
 */
interface PlayerAvatarWithDetailsProps extends Omit<TouchableProps, 'children' | 'onPress'> {
  sport: string;
  playerId: string;
  avatarSize?: number;
  /** From the right: for the hosts' side. */
  inverted?: boolean;
  hideTeamLogo?: boolean;
  hideAvatar?: boolean;
  /**
   * Handed to the card that opens, and to the picture for its club logo.
   */
  isPicks?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A player in two short lines: his name, and what he plays for whom. A press opens his card. */
export function PlayerAvatarWithDetails({
  sport,
  playerId,
  avatarSize = 32,
  inverted = false,
  hideTeamLogo = false,
  hideAvatar = false,
  isPicks = false,
  style,
  ...area
}: PlayerAvatarWithDetailsProps) {
  const styles = themed.useThemedStyles();
  const { gray200, secondaryText } = useAppTheme();
  const { data: player, isLoading } = usePlayerBySportAndId(sport, playerId);
  // Reports the player's query alone, so a slow injury or team request doesn't count as loading.
  useReportLoading(isLoading);
  const { data: injury } = usePlayerInjuryBySportAndId(sport, playerId);
  const { data: teams } = useTeamsBySport(sport);
  // Covers both loading and an unknown player. It must stay below the hooks, which have to run on
  // every render.
  if (!player) return null;

  const { position, team } = player;
  const name = getShortName(player);
  // Prefers the abbreviation from the teams' data and falls back to the team's own key until that
  // is loaded or if it has none. A player without a team gets neither club nor dot.
  const club = team && (teams?.teamsMap[team]?.metadata?.abbr ?? team);
  // Built once and placed on the outer end of the line: after the club normally, before the
  // position when inverted.
  const badge = injury?.injury_status && (
    <InjuryStatusBadge injuryStatus={injury.injury_status} playerStatus={player.status} />
  );
  // Uses the id and sport of the loaded record instead of the props; if either is missing, a press
  // does nothing.
  const open = () => {
    if (!player.player_id || !player.sport) return;
    openPlayerCard({
      playerId: player.player_id,
      team,
      sport: player.sport,
      usePicksPlayerCard: true,
      hidePicksPlayerCardPicksContent: true,
      isPicks,
    });
  };

  // The passed props come after the defaults, so a caller can change the opacity of a press.
  // `style` was taken out of them and goes last in the list, where it adds to the row's styles
  // instead of replacing them. The name serves as key, so a different name starts with a fresh
  // text component and no size kept from the last one.
  return (
    <Touchable
      activeOpacity={0.85}
      onPress={open}
      {...area}
      style={[
        styles.row,
        inverted && styles.mirrored,
        !hideTeamLogo && styles.roomForLogo,
        inverted && !hideTeamLogo && styles.roomAtEnd,
        style,
      ]}
    >
      {!hideAvatar && (
        <PlayerImage
          backgroundColor={gray200}
          hideTeamLogo={hideTeamLogo}
          number={player.number ?? undefined}
          playerId={playerId}
          sport={sport}
          team={team ?? undefined}
          teamLogoInitials={isPicks}
          usePhoto
          width={avatarSize}
        />
      )}
      <View style={[styles.details, inverted && styles.atEnd]}>
        <AutoShrinkText key={name} style={[styles.name, inverted && styles.toEnd]} text={name} />
        <AppText numberOfLines={1} style={[styles.line, inverted && styles.toEnd]}>
          {inverted && badge && <>{badge} </>}
          <AppText
            inheritStyles
            color={getColorForPosition(position ?? undefined, secondaryText, sport)}
          >
            {position}
          </AppText>
          {!!club && ` • ${club}`}
          {!inverted && badge && <> {badge}</>}
        </AppText>
      </View>
    </Touchable>
  );
}

/**
 * `atEnd` moves the two text blocks to the right edge, and `toEnd` aligns the words inside them;
 * mirroring needs both. `flexShrink` lets long names give way to the picture.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  mirrored: { flexDirection: 'row-reverse' },
  roomForLogo: { paddingBottom: 6 },
  roomAtEnd: { paddingRight: 3 },
  details: { alignItems: 'flex-start', flexShrink: 1, gap: 2 },
  atEnd: { alignItems: 'flex-end' },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  line: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  toEnd: { textAlign: 'right' },
}));
