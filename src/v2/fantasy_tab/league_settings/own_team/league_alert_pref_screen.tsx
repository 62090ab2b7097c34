import {
  type NotificationSettingDefinition,
  NotificationSettingDefinitions,
} from '@/constants/notification_settings';
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import { updateLeaguePreferences } from '@/state/league';
import { useSavedValue } from '@/ui/hooks';
import { SwitchItem } from '@/ui/settings';
import { useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';

interface AlertSwitchProps {
  leagueId: string;
  setting: NotificationSettingDefinition;
  index: number;
}

/** On until the member has turned it off; kept in their record of the league. */
function AlertSwitch({ leagueId, setting, index }: AlertSwitchProps) {
  const { pushTag, name, description } = setting;
  const dispatch = useAppDispatch();
  const isStoredOn = useAppSelector(({ auth, league }) => {
    const member = league.usersInLeagueMap[leagueId]?.[auth.user?.user_id ?? ''];
    return member?.metadata?.[pushTag] !== 'off';
  });
  const [isOn, choose] = useSavedValue(isStoredOn, (next) =>
    dispatch(updateLeaguePreferences(leagueId, { [pushTag]: next ? 'on' : 'off' })),
  );
  return (
    <SwitchItem
      description={description}
      index={index}
      onValueChange={choose}
      title={name}
      value={isOn}
    />
  );
}

/** What the user hears about one league. */
export function LeagueAlertPrefScreen({ leagueId }: { leagueId: string }) {
  const league = useLeagueValue(leagueId, (held) => held);
  const scope = league && isBracketLeague(league.sport, league.season_type) ? 'bracket' : 'league';
  return (
    <CollapsingTitleScreen
      subtitle={league?.name}
      title={localize(KEYS.mainSettings.general.cbboptions.notifications.title)}
    >
      {league ? (
        NotificationSettingDefinitions.filter(({ type }) => type === scope).map(
          (setting, index) => (
            <AlertSwitch
              index={index}
              key={setting.pushTag}
              leagueId={leagueId}
              setting={setting}
            />
          ),
        )
      ) : (
        <LeagueGoneView />
      )}
    </CollapsingTitleScreen>
  );
}
