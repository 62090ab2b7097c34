/*
 * Shows the fantasy tab of a game: a row for choosing a league, and below it the players of that
 * league in the game. The game's sport decides which leagues are offered, and the chosen one is
 * held in local state by `useChosenLeague`, which also has its users and rosters loaded. `Players`
 * gets the game's stats and projections separately, so changing the league doesn't alter what it
 * asks for. Without any league the row is left out, and the list is still drawn with an undefined
 * league.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import {
  getLeagueRosters,
  getSortedActiveLeaguesForSport,
  getUsersInLeague,
  type League,
} from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useSelectedLeagueId } from '@/v2/fantasy_tab/hooks';
import { FoldingScrollView } from '../fold/fold';
import { useShownGame, useShownScore } from '../shown_game';
import { useTabViews } from '../use_tab_views';
import { FantasyPlayersInGame } from './fantasy_players_in_game';
import { useGameLines } from './use_game_lines';

/** One of the user's leagues and those of its players who are in this game. */
export function ScoreDetailTabFantasy() {
  useTabViews('fantasy');
  const styles = themed.useThemedStyles();
  const { sport } = useShownGame();
  const leagues = useAppSelector((state) => getSortedActiveLeaguesForSport(state, sport));
  const [league, choose] = useChosenLeague(leagues);
  return (
    <FoldingScrollView contentContainerStyle={styles.page}>
      <View style={styles.above}>
        <View style={styles.panelTop} />
      </View>
      {league && <LeagueRow choose={choose} league={league} leagues={leagues} />}
      <Players league={league} />
    </FoldingScrollView>
  );
}

/**
 * The lines are asked for before the check for a game, since hooks must run in the same order on
 * every render; `useGameLines` copes with an undefined game.
 */
function Players({ league }: { league?: League }) {
  const game = useShownScore();
  const { lines, isPending, hasFailed, retry } = useGameLines(game);
  if (!game) return null;
  // Checked before the pending state, so a failure with its retry would win if both flags were
  // set.
  if (hasFailed) return <FailedView onRetry={retry} />;
  if (isPending) return <LoadingView />;
  return <FantasyPlayersInGame {...lines} game={game} league={league} />;
}

/** At first the league that was last on screen, or else the first of the list. */
function useChosenLeague(leagues: readonly League[]) {
  const { leagueId } = useSelectedLeagueId();
  // The selected league is just the starting value. Later changes of it elsewhere don't move this
  // tab, and a choice made here isn't written back.
  const [chosenId, setChosenId] = useState(leagueId);
  // The remembered id may belong to another sport or to a league no longer listed; then the first
  // one steps in. An empty list gives undefined.
  const league = leagues.find(({ league_id: id }) => id === chosenId) ?? leagues.at(0);
  const id = league?.league_id;
  // The key holds the league's id, so each league has its own. Users and rosters are requested
  // together, and the `id!` inside relies on the last argument being false while there is no
  // league.
  useLoadWhenMissing(
    `teams of league ${id}`,
    (dispatch) =>
      Promise.all([dispatch(getUsersInLeague(id!)), dispatch(getLeagueRosters(id!, true))]),
    !!id,
  );
  // Kept as a tuple; a plain array would lose which place holds the league and which the setter.
  return [league, setChosenId] as const;
}

const LONGEST_NAME = 15;
/**
 * The dots count towards the limit: 15 characters stay as they are, while 16 become the first 12
 * and three dots.
 */
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 3)}...` : name;

interface LeagueRowProps {
  league: League;
  leagues: readonly League[];
  choose: (leagueId: string) => void;
}

/**
 * The menu works with positions in `leagues`, and `onSelect` turns one back into a league's id, so
 * the options must keep the order of that list. The accessibility label carries the full name, as
 * the visible one may be cut.
 */
function LeagueRow({ league, leagues, choose }: LeagueRowProps) {
  const styles = themed.useThemedStyles();
  const { gray300 } = useAppTheme();
  const { name, avatar, sport } = league;
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>Fantasy Leagues</AppText>
      <ContextMenuDefault
        accessibilityLabel={`League: ${name}`}
        contentContainerStyle={styles.trigger}
        onSelect={(index: number) => choose(leagues[index].league_id)}
        options={leagues.map((one, index) => ({
          value: index,
          text: one.name,
          iconComponent: (
            <AvatarLeague
              avatar={one.avatar}
              name={one.name}
              sport={one.sport}
              style={styles.optionIcon}
              width={16}
            />
          ),
        }))}
      >
        <AvatarLeague avatar={avatar} name={name} sport={sport} width={24} />
        <AppText numberOfLines={1} style={styles.name}>
          {shorten(name)}
        </AppText>
        <Icon color={gray300} name="chevron-down" size={16} />
      </ContextMenuDefault>
    </View>
  );
}

/**
 * `above` is 32 high but pulls what follows up by 16, to the upper edge of the rounded strip. The
 * row's top padding of 26 therefore leaves 10 between the strip and its content.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { backgroundColor: theme.backgroundCard },
  above: { paddingTop: 16, marginBottom: -16, backgroundColor: theme.backgroundBase },
  panelTop: {
    height: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 26,
    paddingBottom: 10,
  },
  label: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  optionIcon: { marginRight: 6 },
  name: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
}));
