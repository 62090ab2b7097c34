/*
 * Puts a player on a strip 40 high: the icon of his role, club and name on a dark panel with a
 * slanted end, and something at the far right. That last place goes to the caller's children, such
 * as the card's actions, and to the player's picture if there are none.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getLolPositionIcon } from '@/assets/catalogues/lol_scoring';
import { getPlayerPositionFullText } from '@/rules/players';
import type { Player } from '@/state/player';
import { getImageUrl, Picture, Silhouette } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AutoShrinkText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface LolPlayerCardHeaderBarProps {
  player: Player;
  sport: string;
  teamName?: string;
  /** What can be done about him, in place of his picture. */
  children?: ReactNode;
}

const HEIGHT = 40;

/** A League of Legends player on one line: his role, his club and the name that he plays under. */
export function LolPlayerCardHeaderBar(props: LolPlayerCardHeaderBarProps) {
  const { player, sport, teamName, children } = props;
  const styles = themed.useThemedStyles();
  const role = getPlayerPositionFullText(player.position, player.fantasy_positions);
  // Empty parts are dropped before joining, so a player without a club shows `MID` alone and not a
  // dash with nothing before it.
  const club = [teamName, role].filter(Boolean).join(' - ').toUpperCase();
  // The text serves as its label's `key` too, which mounts the label anew for another player.
  const name = player.metadata?.username ?? '';
  // Shared by the picture and its silhouette, so the strip doesn't shift when one replaces the
  // other. Only null or undefined children bring the picture; `false` would leave the end empty.
  const size = { width: HEIGHT, height: HEIGHT };
  return (
    <Row style={styles.bar}>
      <Center style={styles.role}>
        <Picture size={24} source={getLolPositionIcon(player.position, true)} />
      </Center>
      <View style={styles.texts}>
        <FixedTextSize>
          <View>
            <AutoShrinkText key={club} style={styles.club} text={club} />
            <AutoShrinkText key={name} style={styles.name} text={name} />
          </View>
        </FixedTextSize>
      </View>
      <View style={styles.slope} />
      <View style={styles.end}>
        {children ?? (
          <Picture
            fallback={<Silhouette sport={sport} {...size} />}
            source={getImageUrl('player', { sport, playerId: player.player_id, highRes: true })}
            style={size}
          />
        )}
      </View>
    </Row>
  );
}

/**
 * The slope is a view without size, drawn by its borders alone: a dark top border 40 high meets a
 * transparent right one 20 wide, which leaves a triangle that narrows downwards. It must have the
 * colour of `texts` to look like its slanted edge. The panel may shrink to 90, so a long name
 * gives way to the actions, and the automatic margin pushes these to the right.
 */
const themed = createThemedStyleSheet((theme) => ({
  bar: { height: HEIGHT },
  role: { width: HEIGHT, height: HEIGHT, backgroundColor: theme.backgroundCard },
  texts: {
    height: HEIGHT,
    minWidth: 90,
    flexShrink: 1,
    justifyContent: 'center',
    paddingLeft: 10,
    backgroundColor: theme.backgroundDark,
  },
  club: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 10,
    lineHeight: 14,
    color: theme.secondaryText,
  },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 14, lineHeight: 18, color: theme.primaryText },
  slope: {
    width: 0,
    height: 0,
    borderTopWidth: HEIGHT,
    borderRightWidth: HEIGHT / 2,
    borderRightColor: 'transparent',
    borderTopColor: theme.backgroundDark,
  },
  end: { marginLeft: 'auto', paddingRight: 12 },
}));
