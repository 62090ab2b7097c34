import { Refusal, type World } from '../domain';

type RegionLists = Partial<Record<string, string[]>>;

/** Money comes in only from where one of the paid games is offered. */
export function requireOpenRegion(world: World, place: { region: string; country: string }) {
  const lists = [world.appInfo.dfs_regions, world.appInfo.daily_draft_regions] as RegionLists[];
  if (!lists.some((regions) => regions?.[place.country]?.includes(place.region))) {
    throw new Refusal('Deposits are not available where you are.', 'ineligible_location');
  }
}
