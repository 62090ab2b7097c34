import { MiniCategory } from '@/core/services';
import type { Mini } from '@/state/mini';
import type { ById } from '@/utils/records';

const { FEATURED, LOCAL_DEVELOPER, GAMES, SPORTUTILITY, COMING_SOON, EMBEDDED } = MiniCategory;

const SHOWN: readonly string[] = [FEATURED, LOCAL_DEVELOPER, GAMES, SPORTUTILITY, COMING_SOON];

interface GroupOptions {
  saved: ById<boolean>;
  /** The user builds minis. */
  isDeveloper: boolean;
}

/** The categories in their order, without empty ones. The user's saved minis come first in each. */
export function groupMinis<Listed extends Mini>(
  minis: readonly Listed[],
  { saved, isDeveloper }: GroupOptions,
) {
  const isShown = ({ category }: Mini) =>
    category !== EMBEDDED && (category !== LOCAL_DEVELOPER || isDeveloper);
  // An app that is older than a category lists its minis all the same.
  const groupOf = ({ category = '' }: Mini) => (SHOWN.includes(category) ? category : SPORTUTILITY);
  const rank = ({ id }: Mini) => (saved[id] ? 0 : 1);
  return SHOWN.map((category) => ({
    category,
    minis: minis
      .filter((mini) => isShown(mini) && groupOf(mini) === category)
      .sort((one, other) => rank(one) - rank(other)),
  })).filter((group) => group.minis.length > 0);
}
