/*
 * Maps named effects to calls of the haptics library. The names are also the type that callers may
 * pass, so an effect added to the table is allowed at once.
 */
import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';

const { Light, Medium, Heavy } = Haptics.ImpactFeedbackStyle;
/**
 * Renamed, as `Error` would hide the global one.
 */
const { Success, Warning, Error: Failure } = Haptics.NotificationFeedbackType;

const effects = {
  selection: () => Haptics.selectionAsync(),
  impactLight: () => Haptics.impactAsync(Light),
  impactMedium: () => Haptics.impactAsync(Medium),
  impactHeavy: () => Haptics.impactAsync(Heavy),
  notificationSuccess: () => Haptics.notificationAsync(Success),
  notificationWarning: () => Haptics.notificationAsync(Warning),
  notificationError: () => Haptics.notificationAsync(Failure),
};

export type HapticEffect = keyof typeof effects;

/** A tick under the finger. A device that cannot make one does nothing. */
export function triggerHaptic(effect: HapticEffect): void {
  // Nobody awaits the effect, so a rejection must end here or go unhandled.
  effects[effect]().catch(() => undefined);
}

export const vibrate = (milliseconds: number): void => Vibration.vibrate(milliseconds);
