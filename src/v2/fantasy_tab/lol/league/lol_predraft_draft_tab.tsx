/*
 * Builds the draft tab of a league before its season: the general predraft view, filled with a
 * promotion, a card of rules in plain sentences and the scoring settings. The sentences are worked
 * out from the league's settings on each render, so a changed setting shows up without further
 * steps.
 */
import { StyleSheet, View } from 'react-native';
import { leagueMenuImages } from '@/assets/catalogues/league_menu';
import { lolImages } from '@/assets/catalogues/lol';
import { countsBestTwoGames, hasFastFive } from '@/rules/lol';
import { isFaabLeague } from '@/rules/waivers';
import type { League } from '@/state/league';
import { LeagueSectionCard } from '@/ui/cards';
import { counted } from '@/utils/text';
import { useLeagueValue } from '../../hooks';
import { PreDraftTabDraft } from '../../league_detail/pre_draft/pre_draft_tab_draft';
import { DailyWaiverSchedule } from '../../league_settings/rules/daily_waivers/daily_waiver_schedule';
import {
  ScoringSettingsCard,
  SettingsIconLine,
} from '../../league_settings/scoring/scoring_settings_card';
import { FastFivePromo } from '../champions/fast_five_promo';

/** What a league of this game is played by, in a few lines. */
function RulesCard({ league }: { league: League }) {
  const { settings } = league;
  // For a league of 10 teams with 8 roster positions the first line counts the teams and ends in
  // "of 8". A rule that doesn't apply leaves `false` in the list, and a missing count or budget is
  // written as 0.
  const lines = [
    {
      source: leagueMenuImages.team,
      text: `${counted(settings.num_teams ?? 0, 'team')} of ${league.roster_positions?.length ?? 0}`,
    },
    {
      source: leagueMenuImages.match,
      text: 'Pick a champion for each of your players, and ban one from each opponent',
    },
    {
      source: leagueMenuImages.leagueScoring,
      text: countsBestTwoGames(league)
        ? 'Of each match, the best two games count'
        : 'Every game of a match counts',
    },
    hasFastFive(league) && {
      source: lolImages.fast_five,
      text: 'Whoever reaches the goal of his position first earns extra points',
    },
    {
      source: leagueMenuImages.playerWaiver2,
      text: isFaabLeague(settings)
        ? `Waivers are bid for, with $${settings.waiver_budget ?? 0} for the season`
        : 'Waivers go by their order',
    },
  ];
  // `line &&` passes over the `false` entries. The text is the key, so two lines must never read
  // the same.
  return (
    <LeagueSectionCard icon="book-outline" title="How we play">
      <View style={styles.lines}>
        {lines.map((line) => line && <SettingsIconLine key={line.text} {...line} />)}
      </View>
      <DailyWaiverSchedule settings={settings} />
    </LeagueSectionCard>
  );
}

/** Before the season: when the draft is, who is in, and by which rules the league plays. */
export function LolPredraftDraftTab({ leagueId }: { leagueId: string }) {
  // The rules card needs the league itself and so waits until the store holds it. The other parts
  // take just the id and are drawn from the first render.
  const league = useLeagueValue(leagueId, (held) => held);
  return (
    <PreDraftTabDraft leagueId={leagueId}>
      <FastFivePromo leagueId={leagueId} />
      {league && <RulesCard league={league} />}
      <ScoringSettingsCard leagueId={leagueId} />
    </PreDraftTabDraft>
  );
}

const styles = StyleSheet.create({ lines: { gap: 12 } });
