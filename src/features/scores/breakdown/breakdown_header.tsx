/*
 * Draws the tab above a player's points, with the name and details on the left and a photo on the
 * right. Both sides are functions handed to Tab, which places them. A player whose position is
 * 'DEF' is shown by a team image beside the name, without the line of details and without a photo.
 */
import { View } from 'react-native';
import { getPlayerName, getPlayerPositionList } from '@/rules/players';
import type { Player } from '@/state/player';
import { PlayerImage } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { Tab } from '@/ui/toggles';
import { TeamName } from '../game_lines/team_name';
import { toRowColor } from '../row_colors';

const HEIGHT = 80;

/** Whose points these are, on the tab that stands out of the sheet. */
export function BreakdownHeader({ player, sport }: { player: Player; sport: string }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // A missing team may be null in the player's data, and this turns it into undefined, as for a
  // prop that was not given.
  const team = player.team ?? undefined;
  const isDefense = player.position === 'DEF';

  // The shirt number is tested by its type and not by its truth, so that 0 still shows as "#0".
  // The positions take their colours for this sport, with the secondary text colour passed along
  // as the alternative.
  const who = () => (
    <View style={styles.who}>
      <View style={styles.line}>
        {isDefense && <PlayerImage sport={sport} team={team} width={30} />}
        <AppText numberOfLines={1} style={styles.name}>
          {getPlayerName(player)}
        </AppText>
      </View>
      {!isDefense && (
        // The tab keeps its height: only at its designed size a long name has room for a second line.
        <FixedTextSize>
          <View style={styles.line}>
            {!!team && <PlayerImage sport={sport} team={team} width={16} />}
            <AppText numberOfLines={2} style={styles.detail}>
              <TeamName sport={sport} team={team} />
              {typeof player.number === 'number' && ` #${player.number}`}
            </AppText>
            {getPlayerPositionList(player.position, player.fantasy_positions).map((position) => (
              <AppText
                color={toRowColor(getColorForPosition(position, theme.secondaryText, sport))}
                key={position}
                style={Fonts.Styles.Body3Bold}
              >
                {position}
              </AppText>
            ))}
          </View>
        </FixedTextSize>
      )}
    </View>
  );
  // The team's logo is hidden on the photo, since the line of details already shows the team's
  // image.
  const photo = () => (
    <View style={styles.photo}>
      <PlayerImage
        hideTeamLogo
        playerId={player.player_id}
        sport={sport}
        team={team}
        usePhoto
        width={60}
      />
    </View>
  );
  return (
    <Tab
      color={theme.backgroundCard}
      height={HEIGHT}
      leftComponent={who}
      rightComponent={isDefense ? undefined : photo}
    />
  );
}

/**
 * The name and the detail text may shrink, so a long one is cut or wrapped instead of pushing the
 * images and positions beside it out of the tab.
 */
const themed = createThemedStyleSheet((theme) => ({
  who: { flexGrow: 1, justifyContent: 'center', gap: 2, paddingLeft: 16, paddingRight: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...Fonts.Styles.Title, flexShrink: 1, color: theme.primaryText },
  detail: {
    ...Fonts.Styles.Body3,
    flexShrink: 1,
    color: theme.secondaryText,
    textTransform: 'uppercase',
  },
  photo: { alignItems: 'flex-end', paddingRight: 16 },
}));
