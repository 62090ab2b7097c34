export { getStillUrl, getUrl, type PictureInputs } from './addresses';
export {
  getBuiltInAssetsUrl,
  getBuiltInMascot,
  getRarityClass,
  getRarityColor,
  getRarityTextFromConfig,
  type MascotConfig,
} from './catalogue';
export {
  getActionMoods,
  getIdleMoods,
  getMoods,
  getPlayTime,
  IdleMoods,
  MascotMoods,
  type MoodKey,
  MoodOrder,
} from './moods';

/** Of the daily lineup, before its time. */
export const MOST_REFRESHES = 5;
