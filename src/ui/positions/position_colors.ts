/**
 * Looks up the colour of a roster position by its lower-case name. Rows that share a colour are
 * spread once, on loading, into tables with one entry per name. The sports mlb and nhl have tables
 * of their own, since a name such as c has another colour in each, and the draft board has one
 * that falls back to the general lookup.
 */
type ColorTable = Record<string, string>;

/** One colour for all positions of a row. */
function createTable(rows: [positions: string, color: string][]): ColorTable {
  return Object.fromEntries(
    rows.flatMap(([positions, color]) => positions.split(', ').map((name) => [name, color])),
  );
}

/**
 * The names are written with spaces, and the lookup changes nothing but the case: SUPER FLEX is
 * found, SUPER_FLEX is not.
 */
const colors = createTable([
  ['qb', '#FC2B6D'],
  ['rb, fb', '#20CEB8'],
  ['wr, wr1, wr2, wr3', '#59A7FF'],
  ['te', '#FEAE58'],
  ['wrrb flex, rec flex, super flex, idp flex, flex', '#333333'],
  ['bench, bn', '#A3BBD3'],
  ['k, c, mid', '#BD66FF'],
  ['def', '#BF5F40'],
  ['dl', '#FD5C01'],
  ['lb', '#A3ACFF'],
  ['db', '#FD7DB6'],
  ['pg', '#FF2C6D'],
  ['sg', '#FFAE59'],
  ['g', '#58A7FF'],
  ['sf', '#00CEB8'],
  ['pf', '#79BDFF'],
  ['f', '#6D7DF5'],
  ['util', '#9E3A01'],
  ['top', '#FE2C6D'],
  ['jun', '#00CEB9'],
  ['adc, bot', '#FE5C01'],
  ['sup', '#01BAFF'],
]);

const colorsBySport: Record<string, ColorTable> = {
  mlb: createTable([
    ['c', '#FF2B6D'],
    ['1b, 2b, 3b', '#FFAE58'],
    ['ss', '#45E8A7'],
    ['lf', '#BD77FF'],
    ['rf', '#FF6086'],
    ['cf', '#00BAFF'],
    ['sp', '#B8BFFF'],
    ['dh', '#d8E2ED'],
    ['rp', '#A3BBD3'],
  ]),
  nhl: createTable([
    ['g', '#FC2B6D'],
    ['d', '#BF5F40'],
    ['c', '#20CEB8'],
    ['rw', '#59A7FF'],
    ['lw', '#FEAE58'],
  ]),
};

const BLACK = '#000000';

/** The colour of a roster position. Baseball and hockey know no other colour than the fallback. */
export function getColorForPosition(
  position: string | undefined,
  fallback?: string,
  sport = '',
): string | undefined {
  if (!position) return BLACK;
  const ownColors = colorsBySport[sport];
  const name = position.toLowerCase();
  // A sport with its own table ends with the fallback, which may be undefined, while the others
  // end in black. So QB in mlb without a fallback gives undefined, and an unknown name without a
  // sport gives #000000.
  return ownColors ? (ownColors[name] ?? fallback) : (colors[name] ?? fallback ?? BLACK);
}

const draftboardColors = createTable([
  ['qb, pg', '#EF74A1'],
  ['rb, fb, sf', '#8FF2CA'],
  ['wr, wr1, wr2, wr3, pf', '#56C9F8'],
  ['te, sg', '#FEAE58'],
  ['wrrb flex, rec flex, super flex, idp flex, flex', '#B9C0C9'],
  ['bench, bn', '#A3BBD3'],
  ['k, c', '#B6B9FF'],
  ['def, util', '#bf755d'],
  ['dl', '#fa9961'],
  ['lb', '#aeb6fc'],
  ['db', '#fea0ca'],
]);

/** The paler colours of the draft board, whose cells carry dark letters. */
export function getColorForPositionDraftboard(
  position: string | undefined,
  fallback?: string,
): string | undefined {
  // No sport is passed on, so a name missing here, such as top, is sought in the general table and
  // gives #FE2C6D. A missing position comes out black.
  return draftboardColors[position?.toLowerCase() ?? ''] ?? getColorForPosition(position, fallback);
}
