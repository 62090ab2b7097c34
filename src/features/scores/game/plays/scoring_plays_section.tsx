import { Fragment } from 'react';
import { View } from 'react-native';
import { PlayService } from '@/core/services';
import {
  describeScorer,
  formatDownAndDistance,
  getSideTeam,
  groupScoringPlays,
  type ScoringPlay,
} from '@/rules/games';
import type { Game } from '@/state/score';
import { RetryNotice } from '@/ui/feedback';
import { useReportLoading } from '@/ui/hooks';
import { PlayerImage } from '@/ui/player_image';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { GameParams } from '../../open_game';
import { Section } from '../kit';
import { FootballTime } from './play_cards';

const { usePlaysByGameId } = PlayService.Hooks;

const QUARTERS: Partial<Record<string, string>> = {
  1: '1st Quarter',
  2: '2nd Quarter',
  3: '3rd Quarter',
  4: '4th Quarter',
  OT: 'Overtime',
};

type ScoringPlaysSectionProps = Pick<GameParams, 'sport' | 'seasonType' | 'season' | 'gameId'> & {
  score: Game;
};

/** How a football game came to its score. */
export function ScoringPlaysSection({ score, ...game }: ScoringPlaysSectionProps) {
  const styles = themed.useThemedStyles();
  const plays = usePlaysByGameId(game.sport, game.seasonType, game.season, game.gameId);
  useReportLoading(plays.isPending);
  const groups = groupScoringPlays(plays.data?.data ?? []);
  const teams = {
    homeTeam: getSideTeam(score, 'home') ?? '',
    awayTeam: getSideTeam(score, 'away') ?? '',
  };
  return (
    <Section title="Scoring Plays">
      {plays.isLoadingError && (
        <RetryNotice onPress={() => plays.refetch()} text="The plays didn’t load. Try again" />
      )}
      {plays.isSuccess && groups.length === 0 && (
        <AppText style={styles.none}>Nobody has scored yet</AppText>
      )}
      {groups.map(([quarter, entries]) => (
        <Fragment key={quarter}>
          <AppText style={styles.quarter}>{QUARTERS[quarter]}</AppText>
          {entries.map(({ play, tryPlay }, index) => (
            <PlayCardFootballScoring
              index={index}
              key={play.play_id}
              patPlay={tryPlay}
              play={play}
              {...teams}
            />
          ))}
        </Fragment>
      ))}
    </Section>
  );
}

interface ScoringCardProps {
  play: ScoringPlay['play'];
  /** The try that followed it. */
  patPlay?: ScoringPlay['tryPlay'];
  index: number;
  homeTeam: string;
  awayTeam: string;
}

/** A score, with the score after it; after a touchdown's try, if that has been played. */
export function PlayCardFootballScoring(props: ScoringCardProps) {
  const { play, patPlay, index, homeTeam, awayTeam } = props;
  const styles = themed.useThemedStyles();
  const details = play.metadata ?? {};
  const after = (patPlay ?? play).metadata ?? {};
  const scorer = describeScorer(details, homeTeam);
  const downText = formatDownAndDistance(details);
  const tryText = patPlay && (after.short_description || after.description);
  const text = details.short_description || details.description;

  const renderPoints = (team: string, points = 0, isScorer: boolean) => (
    <View style={styles.side}>
      <AppText style={[styles.team, isScorer && styles.scorersTeam]}>{team}</AppText>
      <AppText style={[styles.points, isScorer && styles.scorersPoints]}>{points}</AppText>
    </View>
  );
  return (
    <View style={[styles.card, index % 2 === 1 && styles.odd]}>
      <PlayerImage sport="nfl" team={scorer.team} width={24} />
      <View style={styles.play}>
        <AppText style={styles.label}>{scorer.label}</AppText>
        <View style={styles.time}>
          <FootballTime play={play} text={downText === '-' ? undefined : downText} />
        </View>
        <AppText style={styles.text}>{tryText ? `${text} (${tryText})` : text}</AppText>
      </View>
      {renderPoints(homeTeam, after.home_points, scorer.isHome)}
      {renderPoints(awayTeam, after.away_points, !scorer.isHome)}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  quarter: {
    ...Fonts.Styles.ButtonSmall,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
    color: theme.gray300,
  },
  none: { ...Fonts.Styles.Body2Bold, margin: 16, textAlign: 'center', color: theme.secondaryText },
  card: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: theme.backgroundCard,
  },
  odd: { backgroundColor: `${theme.gray500}33` },
  play: { flex: 1, marginLeft: 8 },
  label: {
    ...Fonts.Styles.Caption1Bold,
    marginBottom: 2,
    color: theme.gray300,
    textTransform: 'uppercase',
  },
  time: { flexDirection: 'row', alignItems: 'center' },
  text: { ...Fonts.Styles.Body2, color: theme.gray200 },
  side: { minWidth: 24, alignItems: 'center', marginHorizontal: 8 },
  team: { ...Fonts.Styles.Overline, textAlign: 'center', color: theme.gray200 },
  scorersTeam: { color: theme.gray100 },
  points: { fontFamily: Fonts.OSWALD_BOLD, fontSize: 14, color: theme.gray200 },
  scorersPoints: { color: theme.white },
}));
