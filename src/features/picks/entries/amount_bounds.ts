import { toPointNumber } from '@/utils/numbers';

/** The smallest and the largest amount among the user's entries. */
export interface AmountSpan {
  amountMin: number;
  amountMax: number;
}

export interface AmountInputs {
  minInput: string;
  maxInput: string;
}

/** Digits and one point: what browsers take for a number besides, "1e2" or "0x10", is none. */
const isAmount = (text: string) => /^\d*\.?\d*$/.test(text) && /\d/.test(text);

export const writeAmount = (amount: number) => amount.toFixed(2);

export const toInputs = ({ amountMin, amountMax }: AmountSpan): AmountInputs => ({
  minInput: writeAmount(amountMin),
  maxInput: writeAmount(amountMax),
});

/** A lower bound that passes the upper one takes it along, and the other way round. */
export function typeAmount(
  { minInput, maxInput }: AmountInputs,
  field: keyof AmountInputs,
  entry: string,
): AmountInputs {
  const text = toPointNumber(entry);
  const typed = isAmount(text) ? text : '';
  if (field === 'minInput') {
    return { minInput: typed, maxInput: Number(typed) > Number(maxInput) ? typed : maxInput };
  }
  const isBelow = typed !== '' && Number(typed) < Number(minInput);
  return { minInput: isBelow ? typed : minInput, maxInput: typed };
}

/** What the inputs come to: never beyond the span, which also stands in for an empty field. */
export function getEffectiveBounds(
  { minInput, maxInput }: AmountInputs,
  { amountMin, amountMax }: AmountSpan,
): [number, number] {
  const read = (text: string, otherwise: number) => (isAmount(text) ? Number(text) : otherwise);
  return [
    Math.max(read(minInput, amountMin), amountMin),
    Math.min(read(maxInput, amountMax), amountMax),
  ];
}
