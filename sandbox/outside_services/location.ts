import { type Command, Page, type Route } from '../domain';
import { addressComponents } from './places';
import { parseBody, recordCall, requireKey } from './recorder';

declare module '../domain' {
  interface WorldRecords {
    /** What the verification service says of every connection. */
    fraudChecks: { proxy: boolean };
  }
}

type Town = [latitude: number, longitude: number, state: string, postal: string, country?: string];

/** Every position counts as lying in the nearest of these. */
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
  [43.65, -79.38, 'ON', 'M5H 2N2', 'CA'],
  [51.51, -0.13, 'ENG', 'WC2N 5DU', 'GB'],
];

function regionAt(latitude: number, longitude: number) {
  const distance = (town: Town) => Math.hypot(town[0] - latitude, town[1] - longitude);
  const [[, , state, postalCode, country = 'US']] = TOWNS.toSorted(
    (one, other) => distance(one) - distance(other),
  );
  return { state, country, postalCode };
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
    const { state, country, postalCode } = regionAt(latitude, longitude);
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
    return { region: { ...regionAt(latitude, longitude), ...world.fraudChecks } };
  },
};

/** `{ isOn }`: whether connections count as coming through a proxy. */
export const setProxy: Command = (world, { isOn = true }) =>
  Object.assign(world.fraudChecks, { proxy: isOn });
