import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { getRostersInLeague } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { counted } from '@/utils/text';
import { useIsCommish, useLeagueValue } from '../../hooks';

/** A team without a division is missing from the standings; the commissioner can mend that. */
export function UnassignedDivisionTeamsWarning({ leagueId }: { leagueId: string }) {
  const isCommish = useIsCommish(leagueId);
  const isDivided = useLeagueValue(leagueId, (league) => !!league?.settings.divisions);
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const count = rosters.filter(({ settings }) => !settings?.division).length;
  if (!isDivided || count === 0) return null;

  const message = `You have ${counted(count, 'team')} not assigned to divisions.`;
  const block = (
    <ValidationMessageBlock
      messages={isCommish ? [message, 'Tap here to assign them.'] : [message]}
      type={ValidationMessageBlockConstants.MessageType.Warning}
    />
  );
  if (!isCommish) return block;
  return (
    <Touchable onPress={() => navigateMain('EditLeagueDivisionsSettingsScreen', { leagueId })}>
      {block}
    </Touchable>
  );
}
