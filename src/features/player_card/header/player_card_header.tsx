import { View } from 'react-native';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { getPlayerPositionList } from '@/rules/players';
import { CloseIconButton } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { Tab } from '@/ui/toggles';
import { PlayerCardActions } from '../actions/player_card_actions';
import { CARD_INSET } from '../card_section';
import type { CardValues } from '../card_values';
import { PlayerCardPhotoHeader } from './player_card_photo_header';
import { getCardColors, TeamGradient } from './team_gradient';
import { TeamHeaderCard } from './team_header_card';
import { getNickname } from './team_nickname';

function TeamLine({ player, playerInjuryStatus, sport, team, teamData }: CardValues) {
  const styles = themed.useThemedStyles();
  const { secondaryText, backgroundDark } = useAppTheme();
  const colorOf = (position: string) =>
    toLegible(getColorForPosition(position, secondaryText, sport) ?? secondaryText, backgroundDark);
  return (
    <View style={styles.teamLine}>
      <Row style={styles.titleRow}>
        <TightText screenShrink={2} style={styles.title}>
          {(getNickname(teamData) ?? team ?? 'No team').toUpperCase()}
        </TightText>
        {typeof player.number === 'number' && (
          <AppText screenShrink={2} style={styles.number}>{`#${player.number}`}</AppText>
        )}
      </Row>
      {!!player.position && (
        <Row style={styles.roles}>
          {getPlayerPositionList(player.position, player.fantasy_positions).map((position) => (
            <AppText color={colorOf(position)} key={position} style={styles.role}>
              {position}
            </AppText>
          ))}
          {!!team && <AppText style={styles.role}>{`• ${team}`}</AppText>}
          <InjuryStatusBadge
            injuryStatus={playerInjuryStatus ?? player.injury_status}
            playerStatus={player.status}
          />
        </Row>
      )}
    </View>
  );
}

/** Who he is, in his team's colours, and what can be done about him. */
export function PlayerCardHeader({ onClose, ...card }: CardValues & { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  return (
    <TeamGradient style={styles.header} teamData={card.teamData}>
      {card.isDefense ? <TeamHeaderCard {...card} /> : <PlayerCardPhotoHeader {...card} />}
      <View style={styles.strip}>
        <Tab
          color={backgroundDark}
          leftComponent={() => <TeamLine {...card} />}
          rightComponent={() => <PlayerCardActions {...card} style={styles.actions} />}
        />
      </View>
      <CloseIconButton
        color={getCardColors(card.teamData).ink}
        onPress={onClose}
        size={22}
        style={styles.close}
      />
    </TeamGradient>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { overflow: 'hidden' },
  // The raised part of the strip cuts the photo off.
  strip: { marginTop: -12 },
  teamLine: { flexGrow: 1, minWidth: 124, justifyContent: 'center', paddingLeft: CARD_INSET },
  titleRow: { gap: 6 },
  title: { ...Fonts.Styles.TextCtaLarge, flexShrink: 1, lineHeight: 20, color: theme.primaryText },
  number: { ...Fonts.Styles.TextCtaLarge, lineHeight: 20, color: theme.secondaryText },
  roles: { gap: 3 },
  role: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
  actions: { justifyContent: 'flex-end', marginTop: 10, paddingRight: CARD_INSET },
  close: { position: 'absolute', top: 0, right: 0 },
}));
