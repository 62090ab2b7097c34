import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getPlayerName, getPlayerPositionFullText, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { Row } from '@/ui/layout';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PlayerPicture } from '@/v2/fantasy_tab/rosters/player_picture';

interface PlayerBriefProps {
  player: Player;
  sport: string;
  /** Of the picture. */
  width: number;
  /** Heads a sheet, with his whole name. */
  isHeading?: boolean;
  /** He is leaving. */
  isQuiet?: boolean;
  /** The line under the name; position and team unless given. */
  detail?: ReactNode;
}

/** A player in a claim: his picture, his name and one line about him. */
export function PlayerBrief({
  player,
  sport,
  width,
  isHeading,
  isQuiet,
  ...props
}: PlayerBriefProps) {
  const styles = themed.useThemedStyles();
  const positionAndTeam = `${player.position ?? ''} - ${player.team ?? 'FA'}`;
  const { detail = positionAndTeam } = props;
  const name = isHeading ? getPlayerName(player) : getShortName(player);
  return (
    <Row style={styles.row}>
      <PlayerPicture player={player} sport={sport} width={width} />
      <View style={styles.texts}>
        <AppText
          numberOfLines={1}
          role={isHeading ? 'heading' : undefined}
          style={[isHeading ? styles.heading : styles.name, isQuiet && styles.quiet]}
        >
          {name}
        </AppText>
        {!!detail && (
          <AppText numberOfLines={1} style={styles.detail}>
            {detail}
          </AppText>
        )}
      </View>
    </Row>
  );
}

/** Inside a line of text: all of his positions in the colour of the first, and his team. */
export function PositionAndTeam({ player }: { player: Player }) {
  const { backgroundCard } = useAppTheme();
  const color = getColorForPosition(player.position ?? undefined) ?? '';
  return (
    <AppText inheritStyles>
      <AppText color={toLegible(color, backgroundCard)} inheritStyles>
        {getPlayerPositionFullText(player.position, player.fantasy_positions)}
      </AppText>
      {` • ${player.team ?? 'FA'}`}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexShrink: 1, gap: 10 },
  texts: { flexShrink: 1, gap: 2 },
  heading: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  quiet: { color: theme.secondaryText },
  detail: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
