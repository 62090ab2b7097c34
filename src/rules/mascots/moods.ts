// The sandbox draws its mascots by these tables too, so this file imports nothing.

/** In the order in which people choose among them. */
export const MoodOrder = [
  'IDLE',
  'IDLE_HAPPY',
  'ACTIVE_HAPPY',
  'ACTIVE_WIN',
  'IDLE_NERVOUS',
  'IDLE_SAD',
  'ACTIVE_SAD',
  'ACTIVE_LOST',
] as const;

export type MoodKey = (typeof MoodOrder)[number];

/** Free to choose. The others are reserved for battle. */
export const IdleMoods: ReadonlySet<MoodKey> = new Set([
  'IDLE',
  'IDLE_HAPPY',
  'ACTIVE_HAPPY',
  'ACTIVE_WIN',
]);

/** Mood → the name of its picture, for each generation of mascots. All lists of moods keep a table's order. */
export const MascotMoods = {
  DefaultMascotMoods: {
    IDLE: 'idle',
    IDLE_SAD: 'idle_sad',
    ACTIVE_SAD: 'action_hurt01',
    ACTIVE_HAPPY: 'action_joy01',
  },
  Moods: {
    IDLE: 'idle',
    IDLE_HAPPY: 'idle_happy',
    IDLE_NERVOUS: 'idle_nervous',
    IDLE_SAD: 'idle_sad',
    ACTIVE_SAD: 'action_hurt01',
    ACTIVE_LOST: 'action_hurt02',
    ACTIVE_HAPPY: 'action_joy01',
    ACTIVE_WIN: 'action_joy02',
  },
  Moods_Attack: {
    IDLE: 'idle',
    IDLE_HAPPY: 'dancing',
    IDLE_NERVOUS: 'action_joy01',
    IDLE_SAD: 'action_joy01',
    ACTIVE_SAD: 'action_hurt01',
    ACTIVE_LOST: 'action_hurt02',
    ACTIVE_HAPPY: 'action_joy01',
    ACTIVE_WIN: 'action_joy02',
  },
  MoodsV2: {
    IDLE: 'idle',
    IDLE_HAPPY: 'dancing',
    IDLE_NERVOUS: 'attack01',
    IDLE_SAD: 'attack02',
    ACTIVE_SAD: 'defeated01',
    ACTIVE_LOST: 'defeated02',
    ACTIVE_HAPPY: 'taunting',
    ACTIVE_WIN: 'victory',
  },
  MoodsHome: {
    IDLE: 'color_idle',
    IDLE_HAPPY: 'color_dance',
    IDLE_NERVOUS: 'color_taunt',
    IDLE_SAD: 'color_taunt',
    ACTIVE_SAD: 'color_dance',
    ACTIVE_LOST: 'color_taunt',
    ACTIVE_HAPPY: 'color_taunt',
    ACTIVE_WIN: 'color_victory',
  },
  MoodsAway: {
    IDLE: 'white_idle',
    IDLE_HAPPY: 'white_dance',
    IDLE_NERVOUS: 'white_taunt',
    IDLE_SAD: 'white_taunt',
    ACTIVE_SAD: 'white_dance',
    ACTIVE_LOST: 'white_taunt',
    ACTIVE_HAPPY: 'white_taunt',
    ACTIVE_WIN: 'white_victory',
  },
} as const satisfies Record<string, Partial<Record<MoodKey, string>>>;

type PicturesOf<Table> = Table extends unknown ? Table[keyof Table] : never;

/** The name of a mood's picture, as it stands in addresses and in what a league stores. */
export type MoodPicture = PicturesOf<(typeof MascotMoods)[keyof typeof MascotMoods]>;

/** The built-in mascot has only four moods. */
export type MoodTable = Readonly<Partial<Record<MoodKey, MoodPicture>>>;

/** What of a mascot's `config` decides how it moves. */
export interface MoodConfig {
  jersey?: unknown;
  legacy?: unknown;
  duration_config?: Readonly<Record<string, number>> | null;
}

export function getMoods(
  config: MoodConfig | null | undefined,
  isAway = false,
  isAttacking = false,
): MoodTable {
  if (!config) return MascotMoods.DefaultMascotMoods;
  if (config.jersey) return isAway ? MascotMoods.MoodsAway : MascotMoods.MoodsHome;
  if (config.legacy || config.duration_config)
    return isAttacking ? MascotMoods.Moods_Attack : MascotMoods.Moods;
  return MascotMoods.MoodsV2;
}

const listMoods =
  (isFree: boolean) =>
  (config: MoodConfig | null | undefined, isAway = false): MoodPicture[] => {
    const moods = getMoods(config, isAway);
    return MoodOrder.filter((key) => IdleMoods.has(key) === isFree).flatMap(
      (key) => moods[key] ?? [],
    );
  };

/** The pictures that people can choose, by mood: one may come twice. */
export const getIdleMoods = listMoods(true);

/** The pictures that only a battle shows. */
export const getActionMoods = listMoods(false);

/** How long the built-in mascot plays each mood, in milliseconds. */
export const BUILT_IN_DURATIONS: Readonly<Record<string, number>> = {
  idle: 1260,
  idle_happy: 1260,
  idle_nervous: 1470,
  idle_sad: 1470,
  action_hurt01: 2730,
  action_hurt02: 2730,
  action_joy01: 6300,
  action_joy02: 6300,
};

const USUAL_DURATION = 1260;

/** How long a mood plays once, in milliseconds. */
export const getPlayTime = (config: MoodConfig | null | undefined, mood: string): number =>
  config?.duration_config?.[mood] ?? BUILT_IN_DURATIONS[mood] ?? USUAL_DURATION;
