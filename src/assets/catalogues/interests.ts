import { token } from '../art/marks';
import type { SymbolName } from '../art/symbols';
import type { Tone } from '../art/tones';
import type { Catalogue } from '../art/types';
import { findPicture } from '../find_picture';

/** What a new user can be interested in, under the server's ids. */
const categories: [id: string, symbol: SymbolName, tone: Tone][] = [
  ['170000000000000000', 'trophy', 'mint'],
  ['250000000000000000', 'american-football', 'blue'],
  ['251000000000000000', 'basketball', 'orange'],
  ['252000000000000000', 'baseball', 'red'],
  ['253000000000000000', 'hockey', 'aqua'],
  ['254000000000000000', 'football', 'green'],
  ['255000000000000000', 'helmet', 'purple'],
  ['256000000000000000', 'hoop', 'yellow'],
  ['262038724802506752', 'play', 'lilac'],
];

export const interestImages: Catalogue = Object.fromEntries(
  categories.map(([id, symbol]) => [id, token(symbol, 'slate', 64)]),
);

export const selectedInterestImages: Catalogue = Object.fromEntries(
  categories.map(([id, symbol, tone]) => [id, token(symbol, tone, 64)]),
);

export const getOnboardingCategoryImageSource = (id: string) => findPicture(interestImages, id);

export const getOnboardingCategorySelectedImageSource = (id: string) =>
  findPicture(selectedInterestImages, id);
