import {
  type NotificationScope,
  type NotificationSettingDefinition,
  NotificationSettingDefinitions,
} from '@/constants/notification_settings';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateLeaguePreferences } from '@/state/league';
import { useSavedValue } from '@/ui/hooks';
import { SwitchItem } from '@/ui/settings';

interface AlertSwitchesProps {
  leagueId: string;
  /** Which switches there are. */
  scope: NotificationScope;
}

/** All that the user can hear about one league, squad or pool, each to turn off. */
export const AlertSwitches = ({ leagueId, scope }: AlertSwitchesProps) =>
  NotificationSettingDefinitions.filter(({ type }) => type === scope).map((setting, index) => (
    <AlertSwitch index={index} key={setting.pushTag} leagueId={leagueId} setting={setting} />
  ));

interface AlertSwitchProps {
  leagueId: string;
  setting: NotificationSettingDefinition;
  index: number;
}

const useIsStoredOn = (leagueId: string, pushTag: string) =>
  useAppSelector(({ auth, league }) => {
    const member = league.usersInLeagueMap[leagueId]?.[auth.user?.user_id ?? ''];
    return member?.metadata?.[pushTag] !== 'off';
  });

/** On until the member has turned it off; kept in their record of the league. */
function AlertSwitch({ leagueId, setting, index }: AlertSwitchProps) {
  const { pushTag, name, description } = setting;
  const dispatch = useAppDispatch();
  const hearsChat = useIsStoredOn(leagueId, 'allow_pn');
  const isStoredOn = useIsStoredOn(leagueId, pushTag);
  const [isOn, choose] = useSavedValue(isStoredOn, (next) =>
    dispatch(updateLeaguePreferences(leagueId, { [pushTag]: next ? 'on' : 'off' })),
  );
  return (
    <SwitchItem
      description={description}
      // Without the chat's messages, none of the others' come either.
      disabled={pushTag === 'user_message_pn' && !hearsChat}
      index={index}
      onValueChange={choose}
      title={name}
      value={isOn}
    />
  );
}
