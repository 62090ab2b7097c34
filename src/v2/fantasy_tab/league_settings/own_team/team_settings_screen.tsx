import { View } from 'react-native';
import { leagueMenuImages as icons } from '@/assets/catalogues/league_menu';
import { KEYS, localize } from '@/core/localisation';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { LeagueSettingsCubeItem } from '@/ui/settings';
import { createThemedStyleSheet } from '@/ui/theme';
import { openCoOwners, useMembership } from '../people/membership';

/** What a member can set for their own team in a league. */
export function TeamSettingsScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { navigate } = useAppNavigation();
  const member = useMembership(leagueId);
  const { options, cbboptions } = KEYS.mainSettings.general;
  const tiles = [
    {
      words: options.myTeam,
      icon: icons.leagueUser,
      open: () => navigate('EditLeagueTeamScreen', { leagueId }),
    },
    {
      words: cbboptions.notifications,
      icon: icons.notifications01,
      open: () => navigate('LeagueAlertPrefScreen', { leagueId }),
    },
    ...(member.isCoOwner
      ? []
      : [{ words: options.coOwner, icon: icons.mc, open: () => openCoOwners(leagueId, member) }]),
  ];
  return (
    <CollapsingTitleScreen title="My Team Settings">
      <View style={styles.tiles}>
        {tiles.map(({ words, icon, open }) => (
          <LeagueSettingsCubeItem
            description={localize(words.description)}
            icon={icon}
            key={localize(words.title)}
            onPress={open}
            title={localize(words.title)}
          />
        ))}
      </View>
    </CollapsingTitleScreen>
  );
}

const themed = createThemedStyleSheet(() => ({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 24,
    rowGap: 16,
    paddingHorizontal: 16,
  },
}));
