import { View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { SidewaysRow } from '@/features/player_card/card_section';
import type { CardValues } from '@/features/player_card/card_values';
import { GameScheduleScore } from '@/features/scores/game_lines/game_schedule_score';
import {
  getFlattenedLineGroupInfo,
  getShortLabelFromWagerType,
  getUniqueIdForLineGroup,
  isLineGroupDisabledInArea,
} from '@/rules/picks';
import { getCachedUserLocation } from '@/state/location';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { Chip, useStartAtChosen } from '@/ui/options';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { PicksLineSelector } from '../board/picks_line_selector';
import { findRival } from '../board/players/wager_controls';
import { InGameOverUnderDataHandler } from '../lines/in_game_over_under_data_handler';
import { PreGameOverUnderDataHandler } from '../lines/pre_game_over_under_data_handler';
import { useGameOfLine } from '../lines/use_game_of_line';
import { useSelectedLineGroup } from '../slip/selection_hooks';
import { useSlip } from '../slip/slip_context';
import { useChosenLine } from './chosen_line';
import { CommunityPickPercentage } from './community_pick_percentage';
import { PicksRecentGamesChart } from './picks_recent_games_chart';
import { PicksRecentOutcomes } from './picks_recent_outcomes';
import { nameLine } from './player_lines';

/** The player's line on the slip, and its chosen side. */
function usePickedLine({ sport, playerId }: CardValues) {
  const groups = useSlip(({ lineGroupsMap }) => lineGroupsMap);
  const lineIds = useSlip(({ lineIdsMap }) => lineIdsMap);
  const group = useSelectedLineGroup(playerId, sport, groups);
  return { group, lineId: group && lineIds[getUniqueIdForLineGroup(group)] };
}

/** The first tab of a player's card in the picks: what speaks for and against each of his lines. */
export function PicksLinesTab(card: CardValues) {
  const { sport, playerId } = card;
  const { lines, group, choose, isLoading, hasFailed, retry } = useChosenLine(card);
  const picked = usePickedLine(card);
  const { row, reveal } = useStartAtChosen();
  if (isLoading) return <LoadingView />;
  if (hasFailed) return <FailedView onRetry={retry} />;
  if (!group) {
    return (
      <EmptyView
        icon="pause-circle-outline"
        message="They show here as soon as there are any."
        title="No lines right now"
      />
    );
  }
  const { wagerType = '', outcomeValue } = getFlattenedLineGroupInfo(group);
  const isPicked =
    !!picked.group && getUniqueIdForLineGroup(picked.group) === getUniqueIdForLineGroup(group);
  const outcome = picked.group?.options.find(({ line_id }) => line_id === picked.lineId)?.outcome;
  const line = { sport, playerId, wagerType };
  return (
    <>
      <SidewaysRow row={row}>
        {lines.map((each) => {
          const { wagerType: type = '' } = getFlattenedLineGroupInfo(each);
          return (
            <Chip
              gameType="lounge"
              key={type}
              onLayout={each === group ? reveal : undefined}
              onPress={() => choose(type)}
              selected={each === group}
              text={getShortLabelFromWagerType(sport, type)}
            />
          );
        })}
      </SidewaysRow>
      <PicksRecentGamesChart
        {...line}
        outcome={isPicked ? outcome : undefined}
        value={outcomeValue}
      />
      <CommunityPickPercentage {...nameLine(group)} />
      <PicksRecentOutcomes {...line} />
    </>
  );
}

/**
 * MORE and LESS, at the foot of the card whatever its tab shows. Lines that pause are followed on: they may
 * come back.
 */
export function PicksCardFoot(card: CardValues) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const { group, isLive } = useChosenLine(card);
  const picked = usePickedLine(card);
  const place = useAppSelector(getCachedUserLocation);
  const players = useAppSelector(({ player }) => player.playerInfoMap);
  const rival = useSlip((slip) => group && findRival(group, card.player, slip, players));
  useGameOfLine(card.sport, group?.game_id);
  return (
    <>
      {isLive ? (
        <InGameOverUnderDataHandler gameId={card.gameId ?? ''} sport={card.sport} />
      ) : (
        <PreGameOverUnderDataHandler />
      )}
      {group && (
        <SafeAreaBottomContainer style={styles.foot}>
          <GameScheduleScore
            containerStyle={styles.game}
            gameId={group.game_id}
            sport={group.sport}
            team={card.team}
          />
          <View style={styles.selector}>
            <PicksLineSelector
              buttonColor={backgroundCard}
              buttonSizes={BUTTONS}
              disabled={!!rival}
              isUnsupportedInArea={isLineGroupDisabledInArea(group, place)}
              lineGroup={group}
              notice={rival && `Not with ${rival}`}
              selectedLineGroup={picked.group}
              selectedLineId={picked.lineId}
              source={AnalyticsSources.ContestEntryAddPlayerSource.PlayerCard}
            />
          </View>
        </SafeAreaBottomContainer>
      )}
    </>
  );
}

const BUTTONS = { width: 116, height: 62, triangle: 26 };

const themed = createThemedStyleSheet((theme) => ({
  foot: {
    paddingTop: 12,
    paddingBottom: 12,
    borderTopWidth: 1,
    borderTopColor: theme.gray600,
    backgroundColor: theme.backgroundDark,
  },
  game: { justifyContent: 'center', marginBottom: 8 },
  selector: { paddingHorizontal: 16 },
}));
