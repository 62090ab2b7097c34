import { useAppNavigation } from '@/navigation';
import { useBusActions } from '@/ui/hooks';
import { BracketContainer } from './bracket_container';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    bracket_panel: { close: { leagueId: string } };
  }
}

interface BracketDetailModalProps {
  leagueId: string;
  rosterId: number;
}

/** An entry's bracket as a screen: its owner fills it in, others look on once the games have begun. */
export function BracketDetailModal({ leagueId, rosterId }: BracketDetailModalProps) {
  const { goBack } = useAppNavigation();
  // The entry has been deleted in its settings.
  useBusActions('bracket_panel', 'leagueId', leagueId, { close: () => goBack() });
  return <BracketContainer leagueId={leagueId} onClose={goBack} rosterId={rosterId} />;
}
