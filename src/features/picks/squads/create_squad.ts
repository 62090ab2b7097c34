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
    createdCallback: ({ league }) => league && onCreated?.(),
  });

export const onPressCreateSquad = () => createSquad({});
