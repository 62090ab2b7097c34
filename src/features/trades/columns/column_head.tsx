/*
 * Draws the head of a team's column: its name over its record and standing. The caller's props
 * decide between two forms, a checkbox for picking a trade partner and a plain head with the
 * manager's avatar, and both hold the same texts.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getRecordText } from '@/rules/teams';
import { getLeagueStandings } from '@/state/league';
import { FlexFill } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { SelectionMark } from '../boxes/box_parts';
import { ManagerAvatar, type Team, useManager } from '../manager';
import { TradeText } from '../trade_text';

/**
 * The selection is owned by the caller; the head just displays it and reports presses.
 */
export interface PartnerChoice {
  isSelected?: boolean;
  /** Only a team that can be chosen has it. */
  onToggleSelect?: () => void;
}

/** A team's manager over its record and place: "7-3 [#2]". */
export function ColumnHead({
  isSelected = false,
  onToggleSelect,
  tabIndex,
  ...team
}: Team & PartnerChoice & { tabIndex?: -1 }) {
  const { leagueId, rosterId } = team;
  const { name } = useManager(leagueId, rosterId);
  // The standing is added only when both parts exist. A team without a place shows its bare
  // record, and one without a record shows no lone place.
  const record = useAppSelector((state) => {
    const text = getRecordText(state.league.rostersInLeagueMap[leagueId]?.[rosterId]);
    const place = getLeagueStandings(state, leagueId).rostersStandingMap[rosterId];
    return text && place ? `${text} [#${place}]` : text;
  });
  const texts = (
    <FlexFill>
      <TradeText look="item">{name}</TradeText>
      <TradeText isQuiet look="note">
        {record}
      </TradeText>
    </FlexFill>
  );
  // The presence of the handler picks the form, so isSelected and tabIndex have no effect without
  // it. A tabIndex of -1 takes the checkbox out of keyboard order, for a caller that shows the
  // head a second time.
  return onToggleSelect ? (
    <OptionPressable
      kind="checkbox"
      onPress={onToggleSelect}
      selected={isSelected}
      style={styles.head}
      tabIndex={tabIndex}
    >
      <SelectionMark isSelected={isSelected} size={24} />
      {texts}
    </OptionPressable>
  ) : (
    <View style={styles.head}>
      <ManagerAvatar {...team} width={24} />
      {texts}
    </View>
  );
}

/**
 * The fixed height gives both forms the same size, although one holds a selection mark and the
 * other an avatar.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 48, paddingHorizontal: 2 },
});
