/*
 * Labels five statistics, which all share one set of matching positions.
 */
import { fieldsOf } from './tables';

export const LOL_FIELDS = fieldsOf(['TOP', 'JUN', 'MID', 'ADC', 'SUP'], {
  kill: ['K', 'Kills'],
  death: ['D', 'Deaths'],
  assist: ['A', 'Assists'],
  cs: ['CS', 'Creep Score'],
  wr: ['WIN %', 'Win Rate'],
});
