import { type Command, Page, type Route, type World } from '../domain';
import { addressComponents } from './places';
import { parseBody, recordCall, requireKey } from './recorder';

declare module '../domain' {
  interface WorldRecords {
    /** What the verification service says of every connection. */
    fraudChecks: { proxy: boolean };
    /** Where a command has everybody be. */
    commonPlace: Partial<Place>;
  }
}

interface Place {
  state: string;
  country: string;
  postalCode: string;
}

type Town = [latitude: number, longitude: number, state: string, postal: string];

/** Every position in the United States counts as lying in the nearest of these. */
const TOWNS: Town[] = [
  [30.27, -97.74, 'TX', '78701'],
  [39.74, -104.99, 'CO', '80202'],
  [40.74, -73.99, 'NY', '10011'],
  [40.22, -74.76, 'NJ', '08608'],
  [32.72, -117.16, 'CA', '92101'],
  [37.77, -122.42, 'CA', '94103'],
  [41.88, -87.63, 'IL', '60601'],
  [39.96, -83.0, 'OH', '43215'],
  [47.61, -122.33, 'WA', '98104'],
  [33.75, -84.39, 'GA', '30303'],
  [36.17, -115.14, 'NV', '89118'],
  [25.76, -80.19, 'FL', '33101'],
  [61.22, -149.9, 'AK', '99501'],
  [21.31, -157.86, 'HI', '96813'],
];

/** Towns abroad to which none of those is nearer, and how far from all of them everywhere is abroad. */
const ABROAD: [latitude: number, longitude: number][] = [
  [43.65, -79.38],
  [45.5, -73.57],
  [49.28, -123.12],
  [25.69, -100.32],
  [19.43, -99.13],
  [23.11, -82.37],
];
const FAR = 13;

/** All kinds of picks are open there. */
const DEMO_PLACE: Place = { state: 'TX', country: 'US', postalCode: '78701' };

/** Whoever tries the demo abroad would find it closed, so he counts as being in Texas. */
function regionAt(world: World, latitude: number, longitude: number): Partial<Place> {
  if (world.commonPlace.state) return world.commonPlace;
  const distance = ([north, east]: readonly [number, number, ...unknown[]]) =>
    Math.hypot(north - latitude, east - longitude);
  const [nearest] = TOWNS.toSorted((one, other) => distance(one) - distance(other));
  const isAbroad = [FAR, ...ABROAD.map(distance)].some((limit) => limit < distance(nearest));
  const [, , state, postalCode] = nearest;
  return isAbroad ? DEMO_PLACE : { state, country: 'US', postalCode };
}

/** From the documentation's own range: nobody's address. */
const PUBLIC_ADDRESS = '203.0.113.7';

const [[LATITUDE, LONGITUDE]] = TOWNS.filter(([, , state]) => state === 'CA');

export const geocodingRoutes: Record<string, Route> = {
  '/outside/address': () => ({ ip: PUBLIC_ADDRESS }),
  '/outside/address/json': () => ({ ip: PUBLIC_ADDRESS }),
  '/outside/address/text': () => new Page(`${PUBLIC_ADDRESS}\n`, 'text/plain'),
  '/outside/geocode/json'({ query }, { world }) {
    requireKey(query);
    const latlng = query.get('latlng') ?? '';
    recordCall(world, { service: 'places', event: 'geocode', properties: { latlng } });
    const [latitude, longitude] = latlng.split(',').map(Number);
    if (Number.isNaN(latitude + longitude)) return { status: 'INVALID_REQUEST', results: [] };
    const { state = '', country = '', postalCode = '' } = regionAt(world, latitude, longitude);
    const parts = { administrative_area_level_1: state, country, postal_code: postalCode };
    return { status: 'OK', results: [{ address_components: addressComponents(parts) }] };
  },
};

export const locationPosts: Record<string, Route> = {
  /** Where the asker's network is. */
  '/outside/geolocate'({ query }, { world }) {
    requireKey(query);
    recordCall(world, { service: 'places', event: 'geolocate', properties: {} });
    return { location: { lat: LATITUDE, lng: LONGITUDE }, accuracy: 5000 };
  },
  '/outside/location/verify'({ query, body }, { world }) {
    requireKey(query);
    const properties = parseBody<{ position: { latitude: number; longitude: number } }>(body);
    recordCall(world, { service: 'location', event: 'verify', properties });
    const { latitude, longitude } = properties.position;
    return { region: { ...regionAt(world, latitude, longitude), ...world.fraudChecks } };
  },
};

/** `{ isOn }`: whether connections count as coming through a proxy. */
export const setProxy: Command = (world, { isOn = true }) =>
  Object.assign(world.fraudChecks, { proxy: isOn });

/** `{ state, country }`: where everybody counts as being from now on; without a state, where he is. */
export const setPlace: Command = (world, { state, country = 'US' }: Partial<Place>) => {
  world.commonPlace = state ? { state, country } : {};
  return world.commonPlace;
};
