import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useByeWeek } from '@/features/players/loaders/use_bye_week';
import { getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface PlayerNameByeTextProps {
  playerData: Player | undefined;
  leagueId?: string;
  onPressPlayer?: (player: Player) => void;
}

/** Who a player is, over the week in which his team rests. */
export function PlayerNameByeText({
  playerData: player,
  leagueId = '',
  onPressPlayer,
}: PlayerNameByeTextProps) {
  const styles = themed.useThemedStyles();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const { bye, loader } = useByeWeek(player?.sport ?? league?.sport, league?.season, player?.team);
  if (!player) return <View />;

  const { fantasy_positions, team } = player;
  const lines = (
    <>
      {loader}
      <AppText numberOfLines={1} style={styles.name}>
        {getShortName(player)}
        <AppText
          style={styles.detail}
        >{`  ${fantasy_positions?.join(',') ?? ''} - ${team || 'FA'}`}</AppText>
      </AppText>
      {!!bye && <AppText style={styles.detail}>{`BYE WEEK (${bye})`}</AppText>}
    </>
  );
  return onPressPlayer ? (
    <Touchable onPress={() => onPressPlayer(player)}>{lines}</Touchable>
  ) : (
    <View>{lines}</View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  name: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  detail: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
