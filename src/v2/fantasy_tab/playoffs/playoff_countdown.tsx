/*
 * Shows a card that counts down to the first playoff games of a league. The outer component
 * gathers league, sport and season data and decides whether there is anything to count; the inner
 * one runs the clock and draws the card, with a button to the playoff settings where the sport has
 * them.
 */
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { FIRST_PLAYOFF_WEEK } from '@/rules/playoffs';
import { IconButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { CountdownDigits, useSecondsUntil } from '@/ui/indicators';
import { useAppTheme } from '@/ui/theme';
import { useLeagueSport, useLeagueValue, useWeeksUntilPlayoffs } from '../hooks';
import { getPlayoffStartTime } from './playoff_start';

const WEEKS_OF_NOTICE = 2;

/** Counts down through the last two weeks before a league's playoffs; nothing at other times. */
export function PlayoffCountdown({ leagueId }: { leagueId: string }) {
  const sport = useLeagueSport(leagueId) ?? '';
  // A finished league yields no week, which ends in the early return below.
  const week = useLeagueValue(leagueId, (league) =>
    // An earlier season's weeks are not those of the calendar.
    league?.status === 'complete' ? undefined : league?.settings.playoff_week_start,
  );
  const weeksLeft = useWeeksUntilPlayoffs(leagueId) ?? 0;
  const seasonStart = useAppSelector((state) => state.sportInfo[sport]?.season_start_date);
  // With 2 weeks of notice, 2 or 1 weeks left show the card, while 3, 0 or an unknown number,
  // which counts as 0, show nothing.
  if (!week || !seasonStart || weeksLeft <= 0 || weeksLeft > WEEKS_OF_NOTICE) return null;
  // The result also serves as the key of Countdown, so a changed start mounts a fresh one.
  const startTime = getPlayoffStartTime(sport, seasonStart, week);
  return (
    <Countdown
      hasSettings={!!FIRST_PLAYOFF_WEEK[sport]}
      key={startTime}
      leagueId={leagueId}
      startTime={startTime}
      week={week}
    />
  );
}

interface CountdownProps {
  leagueId: string;
  /** Other sports' leagues have no page for their playoffs. */
  hasSettings: boolean;
  startTime: number;
  week: number;
}

/**
 * Kept apart from PlayoffCountdown so that the clock's hook runs only once a start time is known.
 */
function Countdown({ leagueId, hasSettings, startTime, week }: CountdownProps) {
  const { mint, primaryText } = useAppTheme();
  const secondsRemaining = useSecondsUntil(startTime);
  // The card goes away by itself when the clock runs out, even if the count of weeks has not
  // changed yet.
  if (secondsRemaining === 0) return null;
  return (
    <LeagueSectionCard
      description={`Playoffs begin week ${week}`}
      icon="git-network-outline"
      right={
        hasSettings && (
          <IconButton
            color={primaryText}
            label={localize(KEYS.playoffSettings.header)}
            name="settings-outline"
            onPress={() => navigateMain('EditPlayoffSettingsScreen', { leagueId })}
            size={20}
          />
        )
      }
      title="Playoffs approaching!"
    >
      <CountdownDigits counterColor={mint} secondsRemaining={secondsRemaining} />
    </LeagueSectionCard>
  );
}
