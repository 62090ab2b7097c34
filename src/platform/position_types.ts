/** Where the device says it is. Accuracies are in metres, the speed in metres a second. */
export interface DevicePosition {
  latitude: number;
  longitude: number;
  /** The system knows that an app has made the position up. */
  mocked?: boolean;
  horizontalAccuracy?: number | null;
  verticalAccuracy?: number | null;
  speed?: number | null;
}

declare module './pretend' {
  interface DeviceAnswers {
    position: DevicePosition | 'unavailable';
  }
}

/** Indoors a fix may never come. */
export const LONGEST_FIX = 20_000;

interface Coordinates extends Pick<DevicePosition, 'latitude' | 'longitude' | 'speed'> {
  accuracy: number | null;
  altitudeAccuracy: number | null;
}

/** Phones and browsers name the fields alike. */
export const readCoordinates = (coords: Coordinates): DevicePosition => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  horizontalAccuracy: coords.accuracy,
  verticalAccuracy: coords.altitudeAccuracy,
  speed: coords.speed,
});
