import { StyleSheet, View } from 'react-native';
import { getFormattedPlayerHeight } from '@/rules/players';
import { Row } from '@/ui/layout';
import { PlayerImage, TeamLogo } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import type { CardValues } from '../card_values';
import { Identity, PICTURE_SIZE } from './identity';
import { getCardColors } from './team_gradient';

/** His photo before his team's logo, his names and his measures. */
export function PlayerCardPhotoHeader(card: CardValues) {
  const { player, playerId, sport, team, teamData } = card;
  const { ink, second } = getCardColors(teamData);
  const cells = [
    { label: 'AGE', value: player.age },
    { label: 'HEIGHT', value: getFormattedPlayerHeight(player.height) },
    { label: 'WEIGHT', value: player.weight, unit: 'lbs' },
    { label: 'EXP', value: player.years_exp },
  ];
  const photo = (
    <PlayerImage
      playerId={playerId}
      sport={sport}
      team={team}
      hideTeamLogo
      highRes
      number={player.number ?? undefined}
      usePhoto
      width={PICTURE_SIZE}
    />
  );
  return (
    <>
      {teamData && <TeamLogo sport={sport} style={styles.logo} team={team} useInitials={false} />}
      <Identity card={card} names={[player.first_name, player.last_name]} picture={photo}>
        <Row style={styles.cells}>
          {cells.map(({ label, value, unit }, index) => (
            <View
              key={label}
              style={[styles.cell, index > 0 && [styles.divided, { borderColor: second }]]}
            >
              <AppText color={ink} style={styles.label}>
                {label}
              </AppText>
              <AppText color={ink} numberOfLines={1} style={styles.value}>
                {value || '-'}
                {unit && (
                  <AppText color={ink} style={styles.unit}>
                    {` ${unit}`}
                  </AppText>
                )}
              </AppText>
            </View>
          ))}
        </Row>
      </Identity>
    </>
  );
}

const styles = StyleSheet.create({
  logo: { position: 'absolute', top: -16, left: -24, width: 150, height: 150, opacity: 0.3 },
  cells: { alignItems: 'stretch', marginTop: 6 },
  cell: { flexGrow: 1 },
  divided: { paddingLeft: 8, borderLeftWidth: StyleSheet.hairlineWidth },
  label: { ...Fonts.Styles.Caption1, letterSpacing: 0.25, opacity: 0.85 },
  value: { ...Fonts.Styles.Subhead, height: 22, lineHeight: 22 },
  unit: Fonts.Styles.Footnote,
});
