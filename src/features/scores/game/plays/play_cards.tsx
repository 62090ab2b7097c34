import type { Play } from '@/core/services';
import {
  formatDownAndDistance,
  getPlayClock,
  INNING_HALVES,
  nflScoringLabels,
} from '@/rules/games';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { ClockIcon, PlayCardFrame } from './play_card_frame';
import { getPeriodTag } from './play_period_card';

interface PlayCardProps {
  play: Play;
  /** Its position in the list, from the top. */
  index: number;
}

export function PlayCardBasketball({ play, index, sport }: PlayCardProps & { sport: string }) {
  const styles = themed.useThemedStyles();
  const details = play.metadata ?? {};
  const { type, team, possession, quarter_name: period, clock } = details;
  const isSteal = type === 'turnover' && details.play_stats?.some(({ stats }) => stats.stl);
  return (
    <PlayCardFrame
      index={index}
      sport={sport}
      team={isSteal ? possession : team}
      text={details.description}
      textLines={3}
      time={
        <>
          <ClockIcon />
          <AppText style={styles.bold}>{getPeriodTag(sport, period)}</AppText>
          <AppText style={styles.plain}>{clock ?? getPlayClock(details)}</AppText>
          <AppText style={styles.bold}>
            {details.away_points} - {details.home_points}
          </AppText>
        </>
      }
    />
  );
}

export function PlayCardFootball({ play, index, sport }: PlayCardProps & { sport: string }) {
  const details = play.metadata ?? {};
  const { type = '', is_scoring_play: isScoring, possession, description } = details;
  return (
    <PlayCardFrame
      index={index}
      label={isScoring ? nflScoringLabels[type] : undefined}
      sport={sport}
      team={possession}
      text={description}
      time={<FootballTime play={play} text={formatDownAndDistance(details)} />}
    />
  );
}

/** The quarter and the clock of a football play, and what follows them. */
export function FootballTime({ play, text }: { play: Play; text?: string }) {
  const styles = themed.useThemedStyles();
  const { quarter_name: quarter } = play.metadata ?? {};
  return (
    <>
      <ClockIcon />
      {!!quarter && <AppText style={styles.bold}>{getPeriodTag(play.sport, quarter)}</AppText>}
      <AppText numberOfLines={1} style={[styles.plain, styles.last]}>
        {[getPlayClock(play.metadata ?? {}), text].filter(Boolean).join(' • ')}
      </AppText>
    </>
  );
}

export function PlayCardMLB({ play, index }: PlayCardProps) {
  const styles = themed.useThemedStyles();
  const { half = '', inning_number: inning, description } = play.metadata ?? {};
  // The id names the hosts and then the guests, who bat first.
  const [, home, away] = play.game_id.split('_');
  return (
    <PlayCardFrame
      hasInitials
      index={index}
      sport="mlb"
      team={half === 'T' ? away : home}
      text={description}
      textLines={3}
      time={
        <AppText style={[styles.bold, styles.alone]}>
          {[INNING_HALVES[half], inning].filter(Boolean).join(' ')}
        </AppText>
      }
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  plain: { ...Fonts.Styles.Caption1, marginLeft: 4, color: theme.gray300 },
  bold: { ...Fonts.Styles.Caption1Bold, marginLeft: 4, color: theme.gray300 },
  last: { flexShrink: 1 },
  alone: { marginLeft: 0 },
}));
