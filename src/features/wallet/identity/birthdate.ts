import { getAge } from '@/rules/validation';

const LEAST_AGE = 18;
const OLDEST_AGE = 150;

/** Why somebody born on that day, "YYYY-MM-DD" in the user's own zone, can't play for money. */
export function findBirthdateFault(date: string): string | undefined {
  const [year, month, day] = date.split('-').map(Number);
  // The engine would read February 31 as a day in March.
  const read = new Date(year, month - 1, day);
  const isReal = read.getMonth() === month - 1 && read.getDate() === day;
  const age = isReal ? getAge(month, day, year) : Number.NaN;
  if (!(age < OLDEST_AGE)) return 'Please enter a valid birthdate';
  return age < LEAST_AGE ? 'You do not meet the age requirements' : undefined;
}
