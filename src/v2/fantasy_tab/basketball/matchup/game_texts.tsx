import { ScheduleVsText } from '@/features/players/marks/schedule_vs_text';
import { describeTipOff } from '@/rules/basketball/game_status';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { NbaGameStatusText } from '../nba_game_status_text';
import { type ShownGame, SPORT } from '../use_player_games';
import { type MatchupSide, useSideStyles } from './side';

interface GameTextProps extends MatchupSide {
  game: ShownGame;
  color?: string;
}

interface OpponentTextProps extends GameTextProps {
  /** In front of it: the own team, and what else belongs to it. */
  lead?: string;
  appendedText?: string;
}

/** "vs BOS", coloured by how well they defend against him unless it is given a colour. */
export function OpponentText({ game, player, season, flip, color, ...texts }: OpponentTextProps) {
  const lead = texts.lead ? `${texts.lead} ` : '';
  return (
    <ScheduleVsText
      season={season}
      color={color}
      appendedText={texts.appendedText}
      atText={`${lead}@ `}
      gameId={game.gameId}
      position={player.position ?? undefined}
      sport={SPORT}
      style={useSideStyles(flip).detail}
      team={game.team}
      useDefenseRankColor={!color}
      vsText={`${lead}vs `}
    />
  );
}

export const StatusText = ({ game, season, week, color }: GameTextProps) => (
  <NbaGameStatusText
    season={season}
    week={week}
    gameId={game.gameId}
    minimalMode
    team={game.team}
    textColor={color}
  />
);

/** "Today 7:30pm", which stands out in the given colour, or "Sat 7:30pm". */
export function TipOffText({ game, flip, color }: GameTextProps) {
  const { text, isToday } = describeTipOff(game.startTime);
  const standsOut = isToday && !!color;
  return (
    <AppText
      color={standsOut ? color : undefined}
      numberOfLines={1}
      style={[
        useSideStyles(flip).detail,
        standsOut ? Fonts.Styles.FootnoteBold : Fonts.Styles.Footnote,
      ]}
    >
      {isToday ? `Today ${text}` : text}
    </AppText>
  );
}
