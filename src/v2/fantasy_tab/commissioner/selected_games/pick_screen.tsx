import { View } from 'react-native';
import { showToastAfterLeaving } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppSelectorDeepEqual } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import type { Player } from '@/state/player';
import { useSending } from '@/ui/hooks';
import { SettingsMenuItem } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { saveGameChoice } from '../../basketball/save_game_choice';
import { useLeagueRound } from '../../hooks';
import { MissingWeek } from '../../matchups/weeks/missing_week';
import { useLeagueWeek } from '../../matchups/weeks/use_league_week';
import { getOfferedGames, type OfferedGame } from './offered_games';
import { StarterRow } from './starter_row';

interface PickScreenProps {
  leagueId: string;
  rosterId: number;
  playerId: string;
  player: Player;
}

/** Where a commissioner sets the game that counts for somebody's starter in the present week. */
export function EditNbaLeagueSelectedGamePickScreen(props: PickScreenProps) {
  const { leagueId, rosterId, playerId, player } = props;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const week = useLeagueRound(leagueId);
  const load = useLeagueWeek(leagueId, week);
  const { current, earlier } = useAppSelectorDeepEqual((state) =>
    getOfferedGames(state, leagueId, week, player),
  );
  const selectedId = useAppSelector(
    ({ league }) =>
      league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId]?.starters_games?.[playerId],
  );
  const { send } = useSending();

  const choose = ({ gameId, label }: OfferedGame) =>
    send({
      ask: {
        title: 'Are you sure?',
        message: `${label}.  This will generate a message in your league chat.`,
      },
      request: async () => {
        const place = { leagueId, rosterId, week, playerId };
        const options = { isForced: true, savedText: 'Saved!', show: showToastAfterLeaving };
        const isSaved = await dispatch(saveGameChoice(place, gameId, options));
        if (isSaved) leaveScreen(navigation);
        return undefined;
      },
    });

  const drawRow = (game: OfferedGame, index: number) => (
    <SettingsMenuItem
      index={index}
      key={index}
      mark={game.gameId === selectedId && <AppText style={styles.selected}>Selected</AppText>}
      onPress={() => choose(game)}
      title={game.label}
    />
  );

  return (
    <CollapsingTitleScreen subtitle={`Week ${week}`} title="Select Game">
      <View style={styles.player}>
        <StarterRow player={player} />
      </View>
      {current.map(drawRow)}
      {earlier.length > 0 && <View style={styles.earlier}>{earlier.map(drawRow)}</View>}
      {current.length + earlier.length === 0 && (
        <MissingWeek {...load} icon="basketball-outline" title="No games this week" />
      )}
    </CollapsingTitleScreen>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  player: {
    marginHorizontal: 16,
    marginBottom: 8,
    borderRadius: 12,
    backgroundColor: theme.backgroundCard,
  },
  earlier: { marginTop: 20 },
  selected: { ...Fonts.Styles.Body3Bold, color: theme.mint },
}));
