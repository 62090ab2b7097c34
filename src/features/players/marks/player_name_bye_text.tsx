import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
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
  const bye = useAppSelector((state) => {
    const league = state.league.leaguesMap[leagueId];
    return getByeWeek(state, player?.sport ?? league?.sport, league?.season, player?.team);
  });
  if (!player) return <View />;

  const { fantasy_positions, team } = player;
  const lines = (
    <>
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
