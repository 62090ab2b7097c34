/*
 * Makes up a preview of a school from fixed sentences. The random numbers are seeded by sport and
 * team, so the same school gets the same report each time, and nothing needs to be stored.
 */
import { createRandom } from '../random';
import { findSport } from '../sport/sports';

const PROS = [
  'Six players score eight points or more',
  'Second in the country in steals',
  'Won nine of its last ten',
  'Allows the fewest threes of its conference',
  'Two starters of 6 ft 11 in under the rim',
  'Hits 81% of its free throws',
  'Hasn’t lost at a neutral site',
  'A point guard in his fifth year',
];
const CONS = [
  'Gives up 11 offensive rebounds a game',
  'Lost four of its five close games',
  'Thin behind its two centers',
  'No scorer above 13 points',
  'Its point guard plays on a sore ankle',
  'Turns the ball over under pressure',
  'Cold from the corners since February',
];
const STYLES = [
  'runs more than anybody in its conference and wins its games after the break.',
  'slows every game down and wins it at the free throw line.',
  'lives by the three, and some nights it dies by it.',
  'defends for forty minutes and hopes that the points will come.',
];

/** What the papers say about a school before the tournament: the same at every reading. */
export function reportOn(sport: string, team: string) {
  const school = findSport(sport)?.teams.find((one) => one.team === team);
  // An unknown sport or team gives an empty list, the same shape as a report.
  if (!school) return [];
  const random = createRandom(`${sport} ${team}`);
  // Takes sentences out of a copy, so none comes twice in a report; count must not exceed the
  // number of texts.
  const draw = (texts: readonly string[], count: number) => {
    const left = [...texts];
    return Array.from(
      { length: count },
      () => left.splice(Math.floor(random() * left.length), 1)[0],
    );
  };
  // Counts from one: Pro1, Pro2, Pro3.
  const number = (prefix: string, texts: string[]) =>
    Object.fromEntries(texts.map((text, index) => [`${prefix}${index + 1}`, text]));
  // The three draws share one sequence of random numbers, so changing their order or counts
  // changes the reports.
  const metadata = {
    Team: school.name,
    'Team Abbreviation': team,
    'Overall Summary': `${school.metadata?.city ?? school.name} ${draw(STYLES, 1)[0]}`,
    ...number('Pro', draw(PROS, 3)),
    ...number('Con', draw(CONS, 3)),
  };
  return [{ sport, source: 'sandbox', source_key: `${team}-preview`, metadata }];
}
