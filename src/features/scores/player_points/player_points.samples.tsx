/*
 * Draws the ways in which a player's points, projection and statistics appear, each under a name
 * of its own. `SampleWeek` hands every sample the players' lines and the week they belong to, and
 * the samples pass on what their component needs. The first two show the same figures by different
 * means: `PlayerScoreText` asks for its lines itself, while `PlayerScoreAndProjection` shows only
 * what the store already holds.
 */
import { View } from 'react-native';
import { OutlineButton } from '@/ui/buttons';
import { SampleOwner, SampleRow, type Samples } from '@/ui/samples';
import { ScoreBreakdownModal } from '../breakdown/score_breakdown_modal';
import { ScoreBreakdownTutorialTooltip } from '../breakdown/tutorial_tooltips';
import { SampleWeek } from '../sample_week';
import { PlayerScoreAndProjection } from './player_score_and_projection';
import { PlayerScoreText } from './player_score_text';
import { PlayerStatText } from './player_stat_text';

/**
 * Each entry is a function, so its elements are not built before it is called. Samples that take
 * the first line need `SampleWeek` to give at least one, since they read its `player_id` at once.
 * The last sample keeps its visibility in `SampleOwner`: the button sets it, and `onClose` takes
 * it back.
 */
export const samples: Samples = {
  'Points over projections': () => (
    <SampleWeek>
      {({ lines, leagueId, week }) => (
        <SampleRow>
          {lines.map(({ player_id: id }) => (
            <PlayerScoreText
              enableDynamicProj
              key={id}
              leagueId={leagueId}
              playerId={id}
              week={week}
            />
          ))}
        </SampleRow>
      )}
    </SampleWeek>
  ),
  'The same in a matchup': () => (
    <SampleWeek>
      {({ lines, leagueId, sport, season, week }) => (
        <SampleRow>
          {lines.map(({ player_id: id, team }) => (
            <PlayerScoreAndProjection
              leagueId={leagueId}
              sport={sport}
              season={season}
              team={team}
              enableDynamicProj
              key={id}
              playerId={id}
              week={week}
            />
          ))}
        </SampleRow>
      )}
    </SampleWeek>
  ),
  // Basketball lines are filed by game, so the second text passes a `gameId`, which is empty if
  // the line names no game. Both take `lines` out before the spread, so that only the values of
  // the week go on as props.
  Statistics: () => (
    <>
      <SampleWeek>
        {({ lines, ...week }) => (
          <PlayerStatText {...week} playerId={lines[0].player_id} week={week.week} />
        )}
      </SampleWeek>
      <SampleWeek sport="nba">
        {({ lines: [line], ...week }) => (
          <PlayerStatText
            {...week}
            flip
            gameId={line.game_id ?? ''}
            highlightStatLabel="boards"
            highlightStatType="reb"
            playerId={line.player_id}
          />
        )}
      </SampleWeek>
    </>
  ),
  'The hint of a first matchup': () => (
    <SampleWeek>
      {({ lines: [{ player_id: id }], leagueId, week }) => (
        <View
          style={{ height: 60, marginHorizontal: -16, marginBottom: 70, justifyContent: 'center' }}
        >
          <View style={{ width: '50%', paddingRight: 24 }}>
            <PlayerScoreText
              interactable={false}
              leagueId={leagueId}
              playerId={id}
              rightAligned
              week={week}
            />
          </View>
          <ScoreBreakdownTutorialTooltip
            isFirst
            leagueId={leagueId}
            matchupRoster={{ starters: [id] }}
            week={week}
          />
        </View>
      )}
    </SampleWeek>
  ),
  'A breakdown of a screen’s own': () => (
    <SampleWeek>
      {({ lines: [line], ...week }) => (
        <SampleOwner initial={false}>
          {(visible, setVisible) => (
            <>
              <OutlineButton onPress={() => setVisible(true)} text="Breakdown" />
              <ScoreBreakdownModal
                {...week}
                onClose={() => setVisible(false)}
                playerId={line.player_id}
                showExtraData
                stat={line.stats}
                visible={visible}
              />
            </>
          )}
        </SampleOwner>
      )}
    </SampleWeek>
  ),
};
