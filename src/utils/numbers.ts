import { addCommasToNumberString } from './text';

interface Rounding {
  decimals?: number;
}

/** Rounds to so many places, a half upwards. */
export function round(value: number, decimals: number): number {
  const factor = 10 ** decimals;
  // 1.005 × 100 is a hair below 100.5: the fifteen digits that a number holds for sure decide.
  return Math.round(Number((value * factor).toPrecision(15))) / factor;
}

/** 1234.5 → "1,234.5". */
export function getLocalizedStringFromNumber(value: number, { decimals = 1 }: Rounding = {}) {
  // Long lists are full of numbers, and phones take their time over `toLocaleString`.
  return addCommasToNumberString(round(value, decimals).toFixed(decimals));
}

/** 10000 → "10.0k", 2500000 → "2.5m"; smaller numbers in full. */
export function getDisplayableStringFromNumber(value: number, rounding: Rounding = {}): string {
  if (value >= 1_000_000) return `${getLocalizedStringFromNumber(value / 1_000_000, rounding)}m`;
  if (value >= 10_000) return `${getLocalizedStringFromNumber(value / 1_000, rounding)}k`;
  return getLocalizedStringFromNumber(value, rounding);
}

export function getNumberUpToDecimals(
  value: number | null | undefined,
  { decimals = 1 }: Rounding = {},
): number {
  return value ? round(value, decimals) : 0;
}

const ORDINAL_ENDINGS: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** 1 → "1st", 12 → "12th", 22 → "22nd". */
export function getOrdinalFromNumber(value: number): string {
  const isTeen = [11, 12, 13].includes(value % 100);
  return `${value}${(!isTeen && ORDINAL_ENDINGS[value % 10]) || 'th'}`;
}

/** 5 → "05" for a width of 2. */
export const prefixNumberWithFillerDigits = (value: number, width: number) =>
  String(value).padStart(width, '0');

/** Whether a text is a decimal number and nothing else. */
export const isNumeric = (text: string | number | null | undefined) =>
  /^[-+]?(\d+(\.\d*)?|\.\d+)$/.test(String(text).trim());

export interface NumberRules {
  /** What stands behind the point is dropped. */
  isWhole?: boolean;
  /** A number with a point is none. */
  refusesPoint?: boolean;
  min?: number;
  max?: number;
}

/** "1,000" or "12,500.5", but not "0,125". */
const THOUSANDS = /^[-+]?[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/;

/**
 * A number as somebody typed it, with a point and nothing else between its digits: many keyboards
 * have a comma where others have the point. "12,5" → "12.5", "1,000" → "1000".
 */
export const toPointNumber = (text: string) =>
  THOUSANDS.test(text.trim()) ? text.replaceAll(',', '') : text.replace(',', '.');

/** What somebody has typed as a number, an emptied field as 0. Nothing when it is none, or out of bounds. */
export function readNumber(
  text: string,
  {
    isWhole,
    refusesPoint,
    min = Number.NEGATIVE_INFINITY,
    max = Number.POSITIVE_INFINITY,
  }: NumberRules = {},
): number | undefined {
  const typed = toPointNumber(text).trim();
  if (typed && (!isNumeric(typed) || (refusesPoint && typed.includes('.')))) return undefined;
  const value = isWhole ? Math.trunc(Number(typed)) : Number(typed);
  // A "-0" would be shown as it is.
  return value >= min && value <= max ? value || 0 : undefined;
}

const SIZE_UNITS = ['B', 'kB', 'MB', 'GB', 'TB'];

/** 1536000 → "1.5 MB". */
export function humanFileSize(bytes: number): string {
  let size = bytes;
  let unit = 0;
  for (; round(size, 1) >= 1000 && unit < SIZE_UNITS.length - 1; unit++) size /= 1000;
  return `${round(size, 1)} ${SIZE_UNITS[unit]}`;
}

export const sumOf = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0);

/** An item without a value counts as nothing. */
export const sumBy = <Item>(items: readonly Item[], read: (item: Item) => number | undefined) =>
  items.reduce((sum, item) => sum + (read(item) ?? 0), 0);

/** Where the bounds cross, the lower one holds. */
export const clamp = (value: number, least: number, most: number) =>
  Math.max(Math.min(value, most), least);

/** As shooting is written: ".465", "1.000". */
export const formatShare = (made: number, tried: number) =>
  (made / tried).toFixed(3).replace(/^0\./, '.');
