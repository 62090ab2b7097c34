import { showToast } from '@/core/message_bus';
import { navigateMain } from '@/navigation';

interface SquadPlan {
  /** To begin with. */
  name?: string;
  onCreated?: () => void;
}

/** Asks for a name. The way leads on into the new squad, and to whom to invite. */
export const createSquad = ({ name, onCreated }: SquadPlan): void =>
  navigateMain('CreateLeagueNameScreen', {
    name,
    sport: 'lounge',
    createdCallback: ({ league, errors = [] }) => {
      if (league) onCreated?.();
      else showToast({ icon: 'error', text: `Squad creation failed: ${errors[0] ?? 'unknown'}` });
    },
  });

export const onPressCreateSquad = () => createSquad({});
