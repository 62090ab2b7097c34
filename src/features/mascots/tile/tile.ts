import type { TextStyle } from 'react-native';
import type { MascotItemType } from '@/core/services';
import { getMoods } from '@/rules/mascots';
import type { BoughtItem } from '@/state/iap';

/** A mascot of the catalogue, perhaps with what the user has of it. */
export type ShownMascot = Pick<MascotItemType, 'id' | 'name' | 'config'> & {
  owned?: boolean;
  starter?: boolean;
  count?: number;
};

export interface DisplayMascotProps {
  mascot: ShownMascot;
  width: number;
  height: number;
  onPress?: () => void;
  /** The tile itself can't be pressed; its buttons still can. */
  disabled?: boolean;
  /** Lists set it once they are in sight and ready, so that hidden pages load no pictures. */
  renderImage?: boolean;

  /** In a grid: stands larger and at the left, under the name of its rarity. */
  isFeatured?: boolean;
  textStyle?: TextStyle;

  /** In a list: offers a mascot that the user doesn't own. */
  isRotation?: boolean;
  /** In a list: offers to give one to somebody. */
  renderGift?: boolean;
  /** In a list: offers nothing but a gift for the league. */
  isGift?: boolean;
  leagueId?: string;
  paddingHorizontal?: number;
  onProcessing?: () => void;
  /** Gets the new item, or the mascot that was given away. */
  onComplete?: (result: BoughtItem | ShownMascot) => void;
  /** Told when nothing was bought or given. */
  refusal?: string;
}

/** The mood that stands for a mascot wherever mascots are listed. */
export const getTileMood = ({ config }: Pick<ShownMascot, 'config'>): string | undefined =>
  config.feature_emotion ?? getMoods(config).IDLE_HAPPY;
