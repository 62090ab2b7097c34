import { creature } from '../art/creatures';
import { corner, icon, tile } from '../art/marks';
import { stage } from '../art/scenes';

/** Mascots on display and in the shop; the colours stand for how rare one is. */
export const mascotShopImages = {
  mascot: creature('fox', 'orange'),
  shopIcon: tile('storefront', 'lilac'),
  mysteryMascot: tile('help', 'purple', 96),
  myMascot: creature('bear', 'bronze'),
  myMascot2: icon('paw'),
  vevorerUza: creature('robot', 'mint', 120),
  mascotGridBlue: stage('blue', 110, 140),
  mascotGridGreen: stage('green', 110, 140),
  mascotGridGrey: stage('gray', 110, 140),
  mascotGridOrange: stage('orange', 110, 140),
  mascotGridPurple: stage('lilac', 110, 140),
  imgMascotTableBlue: stage('blue', 240, 180),
  imgMascotTableGreen: stage('green', 240, 180),
  imgMascotTableGrey: stage('gray', 240, 180),
  imgMascotTableOrange: stage('orange', 240, 180),
  imgMascotTablePurple: stage('lilac', 240, 180),
  imgMascotTableLucky: stage('gold', 240, 180),
  cornerBlue: corner('star', 'blue'),
  cornerGreen: corner('star', 'green'),
  cornerGrey: corner('star', 'gray'),
  cornerOrange: corner('star', 'orange'),
  cornerPurple: corner('star', 'lilac'),
} as const;
