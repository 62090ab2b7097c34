/**
 * Shortens a TV channel's name for display and tells whether a shortened name belongs to a
 * national channel. The second check compares exact strings, so it expects the capitals that the
 * first function returns.
 */
const abbreviations: Record<string, string> = {
  'ABC/ESPN': 'ABC/ESPN',
  'ACC NETWORK': 'ACCN',
  'AMAZON PRIME VIDEO': 'AMZN',
  'APPLE TV': 'APPL',
  'APPLE TV+': 'APPL+',
  'BARSTOOL SPORTS': 'BRSTL',
  'CBS SPORTS NETWORK': 'CBS',
  FACEBOOK: 'FB',
  'FOX SPORTS': 'FSN',
  'FOX SPORTS NETWORK': 'FSN',
  'FOX SPORTS 1': 'FS1',
  'FOX SPORTS 2': 'FS2',
  'MLB NETWORK': 'MLBN',
  'NBA TV': 'NBATV',
  'NFL NETWORK': 'NFLN',
  'PAC 12 NETWORK': 'P12N',
  'PAC 12 NOW': 'P12N',
  'SEC NETWORK': 'SECN',
  'SPORTSNET LA': 'SNET',
  'SPORTSNET PT': 'SNET',
  'SPORTSNET RM': 'SNET',
  'SPORTSNET SW': 'SNET',
  YOUTUBE: 'YT',
};

const LONGEST = 7;

/** The name of a TV channel, short enough for a game's row. */
export function getAbbreviatedChannelName(name: unknown): string {
  if (typeof name !== 'string') return '';
  const capitals = name.toUpperCase();
  // A name missing from the table keeps its first word, cut to seven characters: 'Telemundo
  // Deportes' gives 'TELEMUN'.
  return abbreviations[capitals.replaceAll('-', '')] ?? capitals.split(/[ -]/)[0].slice(0, LONGEST);
}

const NATIONAL =
  'ABC ABC/ESPN ACCN AMZN APPL APPL+ BRSTL BTN CBS ESPN ESPN+ ESPN2 FB FOX MLBN NBATV NBC NFLN P12N SECN TBS TNT TRU TRUTV TTV YT'.split(
    ' ',
  );

export const getIsChannelNaitionalByAbbreviation = (abbreviation: string): boolean =>
  NATIONAL.includes(abbreviation);
