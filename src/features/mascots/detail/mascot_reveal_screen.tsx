/*
 * Shows the reveal modal as a whole screen, where closing it and its league action both just go
 * back one page. Picking a starter sends the mascot's type to the league for its present week, and
 * a failed result is passed on to have its reason shown.
 */
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getPresentWeek } from '@/rules/league';
import { setLeagueMascot } from '../league/set_league_mascot';
import type { ShownMascot } from '../tile/tile';
import { MascotRevealModal } from './mascot_reveal';

interface MascotRevealScreenProps {
  mascot: ShownMascot;
  /** Where it may cheer for the user's team. */
  leagueId?: string;
}

/** A new mascot on a page of its own. */
export function MascotRevealScreen({ mascot, leagueId }: MascotRevealScreenProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const leg = useAppSelector(({ league }) => getPresentWeek(league.leaguesMap[leagueId ?? '']));
  return (
    <MascotRevealModal
      forceVisible
      hasLeague={!!leagueId}
      mascot={mascot}
      onClose={goBack}
      onSetStarter={async (typeId) => {
        // Without a league this does nothing. The dispatch is awaited first, since the reason is
        // read from its settled result.
        if (leagueId) showReasonIfFailed(await dispatch(setLeagueMascot(leagueId, leg, typeId)));
      }}
      onUseAsMascotLeague={goBack}
      visible
    />
  );
}
