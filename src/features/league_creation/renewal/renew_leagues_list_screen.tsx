/*
 * Shows the user's NFL leagues of the season before the one that can now be created, and passes
 * the chosen one to LeagueContinueTypeScreen. A hook loads the leagues he owns and sets them
 * beside the leagues already in the store, so the two lists never share an id. The screen turns
 * them into one or two sections, which appear once loading has ended without failure. A press goes
 * through the checks in choose, which may ask, advise or stop before anything is navigated to.
 */
import { SectionList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LEAGUE_STATUS } from '@/constants/league';
import { KEYS, localize } from '@/core/localisation';
import { ask, showAlert } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, openLeague, useAppNavigation } from '@/navigation';
import { generateLeagueDescription } from '@/rules/league';
import { getAllLeagues, getOwnedLeagues, type League } from '@/state/league';
import { getCreateSeason } from '@/state/sport_info';
import { AvatarLeague } from '@/ui/avatars';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { SectionHeaderRow } from '@/ui/rows';
import { SettingsMenuItem } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const SPORT = 'nfl';
/**
 * Only these fields are asked for. The status decides what can be renewed and league_id is what a
 * newer league points back to, so neither can be dropped.
 */
const SHOWN: (keyof League)[] = [
  'league_id',
  'name',
  'avatar',
  'sport',
  'season',
  'season_type',
  'status',
  'settings',
  'scoring_settings',
];

const isComplete = ({ status }: League) => status === LEAGUE_STATUS.COMPLETE;

/** Last season's football leagues. A renewed one has left the user's list, but he still owns it. */
function useLastSeason() {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  // Turned back into a string because it is compared with league.season by === below: a create
  // season of 2025 gives '2024'.
  const season = useAppSelector((state) => `${Number(getCreateSeason(state, SPORT)) - 1}`);
  const all = useAppSelector(getAllLeagues);
  const { result, ...load } = useLoadWhenMissing(`owned leagues ${season}`, (dispatch) =>
    dispatch(getOwnedLeagues(userId, SPORT, 'regular', season, SHOWN)),
  );
  // Empty until a result is there. The cast promises whole leagues though only the fields in SHOWN
  // were requested, so a row that needs another field needs it added there too.
  const owned = (result?.leagues ?? []) as League[];
  const ownedIds = owned.map(({ league_id }) => league_id);
  const others = all.filter(
    (league) =>
      league.sport === SPORT && league.season === season && !ownedIds.includes(league.league_id),
  );
  // A league doesn't know its successor, so the link is read backwards: '12' counts as renewed
  // when some league in the store has '12' as its previous_league_id.
  const isRenewed = ({ league_id: id }: League) => all.some((one) => one.previous_league_id === id);
  return { ...load, owned, others, isRenewed };
}

export function RenewLeaguesListScreen() {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { owned, others, isRenewed, loading, hasFailed, retry } = useLastSeason();
  // An owned league that isn't complete appears in neither section, since the other list leaves
  // out all owned ids.
  const renewable = owned.filter(isComplete);
  // With two unfinished leagues of his own the user reads that none are completed yet; with none
  // at all, that he ran none.
  const nothingYet = owned.length
    ? "There aren't any completed leagues to renew yet"
    : "You didn't commish any leagues";
  // The first section stays even when empty, so that its footer can say why. The second has no
  // such words and is left out instead.
  const sections = [
    { title: 'Leagues You Commished', data: renewable, footer: renewable.length ? '' : nothingYet },
    ...(others.length ? [{ title: 'Other Leagues', data: others, footer: '' }] : []),
  ];

  const choose = async (league: League) => {
    const { league_id: leagueId } = league;
    if (isComplete(league)) {
      // Asked before ownership is looked at, so a renewed league of someone else's brings first
      // this question and then, after a yes, the advice below.
      if (isRenewed(league)) {
        const message =
          'This league has already been renewed. Are you sure you want to renew this league again?';
        const confirm = localize(KEYS.common.Yes);
        if (!(await ask({ title: 'Warning', message, confirm }))) return;
      }
      // Compared by reference, which works because the pressed row holds the very object from
      // owned or others of the same render.
      if (!owned.includes(league)) {
        const advice =
          'You are not the commish of this league. Please ask your league commissioner to renew.';
        const buttons = [{ text: 'Ok' }];
        // Only the answer 0, the index of the single button, opens the league. Whatever the
        // answer, the way to the renewal ends here.
        if ((await showAlert({ title: 'Warning', message: advice, buttons })) === 0)
          openLeague(leagueId);
        return;
      }
    }
    navigation.navigate('LeagueContinueTypeScreen', { leagueId });
  };

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
        title="Renew League"
      />
      {loading && <LoadingView />}
      {hasFailed && <FailedView onRetry={retry} />}
      {!loading && !hasFailed && (
        <SectionList
          contentContainerStyle={{ paddingBottom: bottom + 24 }}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ league_id }) => league_id}
          renderItem={({ item, index }) => (
            <SettingsMenuItem
              description={generateLeagueDescription(item)}
              index={index}
              onPress={() => choose(item)}
              picture={<AvatarLeague avatar={item.avatar} name={item.name} sport={item.sport} />}
              title={isRenewed(item) ? `${item.name} (Already Renewed)` : item.name}
            />
          )}
          renderSectionFooter={({ section: { footer } }) =>
            footer ? <AppText style={styles.footer}>{footer}</AppText> : null
          }
          renderSectionHeader={({ section: { title } }) => (
            <SectionHeaderRow containerStyle={styles.heading} title={title} />
          )}
          sections={sections}
          stickySectionHeadersEnabled
          tabIndex={0}
        />
      )}
    </View>
  );
}

/**
 * The heading needs a background of its own: it sticks to the top while rows scroll beneath it.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  heading: { paddingTop: 16, backgroundColor: theme.backgroundDark },
  footer: { ...Fonts.Styles.Body2, paddingHorizontal: 16, color: theme.secondaryText },
}));
