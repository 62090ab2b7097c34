import { StyleSheet } from 'react-native';
import { getShortName } from '@/rules/players';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { PlayerCardActions, type PlayerCardActionsProps } from '../actions/player_card_actions';
import { CARD_INSET } from '../card_section';
import type { CardValues } from '../card_values';
import { getCardColors, TeamGradient } from './team_gradient';

export const SMALL_HEADER_HEIGHT = 50;

/** The header on one line. */
export function SmallPlayerCardHeader(card: CardValues & Pick<PlayerCardActionsProps, 'onErrors'>) {
  const { player, leagueId, sport, team, teamData } = card;
  const name = getShortName(player);
  return (
    <TeamGradient style={styles.header} teamData={teamData}>
      {!!team && <PlayerImage hideTeamLogo={!leagueId} sport={sport} team={team} width={30} />}
      <AppText
        color={getCardColors(teamData).ink}
        numberOfLines={1}
        role="heading"
        style={styles.name}
      >
        {name.toUpperCase()}
      </AppText>
      <PlayerCardActions {...card} isIconOnly />
    </TeamGradient>
  );
}

const styles = StyleSheet.create({
  header: {
    height: SMALL_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: CARD_INSET,
  },
  name: { ...Fonts.Styles.TextCtaLarge, flex: 1 },
});
