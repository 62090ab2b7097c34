import { icon } from '../art/marks';
import type { SymbolName } from '../art/symbols';
import type { Tone } from '../art/tones';
import type { Catalogue, PackagedPicture } from '../art/types';
import { findPicture } from '../find_picture';
import { lolImages } from './lol';

const statistics: [codes: string[], name: string, symbol: SymbolName][] = [
  [['ft'], 'score_first_turret', 'turret'],
  [['fdk'], 'score_first_drake', 'drake'],
  [['fbk'], 'score_first_baron', 'baron'],
  [['fed'], 'score_elder_drake', 'flame'],
  [['sdb'], 'score_soul_drake', 'sparkles'],
  [['lsk'], 'score_lane_solo_kill', 'flash'],
  [['fb'], 'score_first_blood', 'water'],
  [['cs15'], 'score_cs_15', 'stopwatch'],
  [['kill'], 'score_kill', 'locate'],
  [['death'], 'score_death', 'skull'],
  [['assist'], 'score_assist', 'hand-left'],
  [['cs'], 'score_creep', 'bug'],
  [['kda'], 'score_kda', 'swords'],
  [['ff_top', 'ff_jun', 'ff_mid', 'ff_adc', 'ff_sup'], 'fast_five', 'speedometer'],
];

const colors: [color: string, suffix: string, tone: Tone][] = [
  ['blue', 'blue', 'blue'],
  ['red', 'red', 'red'],
  ['gray', 'gray_300', 'gray'],
  ['disabled', 'gray_400', 'slate'],
  ['salmon', 'salmon', 'salmon'],
  ['aqua', 'aqua', 'aqua'],
];

/** Every statistic in every colour, under names like "score_kda_16_gray_300". */
export const lolScoringImages: Catalogue = Object.fromEntries(
  statistics.flatMap(([, name, symbol]) =>
    colors.map(([, suffix, tone]) => [`${name}_16_${suffix}`, icon(symbol, tone, 16)]),
  ),
);

export function getLOLStatIcon(code: string, color: string): PackagedPicture | undefined {
  const name = statistics.find(([codes]) => codes.includes(code))?.[1];
  const suffix = colors.find(([known]) => known === color)?.[1];
  return findPicture(lolScoringImages, `${name}_16_${suffix}`);
}

const POSITIONS = ['top', 'jun', 'mid', 'adc', 'sup'];

export function getLolPositionIcon(
  position: string | null | undefined,
  alternate = false,
): PackagedPicture | undefined {
  const given = position?.toLowerCase() ?? '';
  const name = given === 'bot' ? 'adc' : given;
  return POSITIONS.includes(name)
    ? findPicture(lolImages, alternate ? `${name}_active` : name)
    : undefined;
}
