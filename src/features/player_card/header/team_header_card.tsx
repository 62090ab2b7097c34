import { StyleSheet } from 'react-native';
import { TeamLogo } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import type { CardValues } from '../card_values';
import { Identity, PICTURE_SIZE } from './identity';
import { getCardColors } from './team_gradient';
import { getNickname } from './team_nickname';

/** In a player's place, the team whose defence the card is about. */
export function TeamHeaderCard(card: CardValues) {
  const { player, sport, team, teamData } = card;
  const { city, division } = teamData?.metadata ?? {};
  const logo = { sport, team, useInitials: false };
  return (
    <>
      <TeamLogo {...logo} style={styles.faintLogo} />
      <Identity
        card={card}
        names={[city ?? player.first_name, getNickname(teamData) ?? player.last_name]}
        picture={<TeamLogo {...logo} style={styles.logo} />}
      >
        {!!division && (
          <AppText color={getCardColors(teamData).ink} style={styles.conference}>
            {`CONFERENCE: ${division}`}
          </AppText>
        )}
      </Identity>
    </>
  );
}

const styles = StyleSheet.create({
  faintLogo: { position: 'absolute', top: -24, right: -24, width: 180, height: 180, opacity: 0.1 },
  logo: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  conference: { ...Fonts.Styles.Body3, marginTop: 8 },
});
