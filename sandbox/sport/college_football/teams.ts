/*
 * Sets up a school of each kind in every town, gives it a conference and a division, and ranks the
 * strongest of the upper division. The poll needs the divisions and the teams need the poll, so
 * the steps keep this order. GROUPS picks teams by conference name alone, so a name may not occur
 * under two kinds.
 */
import { strengthOf } from '../daily_schedule';
import { COLLEGES } from '../names';
import { describeSchool, SCHOOL_KINDS } from '../schools';
import type { Team } from '../sport';

const OTHER_TOWNS = `
  Amberley Applegate Beaverdam Birchmont Coldwater Copperton Dovercourt Driftwood Elmhaven Evergreen
  Flintlock Foxbridge Goldenrod Graniteville Harwick Hawthorne Ironwood Jasperfield Junipero Kestrel
  Kingsbury Larchmere Lockhaven Meadowbrook Millbrook Nettleton Newbury Orwell Overlook Pemberton
  Prairieview Quarryville Quillfield Riverton Rockport Silverton Summerfield Thornbury Timberlake
  Umberton Underwood Valemont Wexford Yardley
`;

const TOWNS = [...COLLEGES, ...OTHER_TOWNS.trim().split(/\s+/)];

/** By the kinds of schools, those of a dozen neighbouring towns each. */
const CONFERENCES = [
  ['Great Rivers', 'High Plains', 'Coastal', 'Timberline', 'Old Post Road'],
  ['Canyon', 'Cornbelt', 'Ironworks', 'Lighthouse', 'Sunrise'],
  ['Founders', 'Granite', 'Marshland', 'Pinewood', 'Prairie Union'],
  ['Copper State', 'Harbor', 'Lakeshore', 'Millstream', 'Wagon Trail'],
];
const TOWNS_OF_CONFERENCE = 12;
/** The first two kinds play in the upper division, of which the poll names the best. */
const UPPER_KINDS = 2;
const RANKED = 25;

const SCHOOLS = SCHOOL_KINDS.flatMap((name, kind) =>
  TOWNS.map((town, place) => {
    const school = describeSchool(town, name);
    // Five conferences of 12 hold 60 towns per kind; a later town would get no conference. Place
    // 30 of the second kind gives floor(30 / 12) = 2, the Ironworks.
    const conference = CONFERENCES[kind][Math.floor(place / TOWNS_OF_CONFERENCE)];
    const division = kind < UPPER_KINDS ? 'FBS' : 'FCS';
    return { ...school, metadata: { ...school.metadata, conference, division } };
  }),
);

/**
 * The filter returns a new array, so sorting leaves SCHOOLS in order. Strengths come in steps of
 * 0.01, and schools level on one stay in list order.
 */
const POLL = SCHOOLS.filter(({ metadata }) => metadata.division === 'FBS')
  .sort((first, second) => strengthOf(second.team) - strengthOf(first.team))
  .slice(0, RANKED)
  .map(({ team }) => team);

export const TEAMS: readonly Team[] = SCHOOLS.map((school) => {
  const place = POLL.indexOf(school.team);
  return place < 0 ? school : { ...school, metadata: { ...school.metadata, rank: place + 1 } };
});

/** The schools of each conference, the upper division first. */
export const GROUPS: readonly (readonly Team[])[] = CONFERENCES.flat().map((conference) =>
  TEAMS.filter(({ metadata }) => metadata?.conference === conference),
);
