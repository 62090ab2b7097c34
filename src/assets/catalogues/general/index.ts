import { arrows } from './arrows';
import { artwork } from './artwork';
import { controls } from './controls';
import { fantasy } from './fantasy';
import { signs } from './signs';
import { social } from './social';
import { sports } from './sports';

/** The pictures that all screens share. */
export const AppImages = {
  ...arrows,
  ...artwork,
  ...controls,
  ...fantasy,
  ...signs,
  ...social,
  ...sports,
} as const;
