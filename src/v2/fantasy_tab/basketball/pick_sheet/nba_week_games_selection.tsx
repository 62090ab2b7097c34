/*
 * Shows a week as a row of days that act as radio buttons, and turns a tap into a saved game
 * choice. A tap first goes into local state, which marks its day at once. A timer then runs save,
 * which clears that state and dispatches saveGameChoice, and from there on the store's pick
 * decides which day is marked.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { showToastModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { keepPick } from '@/rules/basketball/counted_game';
import { canPickGame } from '@/rules/basketball/game_choice';
import type { PlayerInWeek } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { useTimeout } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OpponentLogo } from '../opponent_logo';
import { saveGameChoice } from '../save_game_choice';
import { describeOpponent, SPORT, usePlayerGames, type WeekDay } from '../use_player_games';

/** A tap that is followed by the sheet's closing within this time was not meant. */
const SAVE_DELAY = 100;

/** The seven days of a starter's week; a tap picks that day's game. */
export function NbaWeekGamesSelection(asked: PlayerInWeek) {
  const { leagueId, rosterId, week, player } = asked;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { days, picked, shares } = usePlayerGames(asked);
  // The tapped game while its save is still pending, otherwise undefined.
  const [tappedId, setTappedId] = useState<string>();

  // From the start of the save on the store shows the choice, and takes it back if need be.
  const save = () => {
    // Clearing it ends the pending state and gives the mark back to the store. The lines below
    // still read the tapped id, as the setter doesn't change this render's value.
    setTappedId(undefined);
    // Without a roster there is no place to save to, so the tap is dropped and the mark falls back
    // to the stored pick.
    if (!tappedId || rosterId === undefined) return;
    const place = { leagueId, rosterId, week, playerId: player.player_id };
    dispatch(saveGameChoice(place, tappedId, { show: showToastModal }));
  };
  useTimeout(save, tappedId ? SAVE_DELAY : null);
  // Marks the game and reports the tap under two contexts, but leaves the saving to the timer. A
  // tap whose save is dropped has therefore been reported all the same.
  const pick = (gameId: string) => {
    setTappedId(gameId);
    for (const context of [SPORT, 'nba_matchup'])
      AnalyticsTracker.trackLeagueSelectGame(context, week);
  };

  // A pending tap wins over the stored pick: with game A stored and B just tapped, B is marked
  // before anything is saved.
  const chosenId = tappedId ?? keepPick(picked)?.gameId;
  // Stands after the hooks, which have to run in the same order whether or not he has a team.
  if (!player.team) return null;
  return (
    <View aria-label="Games of the week" role="radiogroup" style={styles.week}>
      {days.map(({ day, game }) => (
        <NbaWeekGamesSelectionItem
          day={day}
          game={game}
          isSelected={!!game && game.gameId === chosenId}
          key={day}
          onPress={game && canPickGame(game, picked) ? () => pick(game.gameId) : undefined}
          percentSelected={game && shares?.[game.gameId]}
        />
      ))}
    </View>
  );
}

/**
 * A day without a game is drawn too, with an empty box, so the row keeps its columns.
 */
interface ItemProps extends WeekDay {
  isSelected: boolean;
  /**
   * Missing and 0 both leave the line under the box blank.
   */
  percentSelected?: number;
  /** Given while its game can be picked. */
  onPress?: () => void;
}

const BOX_COLOR = '#4A5970';

/**
 * Whether the day is open is read from onPress alone: without it the touch is disabled, and the
 * box and the share are faded.
 */
function NbaWeekGamesSelectionItem({ day, game, isSelected, percentSelected, onPress }: ItemProps) {
  const styles = themed.useThemedStyles();
  const { yellow, backgroundBase, primaryText } = useAppTheme();
  // The logo takes this less 34, which is 26 in a box of 60 and 16 in one of 50. The rest is for
  // the text, the gap and the border.
  const height = useAppSelector(({ device }) => (device.isSmallScreen ? 50 : 60));
  const fill = isSelected ? yellow : BOX_COLOR;
  // An open day has a yellow outline. On a closed one the border takes the fill's colour and so
  // vanishes into it.
  const look = { height, backgroundColor: fill, borderColor: onPress ? yellow : fill };
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={!onPress}
      onPress={onPress}
      style={styles.day}
    >
      <AppText style={styles.name}>{day}</AppText>
      <View style={[styles.box, look, !onPress && styles.closed]}>
        {game && <OpponentLogo game={game} size={height - 34} />}
        {game && (
          <AppText
            color={isSelected ? backgroundBase : primaryText}
            numberOfLines={1}
            style={Fonts.Styles.FootnoteBold}
          >
            {describeOpponent(game)}
          </AppText>
        )}
      </View>
      <AppText style={[styles.share, !onPress && styles.faded]}>
        {percentSelected ? `${percentSelected}%` : ''}
      </AppText>
    </Touchable>
  );
}

/**
 * The equal flex with minWidth 0 keeps the days equally wide however long a text is, and the fixed
 * height of share keeps the row still when percentages arrive.
 */
const themed = createThemedStyleSheet((theme) => ({
  week: { flexDirection: 'row', gap: 4, paddingHorizontal: 16, paddingBottom: 6 },
  day: { flex: 1, minWidth: 0, gap: 4 },
  name: { ...Fonts.Styles.Overline, textAlign: 'center', color: theme.secondaryText },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 10,
    borderWidth: 1.5,
  },
  closed: { opacity: 0.4 },
  share: { ...Fonts.Styles.Caption1, height: 14, textAlign: 'center', color: theme.primaryText },
  faded: { opacity: 0.7 },
}));
