import { createSelector } from 'reselect';
import type { MascotItemType } from '@/core/services';
import type { RootState } from '@/core/store';

/** A mascot of the catalogue, with what the user has of it. */
export interface MascotData extends MascotItemType {
  owned: boolean;
  count: number;
  /** When the latest copy was acquired. */
  created?: number;
  /** It is the one that the user has chosen. */
  starter: boolean;
}

const isMascot = ({ archetype }: { archetype?: string }) => archetype === 'mascot';
const rarityOf = ({ config }: MascotItemType) => Number(config.rarity_class) || 0;

/** All mascots, the rarest first. Whoever owns none has none selected. */
export const getAllMascotsData = createSelector(
  [
    (state: RootState) => state.iap.itemsMap,
    (state: RootState) => state.iap.itemTypesMap,
    (_: RootState, selectedItemTypeId?: string) => selectedItemTypeId,
  ],
  (itemsMap, itemTypesMap, selectedItemTypeId) => {
    const items = Object.values(itemsMap).filter(isMascot);
    const allMascotsData = Object.values(itemTypesMap)
      .filter(isMascot)
      .sort((one, other) => rarityOf(other) - rarityOf(one))
      .map((type): MascotData => {
        const copies = items.filter((item) => item.item_type_id === type.id);
        return {
          ...type,
          owned: copies.length > 0,
          count: copies.length,
          created: copies.at(-1)?.created,
          starter: items.length > 0 && type.id === selectedItemTypeId,
        };
      });
    return {
      allMascotsData,
      ownedMascots: allMascotsData.filter(({ owned }) => owned),
      selectedMascot: allMascotsData.find(({ starter }) => starter),
      ownedMascotsCountMap: Object.fromEntries(allMascotsData.map(({ id, count }) => [id, count])),
    };
  },
);

/** Item type → the last of the user's items of that type. */
export const getMyItemIdsMap = createSelector(
  [(state: RootState) => state.iap.items, (state: RootState) => state.iap.itemsMap],
  (items, itemsMap): Partial<Record<string, string>> =>
    Object.fromEntries(
      items.flatMap((id) => (itemsMap[id] ? [[itemsMap[id].item_type_id, id]] : [])),
    ),
);
