import { LEAGUE_TYPE } from '@/constants/league';
import type { League } from '@/state/league';

const LASTING_TYPES: readonly (number | undefined)[] = [LEAGUE_TYPE.KEEPER, LEAGUE_TYPE.DYNASTY];

/** Teams keep players from one season to the next. */
export const checkIsKeeperOrDynastyLeague = (league: League | undefined) =>
  LASTING_TYPES.includes(league?.settings?.type);
