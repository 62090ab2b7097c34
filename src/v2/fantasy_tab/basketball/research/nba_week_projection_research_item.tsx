/*
 * Draws one narrow card for a single game of a player's week, setting the expected fantasy points
 * over the points made. The game's week and id pick one projection line and one statistics line
 * out of the store through findGameLine. Both are scored under the league's scoring settings and
 * printed as rows below a head with the weekday, the opponent and its logo. The card keeps no
 * state of its own, so a change to either line in the store shows at the next render.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ScheduleVsText } from '@/features/players/marks/schedule_vs_text';
import { getWeekdayIndex, WEEKDAYS } from '@/rules/games';
import { calcScore, formatPoints } from '@/rules/scoring';
import type { ScheduledGame } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { TeamLogo } from '@/ui/player_image';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { panelTexts } from './research_panel';
import { type ClubSeason, findGameLine, getOpponent } from './week_games';

interface NbaWeekProjectionResearchItemProps extends ClubSeason {
  playerId: string;
  leagueId?: string;
  game: ScheduledGame;
  onPress?: () => void;
}

/** One game: its day and opponent, the points expected and the points made so far. */
export function NbaWeekProjectionResearchItem(props: NbaWeekProjectionResearchItemProps) {
  const { sport, season, team, leagueId, game, onPress } = props;
  const { week, game_id: gameId } = game;
  const styles = themed.useThemedStyles();
  const texts = panelTexts.useThemedStyles();
  const scoring = useLeagueValue(leagueId, (league) => league?.scoring_settings);
  // The whole props object serves as the key here, since it carries both the playerId and the
  // season that findGameLine reads.
  const proj = useAppSelector((state) => findGameLine(state, 'playerProjections', props, game));
  const stat = useAppSelector((state) => findGameLine(state, 'playerStats', props, game));
  // A missing line stays undefined instead of becoming a score, and the rows below print it as
  // "-". A line that scores 0 is not undefined, so it still goes through formatPoints. The keys
  // double as row labels, and their order here is the order on the card.
  const points = {
    PROJ: proj && calcScore(sport, proj.stats, scoring, true, week),
    FINAL: stat && calcScore(sport, stat.stats, scoring),
  };

  const content = (
    <FixedTextSize>
      <Row style={styles.head}>
        <AppText style={styles.day}>{WEEKDAYS[getWeekdayIndex(game.date)]}</AppText>
        <ScheduleVsText
          sport={sport}
          season={season}
          team={team}
          week={week}
          gameId={gameId}
          style={styles.opponent}
        />
        <TeamLogo
          sport={sport}
          style={styles.logo}
          team={getOpponent(game, team)}
          useInitials={false}
        />
      </Row>
      {Object.entries(points).map(([label, value]) => (
        <Row key={label} style={styles.line}>
          <AppText style={texts.label}>{label}</AppText>
          <AppText style={styles.points}>{value === undefined ? '-' : formatPoints(value)}</AppText>
        </Row>
      ))}
    </FixedTextSize>
  );
  // Both branches use the same card style, so a card keeps its size whether or not it can be
  // pressed.
  return onPress ? (
    <Touchable onPress={onPress} style={styles.card}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.card}>{content}</View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { width: 104, paddingBottom: 6, borderRadius: 12, backgroundColor: theme.backgroundCard },
  head: {
    height: 30,
    justifyContent: 'center',
    marginBottom: 4,
    borderBottomWidth: 1,
    borderColor: theme.gray600,
  },
  day: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  opponent: { ...Fonts.Styles.Caption1, color: theme.gray200 },
  logo: { width: 16, height: 16, marginLeft: 4 },
  line: { height: 26, justifyContent: 'space-between', paddingHorizontal: 10 },
  points: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
}));
