/*
 * Builds the addresses for two location requests and reduces a geocoding answer to state, country
 * and postal code. Nothing is sent from here: callers fetch the addresses and pass the answer back
 * in.
 */
import config from '@/core/config';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** What a reverse-geocoding answer says about a place; fields that it lacks are absent. */
export interface PlaceRegion {
  state?: string;
  country?: string;
  postalCode?: string;
}

interface GeocodingAnswer {
  results?: { address_components?: { short_name?: string; types?: string[] }[] }[];
}

const REGION_FIELDS: Record<string, keyof PlaceRegion> = {
  administrative_area_level_1: 'state',
  country: 'country',
  postal_code: 'postalCode',
};

export function getGeocodeUrl({ latitude, longitude }: Coordinates): string {
  const { geocodeUrl, key } = config.googlePlaces;
  return `${geocodeUrl}?latlng=${latitude},${longitude}&key=${key}`;
}

export function getGeolocateUrl(): string {
  const { geolocateUrl, key } = config.googlePlaces;
  return `${geolocateUrl}?key=${key}`;
}

export function parseGooglePlacesGeoResponse({ results = [] }: GeocodingAnswer): PlaceRegion {
  const region: PlaceRegion = {};
  for (const component of results.flatMap((result) => result.address_components ?? [])) {
    // Stops once all three fields are filled. Until then a later component replaces an earlier one
    // of the same type.
    if (region.state && region.country && region.postalCode) break;
    for (const type of component.types ?? []) {
      // Types without an entry, such as 'political', give undefined and are passed over.
      const field = REGION_FIELDS[type];
      if (field && component.short_name) region[field] = component.short_name;
    }
  }
  return region;
}
