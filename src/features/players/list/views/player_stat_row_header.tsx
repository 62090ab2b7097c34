/*
 * Puts together the player's identity, with the row info nested in it, and, outside a table, a
 * right-aligned column with the sort value and its name. It returns a fragment, so the parent's
 * row layout places the two parts side by side. index counts from 0 and the rank from 1, so the
 * first line shows rank 1.
 */
import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerIdentity } from '../../rows/player_identity';
import { PlayerRowInfo } from '../../rows/player_row_info';
import type { StatRowProps } from './row_props';

/** Who a line is about. In a list it ends with the line's value, which in a table is a cell. */
export function PlayerStatRowHeader(props: StatRowProps) {
  // line is the ranked entry and line.player the person in it. Its sortValue is cut to one decimal
  // in a list, so 12.34 shows as 12.3.
  const { player: line, minMode } = props;
  const styles = themed.useThemedStyles();
  return (
    <>
      <PlayerIdentity
        hidePhoto={minMode}
        isAllowAddPlayerForLeague={props.isAllowAddPlayerForLeague}
        leagueId={props.leagueId}
        player={line.player}
        rank={props.index + 1}
        sport={props.sport}
      >
        <PlayerRowInfo
          minMode={minMode}
          player={line.player}
          playerOwner={props.ownedPlayers?.[line.player_id]}
          season={props.season}
          week={props.week}
        />
      </PlayerIdentity>
      {!minMode && (
        <View style={styles.column}>
          <AppText style={styles.value}>{line.sortValue.toFixed(1)}</AppText>
          <AppText style={styles.name}>{line.sortName}</AppText>
        </View>
      )}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { alignItems: 'flex-end', gap: 1 },
  value: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  name: { ...Fonts.Styles.Footnote, color: theme.gray300 },
}));
