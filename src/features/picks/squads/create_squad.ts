import { showToast } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import { setSelectedNav } from '@/state/native_nav';

interface SquadPlan {
  /** To begin with. */
  name?: string;
  onCreated?: () => void;
}

/** Asks for a name, and leads into the new squad and on to whom to invite. */
export const createSquad = ({ name, onCreated }: SquadPlan): void =>
  navigateMain('CreateLeagueNameScreen', {
    name,
    sport: 'lounge',
    createdCallback: ({ league, errors = [] }) => {
      const leagueId = league?.league_id;
      if (!leagueId) {
        showToast({ icon: 'error', text: `Squad creation failed: ${errors[0] ?? 'unknown'}` });
        return;
      }
      onCreated?.();
      // A first squad brings terms to agree to, which cover everything: the way goes on after them.
      appStore.dispatch(
        setSelectedNav('SOLO_OVER_UNDER', leagueId, { sport: 'lounge', isFounded: true }),
      );
    },
  });

export const onPressCreateSquad = () => createSquad({});
