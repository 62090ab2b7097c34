/*
 * Shows who manages a team, as an avatar alone or as a line with the name. Both get owner and name
 * from useManager, which reads them from the store by league and roster, so they change along with
 * it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTeamAvatar } from '@/rules/teams';
import { getTeamOwner } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { Row } from '@/ui/layout';
import { useOwnerName } from '@/v2/fantasy_tab/rosters/use_owner_name';
import { TradeText } from './trade_text';

export interface Team {
  leagueId: string;
  rosterId: number;
}

/** Whom a trade is made with. A team without an owner goes by its number. */
export function useManager(leagueId: string, rosterId = 0) {
  // A caller without a roster yet looks up number 0, which keeps the hooks running in the same
  // order in every render.
  const owner = useAppSelector((state) => getTeamOwner(state, leagueId, rosterId));
  return { owner, name: useOwnerName(leagueId, rosterId) };
}

export function ManagerAvatar({ leagueId, rosterId, width }: Team & { width: number }) {
  const { owner, name } = useManager(leagueId, rosterId);
  return <Avatar avatar={getTeamAvatar(owner)} displayName={name} width={width} />;
}

/**
 * Takes the team's two ids besides its own props; they are passed on to the avatar unchanged.
 */
interface ManagerLineProps extends Team {
  width?: number;
  /** For a team without an owner, in place of its number. */
  missingName?: string;
  style?: StyleProp<ViewStyle>;
}

export function ManagerLine({ width = 24, missingName, style, ...team }: ManagerLineProps) {
  // The owner decides which name is used: missingName counts only when there is none, and without
  // it the name from the hook stands in again.
  const { owner, name } = useManager(team.leagueId, team.rosterId);
  return (
    <Row style={[styles.line, style]}>
      <ManagerAvatar {...team} width={width} />
      <TradeText look="name" style={styles.name}>
        {owner ? name : (missingName ?? name)}
      </TradeText>
    </Row>
  );
}

const styles = StyleSheet.create({ line: { flexShrink: 1, gap: 8 }, name: { flexShrink: 1 } });
