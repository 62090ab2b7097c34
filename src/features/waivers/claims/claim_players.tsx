/*
 * Lists the players a claim moves, each as a button that opens his card for the claim's league.
 * The ids in the claim's adds and drops are turned into players through the claim's own player
 * map, so nothing is looked up in the store. Added players come first; dropped ones follow in
 * quiet style, under a heading that is left out when nobody goes.
 */
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import type { NumberMap, Transaction } from '@/state/league';
import type { Player } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerBrief } from '../player_brief';

/**
 * An id without an entry in the map yields an empty list, which flatMap removes, so the result can
 * be shorter than the moves; null moves give no players.
 */
const playersOf = ({ player_map }: Transaction, moves?: NumberMap | null) =>
  Object.keys(moves ?? {}).flatMap((id) => player_map?.[id] ?? []);

/** A claim concerns one team, so all of its adds are that team's. */
export const getClaimedPlayers = (claim: Transaction) => playersOf(claim, claim.adds);

/** Whom a claim asks for, and below them who would have to go. */
export function ClaimPlayers({ claim, sport }: { claim: Transaction; sport: string }) {
  const styles = themed.useThemedStyles();
  const dropped = playersOf(claim, claim.drops);
  const renderPlayer = (player: Player, isQuiet: boolean) => {
    const { player_id: playerId, team } = player;
    const open = () => openPlayerCard({ playerId, team, sport, leagueId: claim.league_id });
    return (
      <Touchable key={playerId} onPress={open}>
        <PlayerBrief isQuiet={isQuiet} player={player} sport={sport} width={32} />
      </Touchable>
    );
  };
  return (
    <View style={styles.players}>
      {getClaimedPlayers(claim).map((player) => renderPlayer(player, false))}
      {dropped.length > 0 && <AppText style={styles.drop}>{localize(KEYS.common.drop)}</AppText>}
      {dropped.map((player) => renderPlayer(player, true))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  players: { gap: 4 },
  drop: {
    ...Fonts.Styles.Overline,
    marginTop: 6,
    color: theme.secondaryText,
    textTransform: 'uppercase',
  },
}));
