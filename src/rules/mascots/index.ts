export { getStillUrl, getUrl, type PictureInputs, type SizeSuffix } from './addresses';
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
  type MoodPicture,
  type MoodTable,
} from './moods';
