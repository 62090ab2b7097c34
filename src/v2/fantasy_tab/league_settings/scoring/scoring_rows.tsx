/*
 * Draws scoring rows that can be edited, and translates between what is stored and what is typed.
 * A league stores points per unit, but an inverse row is shown and typed as units per point, so
 * 0.05 for a yard reads as 20 yards. An entry is parsed, rounded, turned back if need be, and
 * passed to change under its own key, which leaves the other rows untouched.
 */
import { showToast } from '@/core/message_bus';
import { getUnitsPerPoint, type ScoringSettingRow } from '@/rules/scoring';
import type { League } from '@/state/league';
import { SettingRowWithInput } from '@/ui/settings';
import { createThemedStyleSheet } from '@/ui/theme';
import { readNumber, round } from '@/utils/numbers';
import { useLeagueValue } from '../../hooks';
import type { SettingsEdit } from '../form/setting_row';

export interface ScoringViewProps {
  /** With the form's changes over it. */
  league: League;
  /**
   * Takes just the keys that differ; the parent lays them over the league.
   */
  change: (edit: SettingsEdit) => void;
}

/** As the user types it: an inverse row in units per point. */
const toShown = ({ inverseValue }: ScoringSettingRow, value: number | undefined) =>
  value === undefined
    ? undefined
    : inverseValue && value
      ? getUnitsPerPoint(value)
      : round(value, 2);

function explain({ inverseValue, units = '' }: ScoringSettingRow, value: number | undefined) {
  // Nought has no units per point, so such a row goes without the sentence.
  if (!inverseValue || !value) return undefined;
  const many = units.toLowerCase();
  const points = round(value, 2);
  // Two decimals, so 0.1 with units "Yards" reads "+0.10 per yard". A value that rounds to nought,
  // such as 0.004, reads "+0".
  const each = `+${points ? points.toFixed(2) : 0} per ${many.replace(/s$/, '')}`;
  return `1 point every ${getUnitsPerPoint(value)} ${many} (${each})`;
}

/** Only a row that is typed is worked out anew, so the others keep every decimal. */
function ScoringRow({ row, league, change }: ScoringViewProps & { row: ScoringSettingRow }) {
  const styles = themed.useThemedStyles();
  const { key, inverseValue, penalty, units } = row;
  // The league in the store, without the form's edits. Comparing it with the edited value marks
  // the row as changed.
  const saved = useLeagueValue(league.league_id, (one) => one?.scoring_settings?.[key]);
  const value = league.scoring_settings?.[key];
  const shown = toShown(row, value);
  const update = (text: string) => {
    const typed = readNumber(text);
    if (typed === undefined) return showToast({ icon: 'error', text: 'Invalid entry' });
    const entered = round(typed, 2);
    // An empty row isn't set to nought by typing it.
    if (entered === 0 && shown === undefined) return;
    // An inverse row without a penalty drops the sign, so -20 counts as 20; a penalty row keeps
    // it.
    const units = penalty ? entered : Math.abs(entered);
    // 20 becomes 0.05, and -10 in a penalty row becomes -0.1. The && lets 0 through as 0, where
    // dividing would give Infinity.
    change({ scoring: { [key]: inverseValue ? units && 1 / units : entered } });
  };
  return (
    <SettingRowWithInput
      isChanged={value !== saved}
      name={row.description}
      onUpdateValue={update}
      showNegative={penalty}
      style={styles.row}
      textInputLabel={inverseValue ? units?.toLowerCase() : undefined}
      textInputText={explain(row, value)}
      modalTitle={row.grouping ?? 'Scoring Setting'}
      tooltip={row.tooltip}
      value={shown}
    />
  );
}

export function ScoringRows({
  rows,
  ...view
}: ScoringViewProps & { rows: readonly ScoringSettingRow[] }) {
  return rows.map((row) => <ScoringRow {...view} key={row.key} row={row} />);
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 60,
    paddingLeft: 16,
    borderTopWidth: 1,
    borderColor: theme.backgroundCard,
  },
}));
