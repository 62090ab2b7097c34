/*
 * Finds the dial code of the device's country; an unknown country counts as `US`, and one absent
 * from the table gets `+1`.
 */
import { COUNTRY_CODES } from '@/constants/country_codes';
import { getDeviceCountry } from '@/platform/languages';

/** The two letters of the device's country. */
export const getCountryCode = (): string => getDeviceCountry() ?? 'US';

export function getDialCode(): string {
  const country = getCountryCode();
  return COUNTRY_CODES.flat().find(({ code }) => code === country)?.dial_code ?? '+1';
}
