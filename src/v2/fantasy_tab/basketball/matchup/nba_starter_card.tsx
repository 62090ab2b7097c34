/*
 * Puts two opposing starters or bench players side by side with the slot's badge between them. It
 * works out what both halves must agree on, above all the height of the name, and passes it down;
 * each half then loads its own games. The first starter's row may also carry the tutorial hint,
 * laid over the left player.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { isChoiceFixed } from '@/rules/basketball/game_choice';
import { getPlayerGames } from '@/state/league';
import {
  type MatchupPositionRowProps,
  SlotBetween,
} from '../../matchups/rows/matchup_position_row';
import { FacingRow } from '../../matchups/rows/matchup_sections';
import { useIsOffRoster } from '../../matchups/rows/row_place';
import { NbaMatchupPlayerItem } from './nba_matchup_player_item';
import { ScoreTutorialHint } from './score_tutorial_hint';

/**
 * A nickname on either side raises both heads to 64, so that the headers and tabs below start
 * level.
 */
const NAME_HEIGHT = { plain: 56, withNickname: 64 };

/** The two basketball players who fill the same slot, each with his games of the week. */
export function NbaStarterCard(props: MatchupPositionRowProps) {
  const { leagueId, week, rosterId1, rosterId2, item1, item2, isStarter, index } = props;
  const [isOffRoster1, isOffRoster2] = useIsOffRoster(props, item1?.playerId, item2?.playerId);
  const player = item1?.player;
  // Undefined when the left slot is empty, which also rules out the lock on the badge and the
  // tutorial.
  const first = player && { leagueId, week, rosterId: rosterId1, player };
  // Only the left player's pick decides whether the badge shows a lock; the right one's has no
  // say.
  const isLocked = useAppSelector(
    (state) => !!first && isChoiceFixed(getPlayerGames(state, first).picked),
  );
  // Nicknames are kept in a roster's metadata under p_nick_ followed by the player's id. The
  // selector returns a plain boolean, so other changes to the rosters don't redraw the card.
  const hasNickname = useAppSelector(({ league }) => {
    const rosters = league.rostersInLeagueMap[leagueId];
    const nicknameOf = (rosterId = 0, playerId = '') =>
      rosters?.[rosterId]?.metadata?.[`p_nick_${playerId}`];
    return !!(nicknameOf(rosterId1, item1?.playerId) || nicknameOf(rosterId2, item2?.playerId));
  });
  const headerHeight = hasNickname ? NAME_HEIGHT.withNickname : NAME_HEIGHT.plain;
  const shared = { leagueId, week, isStarter, headerHeight };

  // The week is part of each key, so another week or player mounts a fresh half and an open
  // lock-in question isn't carried over. The right half also needs a roster id, compared with
  // undefined so that 0 would count as one. The hint starts at headerHeight, right below the
  // names.
  return (
    <View>
      <FacingRow
        badgeLine={headerHeight}
        left={
          item1 && (
            <NbaMatchupPlayerItem
              {...shared}
              flip
              isOffRoster={isOffRoster1}
              key={`${item1.playerId}_${week}`}
              playerData={player}
              rosterId={rosterId1}
            />
          )
        }
        right={
          item2 &&
          rosterId2 !== undefined && (
            <NbaMatchupPlayerItem
              {...shared}
              isOffRoster={isOffRoster2}
              key={`${item2.playerId}_${week}`}
              playerData={item2.player}
              rosterId={rosterId2}
            />
          )
        }
      >
        <SlotBetween {...props} isLocked={isLocked} />
      </FacingRow>
      {first && isStarter && index === 0 && !props.hideTooltips && (
        <ScoreTutorialHint {...first} top={headerHeight} />
      )}
    </View>
  );
}
