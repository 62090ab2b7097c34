import { icon, pair } from '../art/marks';
import { bubble } from '../art/scenes';
import { grounds, main } from '../art/tones';

/** The roles and objectives of League of Legends. */
export const lolImages = {
  top: icon('laneTop', 'gray'),
  top_active: icon('laneTop', 'aqua'),
  jun: icon('laneJungle', 'gray'),
  jun_active: icon('laneJungle', 'aqua'),
  mid: icon('laneMiddle', 'gray'),
  mid_active: icon('laneMiddle', 'aqua'),
  adc: icon('laneBottom', 'gray'),
  adc_active: icon('laneBottom', 'aqua'),
  sup: icon('laneSupport', 'gray'),
  sup_active: icon('laneSupport', 'aqua'),
  cs: icon('bug', 'gray'),
  cs15: pair('bug', 'time', 'gray'),
  kda: icon('swords', 'gray'),
  lsk: icon('flash', 'gray'),
  first_blood: icon('water', 'salmon'),
  first_blood_blue: icon('water', 'aqua'),
  firstTurret: icon('turret', 'gray'),
  firstDrake: icon('drake', 'gray'),
  firstBaron: icon('baron', 'gray'),
  elderDrake: icon('drake', 'lilac'),
  soulDrake: icon('drake', 'aqua'),
  icon_sub: icon('swap-vertical', 'gray'),
  lol_map_bubble: bubble(grounds.light.card, 'left'),
  lol_map_bubble_dark: bubble(grounds.dark.trim, 'left'),
  lol_map_bubble_right: bubble(grounds.light.card, 'right'),
  lol_map_bubble_right_dark: bubble(grounds.dark.trim, 'right'),
  lol_map_bubble_selected: bubble(main('aqua'), 'left'),
  lol_map_bubble_selected_right: bubble(main('aqua'), 'right'),
  lol_map_bubble_selected_checkmark: bubble(main('aqua'), 'left', 'checkmark'),
  lol_map_bubble_selected_checkmark_right: bubble(main('aqua'), 'right', 'checkmark'),
  substitute_link_dark: icon('return-down-forward', 'gray', 16),
  substitute_link_light: icon('return-down-forward', 'slate', 16),
} as const;
