import { field, prepareQuery } from '@/core/api';
import { type DataOptions, describeQuery, inMinutes, useServiceData } from './service_query';

/** One thing that the user owns. */
export interface MascotItem {
  item_id: string;
  item_type_id: string;
  archetype?: string;
  created?: number;
}

/** A kind of thing that can be owned. */
export interface MascotItemType {
  id: string;
  name: string;
  type: string;
  archetype: string;
  config: {
    /** "1" to "5", the rarest. */
    rarity_class?: string;
    cookie_cost?: number;
    assets_url?: string;
    assets_version?: string;
    /** The chance, from 0 to 1, of drawing this mascot from the box. */
    rarity?: number;
    feature_emotion?: string;
    /** Mood → the milliseconds of its animation. */
    duration_config?: Record<string, number>;
    jersey?: boolean;
    legacy?: boolean;
    [setting: string]: unknown;
  };
}

export const ITEM_FIELDS = 'archetype created item_id item_type_id';
export const ITEM_TYPE_FIELDS = 'archetype config id name type';

type ItemsAnswer = { my_items?: MascotItem[] };
type TypesAnswer = { item_types?: MascotItemType[] };

const Keys = {
  getMyItemsKey: () => ['iap', 'items'],
  getItemTypesKey: () => ['iap', 'items-types'],
};

const getMyItems = () =>
  describeQuery(
    Keys.getMyItemsKey(),
    prepareQuery('my_items', {
      my_items: field<MascotItem[]>('my_items', {}, ITEM_FIELDS),
    }),
    inMinutes(10),
  );

const getItemTypes = () =>
  describeQuery(
    Keys.getItemTypesKey(),
    prepareQuery('item_types', {
      item_types: field<MascotItemType[]>('item_types', {}, ITEM_TYPE_FIELDS),
    }),
    inMinutes(10),
  );

const pickItems = ({ my_items }: ItemsAnswer) => my_items;
const pickTypes = ({ item_types }: TypesAnswer) => item_types;

function useMyItems(options?: DataOptions<ItemsAnswer, MascotItem[] | undefined>) {
  return useServiceData(getMyItems(), pickItems, options);
}

function useItemTypes(options?: DataOptions<TypesAnswer, MascotItemType[] | undefined>) {
  return useServiceData(getItemTypes(), pickTypes, options);
}

/** What the user owns, and what there is to own. */
export const IapService = {
  Cache: { Keys },
  QueryGenerators: { getMyItems, getItemTypes },
  Hooks: { useMyItems, useItemTypes },
};
