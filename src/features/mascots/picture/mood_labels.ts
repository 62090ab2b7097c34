import type { MoodKey } from '@/rules/mascots';

/** What a screen reader calls a picture that shows one. */
export const MOOD_LABELS: Record<MoodKey, string> = {
  IDLE: 'Calm',
  IDLE_HAPPY: 'Happy',
  ACTIVE_HAPPY: 'Cheeky',
  ACTIVE_WIN: 'Winning',
  IDLE_NERVOUS: 'Nervous',
  IDLE_SAD: 'Sad',
  ACTIVE_SAD: 'Hurt',
  ACTIVE_LOST: 'Beaten',
};
