import { type Flow, isBetweenTeams, type Team, type Transfer } from './flows';

/** How far a commissioner has come in a flow. */
export interface Progress {
  flow: Flow;
  /** A move's list goes by the move's place in the flow. */
  step: 'team' | number | 'confirm';
  other?: Team;
  /** A list for each move, in the order of the presses. */
  chosen: readonly (readonly string[])[];
}

const listSteps = ({ moves }: Flow): Progress['step'][] => [
  ...(moves.some(isBetweenTeams) ? (['team'] as const) : []),
  ...moves.map((_move, index) => index),
  'confirm',
];

export const begin = (flow: Flow): Progress => ({
  flow,
  step: listSteps(flow)[0],
  chosen: flow.moves.map(() => []),
});

/** Every choice stays, until a step back from the first one leaves the flow. */
export function stepBy(progress: Progress, distance: 1 | -1): Progress | undefined {
  const steps = listSteps(progress.flow);
  const step = steps[steps.indexOf(progress.step) + distance];
  return step === undefined ? undefined : { ...progress, step };
}

export function canContinue({ step, other, chosen }: Progress): boolean {
  if (step === 'team') return !!other;
  return step === 'confirm' || chosen[step].length > 0;
}

/** What belonged to the team chosen before goes: its players, and picks, whose texts name both teams. */
export function chooseTeam(progress: Progress, other: Team): Progress {
  if (other.rosterId === progress.other?.rosterId) return progress;
  const chosen = progress.flow.moves.map(({ goods, from }, index) =>
    goods === 'players' && from === 'edited' ? progress.chosen[index] : [],
  );
  return { ...progress, other, chosen };
}

/** Teams exchange any number; to and from free agency goes one player at a time. */
export function toggle(progress: Progress, item: string): Progress {
  const chosen = progress.chosen.map((items, index) => {
    if (index !== progress.step) return items;
    if (items.includes(item)) return items.filter((held) => held !== item);
    return isBetweenTeams(progress.flow.moves[index]) ? [...items, item] : [item];
  });
  return { ...progress, chosen };
}

/**
 * Lets go of what is no longer `offered` for its move, where nobody could untick it, and returns to
 * a list that this leaves empty. While all is still there, the progress stays the same object.
 */
export function keepOffered(progress: Progress, offered: readonly string[][]): Progress {
  const chosen = progress.chosen.map((items, index) =>
    items.filter((item) => offered[index].includes(item)),
  );
  if (chosen.flat().length === progress.chosen.flat().length) return progress;
  const emptied = chosen.findIndex((items) => items.length === 0);
  const step = progress.step === 'confirm' && emptied >= 0 ? emptied : progress.step;
  return { ...progress, chosen, step };
}

export function getTransfers({ flow, other, chosen }: Progress, edited: Team): Transfer[] {
  const teams = { edited, other, freeAgency: undefined };
  return flow.moves.map(({ goods, from, to }, index) => ({
    goods,
    from: teams[from],
    to: teams[to],
    chosen: chosen[index],
  }));
}
