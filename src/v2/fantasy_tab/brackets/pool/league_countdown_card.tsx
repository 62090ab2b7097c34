import { isLeagueOfLegends } from '@/constants/sports';
import { buildSettings } from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { navigateMain } from '@/navigation';
import type { Draft } from '@/state/draft';
import type { League } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { LeagueSectionCard } from '@/ui/cards';
import { CountdownDigits, useSecondsUntil } from '@/ui/indicators';
import { useAppTheme } from '@/ui/theme';
import { getTimeOfWallClock, US_PACIFIC } from '@/utils/time_zones';

interface LeagueCountdownCardProps {
  sport: string;
  isBracket?: boolean;
  /** With both, the draft can be practised meanwhile. */
  league?: League;
  draft?: Draft;
}

function readOpeningTime(): number {
  const [year, month, day, hour, minute, second] = buildSettings.bracketsOpenAt
    .split(/\D+/)
    .map(Number);
  return getTimeOfWallClock({ year, month, day, hour, minute, second }, US_PACIFIC);
}

function getTexts({ sport, isBracket }: LeagueCountdownCardProps) {
  const { cbb, lol } = KEYS.leagueCountdownCard;
  if (!isLeagueOfLegends(sport)) {
    return { title: 'Brackets open on March 12th', description: localize(cbb.description) };
  }
  if (isBracket) {
    return { title: 'Brackets open on March 15th', description: 'Waiting for Vodizeva Kickoff' };
  }
  const split = sport === 'cblol' ? lol.winterSplit : lol.summerSplit;
  return { title: localize(lol.title), description: localize(split) };
}

/** Says when a tournament's brackets or a season open, and counts down to it. */
export function LeagueCountdownCard(props: LeagueCountdownCardProps) {
  const { sport, league, draft } = props;
  const theme = useAppTheme();
  const seconds = useSecondsUntil(readOpeningTime());
  const { title, description } = getTexts(props);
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
