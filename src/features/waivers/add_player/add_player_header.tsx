/*
 * Draws the top of an add-player sheet: the player's picture, a heading with his name, a line with
 * his position, team and league, and the close button. The league supplies the sport, avatar and
 * name, while the player supplies the rest. Closing the sheet is left to the parent through
 * onClose. The player card is handled here instead: a press on the picture sets local state, which
 * the card's modal gets as its visibility, and closing the card leaves the sheet as it is.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PlayerMultipleModal } from '@/features/player_card/player_multiple_modal';
import { getPlayerName } from '@/rules/players';
import type { League } from '@/state/league';
import type { Player } from '@/state/player';
import { AvatarLeague } from '@/ui/avatars';
import { CloseIconButton, Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerPicture } from '@/v2/fantasy_tab/rosters/player_picture';
import { PositionAndTeam } from '../player_brief';

interface AddPlayerHeaderProps {
  league: League;
  player: Player;
  onClose: () => void;
}

export function AddPlayerHeader({ league, player, onClose }: AddPlayerHeaderProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  // Kept apart from onClose, so that dismissing the card resets this flag and doesn't close the
  // sheet below it.
  const [isCardOpen, setIsCardOpen] = useState(false);
  const { avatar, name, sport } = league;
  const title = `Add ${getPlayerName(player)}`;
  // Colors the dot before the position. A null position becomes undefined before the lookup. For
  // 'DEF' the color goes unused, since the whole line with dot, team and league is left out and
  // just the heading remains.
  const backgroundColor = getColorForPosition(player.position ?? undefined);
  return (
    <Row style={styles.header}>
      <Touchable accessibilityLabel="Player card" onPress={() => setIsCardOpen(true)}>
        <PlayerPicture player={player} sport={sport} width={48} />
      </Touchable>
      <PlayerMultipleModal
        leagueId={league.league_id}
        onClose={() => setIsCardOpen(false)}
        playerId={player.player_id}
        sport={sport}
        visible={isCardOpen}
      />
      <View style={styles.texts}>
        <TightText role="heading" style={styles.title}>
          {title}
        </TightText>
        {player.position !== 'DEF' && (
          <Row style={styles.line}>
            <View style={[styles.dot, { backgroundColor }]} />
            <AppText style={styles.detail}>
              <PositionAndTeam player={player} />
              {' | '}
            </AppText>
            <AvatarLeague avatar={avatar} name={name} sport={sport} width={16} />
            <TightText style={[styles.detail, styles.league]}>{name}</TightText>
          </Row>
        )}
      </View>
      <CloseIconButton color={secondaryText} onPress={onClose} size={24} style={styles.close} />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { gap: 12, paddingLeft: 16, paddingRight: 4, paddingTop: 4 },
  texts: { flex: 1, gap: 2, paddingVertical: 12 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  line: { gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  league: { flex: 1 },
  close: { alignSelf: 'flex-start', marginLeft: -12 },
}));
