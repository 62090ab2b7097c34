/*
 * Tells when brackets or a season open and counts the seconds down to that moment. The opening
 * time comes from the build settings and is read as Pacific time, while the texts depend on the
 * sport and on whether the card stands for a bracket. A League of Legends bracket gets a card of
 * its own with a picture behind it; everything else uses the common section card, which can also
 * offer a practice draft.
 */
import { StyleSheet, View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { isLeagueOfLegends } from '@/constants/sports';
import { buildSettings } from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import type { Draft } from '@/state/draft';
import type { League } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { Picture } from '@/ui/images';
import { CountdownDigits, useSecondsUntil } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { getTimeOfWallClock, US_PACIFIC } from '@/utils/time_zones';

/**
 * Passed whole to getTexts, so the sport and the bracket flag that choose the words are the same
 * ones that choose the layout.
 */
interface LeagueCountdownCardProps {
  sport: string;
  isBracket?: boolean;
  /** With both, the draft can be practised meanwhile. */
  league?: League;
  draft?: Draft;
}

/** Its picture is dark in every theme. */
const WHITE = '#FFFFFF';

/**
 * Takes the setting apart at each run of non-digits, so "2030-03-12 09:00:00" would give 2030, 3,
 * 12, 9, 0 and 0. The setting must start with the year and keep this order down to the second, as
 * the parts are told apart by position alone. The month goes on as written, with nothing
 * subtracted.
 */
function readOpeningTime(): number {
  const [year, month, day, hour, minute, second] = buildSettings.bracketsOpenAt
    .split(/\D+/)
    .map(Number);
  // The zone is named outright, so the device's own time zone doesn't shift the opening.
  return getTimeOfWallClock({ year, month, day, hour, minute, second }, US_PACIFIC);
}

function getTexts({ sport, isBracket }: LeagueCountdownCardProps) {
  const { cbb, lol } = KEYS.leagueCountdownCard;
  // Other sports leave here whatever the bracket flag says, so the flag only matters for League of
  // Legends.
  if (!isLeagueOfLegends(sport)) {
    return { title: 'Brackets open on March 12th', description: localize(cbb.description) };
  }
  if (isBracket) {
    return { title: 'Brackets open on March 15th', description: 'Waiting for Vodizeva Kickoff' };
  }
  // Only "cblol" gets the winter text; the remaining League of Legends sports share the summer
  // one.
  const split = sport === 'cblol' ? lol.winterSplit : lol.summerSplit;
  return { title: localize(lol.title), description: localize(split) };
}

/** Says when a tournament's brackets or a season open, and counts down to it. */
export function LeagueCountdownCard(props: LeagueCountdownCardProps) {
  const { sport, league, draft } = props;
  const theme = useAppTheme();
  // Both layouts drop the digits once this reaches 0, while the title and description stay.
  const seconds = useSecondsUntil(readOpeningTime());
  const { title, description } = getTexts(props);
  // This layout has no practice button, even when a league and a draft are given.
  if (props.isBracket && isLeagueOfLegends(sport)) {
    return (
      <View style={styles.card}>
        <Picture contentFit="cover" source={lolImages.bracket_ground} style={styles.ground} />
        <Row style={styles.heading}>
          <Picture size={40} source={lolImages.bracket_emblem} />
          <View style={styles.texts}>
            <AppText accessibilityRole="header" style={styles.title}>
              {title}
            </AppText>
            <AppText style={styles.description}>{description}</AppText>
          </View>
        </Row>
        {seconds > 0 && (
          <CountdownDigits counterColor={WHITE} labelColor={WHITE} secondsRemaining={seconds} />
        )}
      </View>
    );
  }
  // The button needs both the league and the draft, because the mock draft screen is opened with
  // the two of them.
  return (
    <LeagueSectionCard
      description={description}
      icon="calendar-outline"
      iconColor={theme.getColorForSport(sport)}
      title={title}
    >
      {seconds > 0 && (
        <CountdownDigits counterColor={theme.primaryText} secondsRemaining={seconds} />
      )}
      {league && draft && (
        <OutlineButton
          borderColor={theme.getColorForSport(sport)}
          height={48}
          onPress={() => navigateMain('LeagueMockDraftScreen', { league, draft })}
          text={localize(KEYS.leagueDraftCard.button.practice).toUpperCase()}
        />
      )}
    </LeagueSectionCard>
  );
}

/**
 * A plain style sheet is enough, since its only colour is the fixed white that doesn't follow the
 * theme. The ground is positioned absolutely and rendered first, so the texts lie over it, and the
 * card's hidden overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  heading: { gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Subhead, lineHeight: 22, color: WHITE },
  description: { ...Fonts.Styles.Body3, lineHeight: 17, color: WHITE },
});
