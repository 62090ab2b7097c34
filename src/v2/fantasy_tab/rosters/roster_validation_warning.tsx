/*
 * Shows a roster's problem as a warning block, or nothing at all. RosterValidationWarning finds
 * the message by running validateRoster on the stored league and the team's roster, then leaves
 * the drawing to RosterWarning, which also accepts a message from elsewhere.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { validateRoster } from '@/rules/lineup';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { useTeam } from './use_team';

interface RosterWarningProps {
  message?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function RosterWarning({ message, containerStyle }: RosterWarningProps) {
  // An empty message counts as none. Returning before the View also keeps containerStyle from
  // leaving a gap on the screen.
  if (!message) return null;
  const { Warning } = ValidationMessageBlockConstants.MessageType;
  return (
    <View style={containerStyle}>
      <ValidationMessageBlock messages={[message]} type={Warning} />
    </View>
  );
}

interface RosterValidationWarningProps extends Pick<RosterWarningProps, 'containerStyle'> {
  leagueId: string;
  rosterId: number;
}

/** Says what is wrong with a roster, if anything is. */
export function RosterValidationWarning(props: RosterValidationWarningProps) {
  const { leagueId, rosterId, containerStyle } = props;
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const { message } = validateRoster(league, useTeam(leagueId, rosterId).roster);
  return <RosterWarning containerStyle={containerStyle} message={message} />;
}
