/*
 * Lays out the sheet on which a user picks one of a starter's games in a week: a title line, the
 * row of days, and below it a scrolling stack of research about him. The picked game is read here
 * through usePlayerGames and handed to the research as selectedGameId, while the row of days calls
 * the same hook for itself and does the saving. The close button floats over the scrolled content.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsTracker } from '@/core/analytics';
import { BreakdownHeader } from '@/features/scores/breakdown/breakdown_header';
import { CloseIconButton, IconButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { ToastModal } from '@/ui/feedback';
import { Row, ShownOnceLoaded } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useMyRosterId } from '../../hooks';
import { NbaPlayerResearch } from '../research/nba_player_research';
import { NbaGamePickTutorial } from '../tutorial/nba_game_pick_tutorial';
import { SPORT, usePlayerGames } from '../use_player_games';
import { NbaWeekGamesSelection } from './nba_week_games_selection';
import type { PickGameParams } from './open_pick_sheet';

/**
 * In points: the button's width and height, and its distance from the bottom inset. The size also
 * sets the rounding and the room left under the scrolled content, so these follow when it changes.
 */
const CLOSE_BUTTON = { size: 48, above: 30 };

/** A starter's games of the week to choose from, over what speaks for each of them. */
export function NbaPlayerPickGameModal({
  onClose,
  ...asked
}: PickGameParams & { onClose: () => void }) {
  const { player, leagueId, week } = asked;
  const styles = themed.useThemedStyles();
  const rosterId = useMyRosterId(leagueId);
  // The row of days gets the same roster id, so both ask about the same team's pick.
  const { season, picked } = usePlayerGames({ ...asked, rosterId });
  const selectedGameId = picked?.gameId;
  const insets = useSafeAreaInsets();
  // Ten points stay free below the top inset: a window 800 high with an inset of 50 gives a sheet
  // of 740.
  const height = useWindowDimensions().height - insets.top - 10;
  // With a bottom inset of 34 the button stands 64 above the sheet's lower edge, and the content
  // is padded by 64 + 48 = 112, so its end can be scrolled clear of the button.
  const bottom = insets.bottom + CLOSE_BUTTON.above;
  // Undefined until help is first asked for, which keeps the tutorial unmounted. After that it is
  // true or false, and closing leaves the tutorial mounted with show turned off.
  const [showsTutorial, setShowsTutorial] = useState<boolean>();
  // The empty dependency list ties the event to the sheet's mounting, so a new pick doesn't send
  // it again.
  useEffect(() => AnalyticsTracker.trackEventName('view_nba_pick_game_modal'), []);

  return (
    <View style={[styles.sheet, { height }]}>
      <Row style={styles.titleLine}>
        <AppText role="heading" style={styles.title}>
          Choose a game
        </AppText>
        <IconButton
          label="How picking works"
          name="help-circle-outline"
          onPress={() => setShowsTutorial(true)}
          size={20}
        />
        <AppText style={styles.week}>{`Week ${week}`}</AppText>
      </Row>
      <NbaWeekGamesSelection {...asked} rosterId={rosterId} />
      <DragScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + CLOSE_BUTTON.size }]}
      >
        <BreakdownHeader player={player} sport={SPORT} />
        {!!player.team && (
          <ShownOnceLoaded>
            <NbaPlayerResearch
              leagueId={leagueId}
              week={week}
              player={player}
              season={season}
              selectedGameId={selectedGameId}
              playerId={player.player_id}
              sport={SPORT}
              team={player.team}
            />
          </ShownOnceLoaded>
        )}
      </DragScrollView>
      <View style={[styles.close, { bottom }]}>
        <CloseIconButton onPress={onClose} />
      </View>
      <ToastModal />
      {showsTutorial !== undefined && (
        <NbaGamePickTutorial
          leagueId={leagueId}
          onClose={() => setShowsTutorial(false)}
          show={showsTutorial}
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.backgroundDark,
  },
  titleLine: { minHeight: 56, paddingHorizontal: 16 },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  week: { ...Fonts.Styles.Body2Bold, flex: 1, textAlign: 'right', color: theme.secondaryText },
  content: { paddingTop: 6 },
  close: {
    position: 'absolute',
    right: 16,
    width: CLOSE_BUTTON.size,
    height: CLOSE_BUTTON.size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CLOSE_BUTTON.size / 2,
    backgroundColor: '#7F8BA290',
  },
}));
