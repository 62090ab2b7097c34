/*
 * Shows a player by the colour of his position, as a word inside a line or as a ring around his
 * photo, and opens his card. Both pieces start from `getPlayerColor`, so they match for one
 * player, except that the word's shade is first adapted to the background it lies on.
 */
import { StyleSheet } from 'react-native';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import type { Player } from '@/state/player';
import { Center } from '@/ui/layout';
import { PlayerImage } from '@/ui/player_image';
import { getColorForPosition } from '@/ui/positions';
import { AppText } from '@/ui/text';
import { toLegible, useAppTheme } from '@/ui/theme';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';

/** A position without a colour is grey: black would not show. */
export const getPlayerColor = ({ position }: Player) =>
  (position && getColorForPosition(position, '#707070')) || '#707070';

export const showPlayer = (leagueId: string, { player_id: playerId, team }: Player) =>
  openPlayerCard({ leagueId, playerId, team });

/** Inside a line of text. */
export function PositionText({ player }: { player: Player }) {
  // Position colours are chosen without regard to the theme, so the word is adjusted against the
  // card background; the ring takes the colour as it is.
  const color = toLegible(getPlayerColor(player), useAppTheme().backgroundCard);
  return (
    <AppText color={color} inheritStyles>
      {player.position}
    </AppText>
  );
}

interface PlayerDiscProps {
  leagueId: string;
  player: Player;
  /** Of the photo. */
  width: number;
}

/** His photo, ringed in the colour of his position. */
export function PlayerDisc({ leagueId, player, width }: PlayerDiscProps) {
  const sport = useLeagueSport(leagueId) ?? '';
  // The disc is 4 wider than the photo, which sits in its middle and so leaves a ring of 2 all
  // round: a photo of 40 lies on a disc of 44.
  const disc = { width: width + 4, height: width + 4, backgroundColor: getPlayerColor(player) };
  // The team logo is hidden unless `player_id` equals `team`, as it does for an entry that is a
  // team itself.
  return (
    <Center style={[styles.disc, disc]}>
      <PlayerImage
        backgroundColor="#344053"
        hideTeamLogo={player.player_id !== player.team}
        playerId={player.player_id}
        sport={sport}
        team={player.team ?? undefined}
        usePhoto
        width={width}
      />
    </Center>
  );
}

const styles = StyleSheet.create({ disc: { borderRadius: 999, overflow: 'hidden' } });
