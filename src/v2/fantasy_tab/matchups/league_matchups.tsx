/*
 * Lists a week's matchups as cards under a heading with a week selector. Three hooks, all given
 * the same league and week, supply the load state, whether the matchups are still pending, and one
 * roster id for each card. From these the body becomes a note, a notice about the missing week, or
 * the cards, and a tap on a card opens its matchup.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '@/ui/buttons';
import { RetryNotice } from '@/ui/feedback';
import { InTurn, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LeagueMatchupHeader } from './header/league_matchup_header';
import { openMatchup } from './open_matchup';
import { LeagueWeekSelector } from './weeks/league_week_selector';
import { MissingWeek } from './weeks/missing_week';
import { PendingMatchupsNote, useAreMatchupsPending } from './weeks/pending_matchups_note';
import { useLeagueWeek } from './weeks/use_league_week';
import { useMatchupRosterIds } from './weeks/use_matchup_roster_ids';

interface LeagueMatchupsProps {
  leagueId: string;
  sport: string;
  /** Its host holds it: `useSelectedWeek('league', …)`. */
  week: number;
  /** Stands above the cards, while there are any. */
  banner?: ReactNode;
}

/** All matchups of a week, each a card that opens it. */
export function LeagueMatchups({ leagueId, sport, week, banner }: LeagueMatchupsProps) {
  const styles = themed.useThemedStyles();
  const load = useLeagueWeek(leagueId, week);
  const isPending = useAreMatchupsPending(leagueId, week);
  const rosterIds = useMatchupRosterIds(leagueId, week);

  // `InTurn` is keyed by place, so its slots survive a change of week, while the touchable inside
  // is keyed by roster and is mounted anew when another team takes that place. The header is not
  // interactable, which leaves the tap to the card.
  const renderMatchups = () => {
    // Pending comes first because such a week may have no rosters either, and would otherwise be
    // shown as missing.
    if (isPending) return <PendingMatchupsNote />;
    // This looks at the stored rosters and not at the load's status: after a failed reload, cards
    // that are already there stay, with a retry notice above them.
    if (rosterIds.length === 0) return <MissingWeek {...load} />;
    return (
      <View style={styles.cards}>
        {load.status === 'failed' && (
          <RetryNotice
            onPress={load.reload}
            style={styles.notice}
            text={localize(KEYS.roster.scoresFailed)}
          />
        )}
        {banner}
        {rosterIds.map((rosterId, place) => (
          <InTurn key={place}>
            <Touchable key={rosterId} onPress={() => openMatchup(leagueId, week, rosterId)}>
              <LeagueMatchupHeader
                interactable={false}
                leagueId={leagueId}
                rosterId1={rosterId}
                week={week}
              />
            </Touchable>
          </InTurn>
        ))}
      </View>
    );
  };

  // The selector is outside the part that varies, so another week can be chosen even from an empty
  // or pending one.
  return (
    <View>
      <Row style={styles.heading}>
        <AppText role="heading" style={styles.title}>
          Matchups
        </AppText>
        <LeagueWeekSelector leagueId={leagueId} sport={sport} type="league" week={week} />
      </Row>
      {renderMatchups()}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  heading: { justifyContent: 'space-between', paddingLeft: 4 },
  title: { ...Fonts.Styles.Title, fontFamily: Fonts.POPPINS_EXTRABOLD, color: theme.primaryText },
  cards: { gap: 12 },
  notice: { margin: 0 },
}));
