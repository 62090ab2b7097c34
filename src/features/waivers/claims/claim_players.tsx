import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { NumberMap, Transaction } from '@/state/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerBrief } from '../player_brief';

const playersOf = ({ player_map }: Transaction, moves?: NumberMap | null) =>
  Object.keys(moves ?? {}).flatMap((id) => player_map?.[id] ?? []);

/** A claim concerns one team, so all of its adds are that team's. */
export const getClaimedPlayers = (claim: Transaction) => playersOf(claim, claim.adds);

/** Whom a claim asks for, and below them who would have to go. */
export function ClaimPlayers({ claim, sport }: { claim: Transaction; sport: string }) {
  const styles = themed.useThemedStyles();
  const dropped = playersOf(claim, claim.drops);
  return (
    <View style={styles.players}>
      {getClaimedPlayers(claim).map((player) => (
        <PlayerBrief key={player.player_id} player={player} sport={sport} width={32} />
      ))}
      {dropped.length > 0 && <AppText style={styles.drop}>{localize(KEYS.common.drop)}</AppText>}
      {dropped.map((player) => (
        <PlayerBrief isQuiet key={player.player_id} player={player} sport={sport} width={28} />
      ))}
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
