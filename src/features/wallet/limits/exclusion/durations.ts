import { counted } from '@/utils/text';

/** Stands for an exclusion without an end, which the server knows as null. */
export const INDEFINITE = 0;

export const DURATIONS = [
  { name: '3', description: 'Months', value: 90 },
  { name: '6', description: 'Months', value: 180 },
  { name: '1', description: 'Year', value: 365 },
  { name: '5', description: 'Years', value: 1825 },
  { name: '', description: 'Indefinite', value: INDEFINITE },
];

/** 180 days are "6 months", 1825 "5 years". */
export const writeDuration = (days: number): string =>
  days < 365 ? counted(Math.round(days / 30), 'month') : counted(Math.round(days / 365), 'year');
