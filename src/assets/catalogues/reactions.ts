/*
 * Finds the face for a reaction, in costume from October to December. The catalogues are built
 * once at import, while the month is read on each call, so the costume changes without a restart.
 */
import { allFaces, type Costume, type Face, face, faceInCostume } from '../art/faces';
import type { Catalogue, PackagedPicture } from '../art/types';
import { findPicture } from '../find_picture';

const base: Catalogue = Object.fromEntries(allFaces.map((name) => [name, face(name)]));

function dressUp(costume: Costume, leftOut: Face[]): Catalogue {
  const names = allFaces.filter((name) => !leftOut.includes(name));
  return Object.fromEntries(names.map((name) => [name, faceInCostume(name, costume)]));
}

/** By the month's number, from 1. */
const seasons: Record<number, Catalogue> = {
  10: dressUp('witch', ['cookie']),
  11: dressUp('harvest', ['cookie', 'clown', 'goat']),
  12: dressUp('winter', ['cookie', 'clown', 'goat']),
};

/** The picture of a kind of reaction, dressed for the device's month. */
export function getReactionIconImageSource(type: string): PackagedPicture | undefined {
  // `getMonth` counts from 0: October gives 9 + 1 = 10, while March gives 3 and finds no season.
  const season = seasons[new Date().getMonth() + 1];
  // A face left out of the season, such as `cookie` in October, falls back to its plain picture.
  return findPicture(season ?? base, type) ?? findPicture(base, type);
}
