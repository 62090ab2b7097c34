import { StyleSheet } from 'react-native';
import { PlayerNameByeText } from '@/features/players/marks/player_name_bye_text';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { FlexFill, Row } from '@/ui/layout';
import { RoundCheckbox } from '@/ui/switches';

interface SelectablePlayerRowProps {
  playerData: Player;
  /** Its season says when he has his bye. */
  leagueId?: string;
  selected?: boolean;
  /** Without it, the row only shows him. */
  onSelect?: (selected: boolean, playerId: string) => void;
  onPressPlayer?: (player: Player) => void;
}

/** A player in a list from which several are chosen. */
export function SelectablePlayerRow(props: SelectablePlayerRowProps) {
  const { selected = false, onSelect, ...line } = props;
  return (
    <Row style={styles.row}>
      {onSelect && (
        <RoundCheckbox
          accessibilityLabel={getPlayerName(line.playerData)}
          onChange={(value) => onSelect(value, line.playerData.player_id)}
          size={30}
          value={selected}
        />
      )}
      <FlexFill>
        <PlayerNameByeText {...line} />
      </FlexFill>
    </Row>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 50, gap: 15, paddingHorizontal: 16 } });
