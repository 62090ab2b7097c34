import type { ComponentType } from 'react';
import { KEYS, localize } from '@/core/localisation';
import type { SettingIconName } from '@/ui/settings';
import type { NumberRules } from '@/utils/numbers';

type Value = string | number;
type Numbers = Readonly<Partial<Record<string, number>>>;
type Texts = Readonly<Partial<Record<string, string>>>;

/** A league or a draft. */
export interface SettingsSubject {
  sport?: string;
  type?: string;
  settings?: Numbers | null;
  scoring_settings?: Numbers | null;
  metadata?: Texts | null;
}

/** The changed keys alone; one that is `undefined` is taken out. */
export interface SettingsEdit {
  /** A draft's. */
  type?: string;
  settings?: Numbers;
  scoring?: Numbers;
  metadata?: Texts;
}

export interface SettingOption {
  value: Value;
  name: string;
  description?: string;
}

export interface SettingViewProps<Subject> {
  subject: Subject;
  change: (edit: SettingsEdit) => void;
  isEditable: boolean;
}

type SettingKey<Subject> = Subject extends { settings?: infer Settings }
  ? keyof NonNullable<Settings> & string
  : string;

/**
 * Settings and scoring are numbers, the metadata holds texts; a draft's type is its own field. The type
 * check explains an unknown key by the last kind, so settings stand there.
 */
type Place<Subject> =
  | { place: 'scoring' | 'metadata' | 'type'; key: string }
  | { place?: 'settings'; key: SettingKey<Subject> };

interface AnyRow<Subject> {
  /** What a missing key counts as. It is saved with the rest. */
  fallback?: Value;
  isShown?: (subject: Subject, isEditable: boolean) => boolean;
}

interface Control<Subject> extends AnyRow<Subject> {
  title: string;
  tooltip?: string;
  icon?: SettingIconName;
  /** Cards explain their options; tiles hold a number or a word. */
  control: 'cards' | 'tiles' | 'switch' | 'number';
  options?: (subject: Subject) => readonly SettingOption[];
  /** The usual choice, which is marked with a star. */
  defaultValue?: (subject: Subject) => Value | undefined;
  /** The options' descriptions stand above their names, and are read first. */
  flip?: boolean;
  cardWidth?: number;
  /** It belongs to the row above. */
  isSubordinate?: boolean;
  /** It is too late to change it: the commissioner reads it like everybody else. */
  isFixed?: (subject: Subject) => boolean;
  /** What a switch saves when it is on; 1 unless given. */
  onValue?: number;
  /** What it saves when it is off; 0 unless given. */
  offValue?: number;
  /** What a switch does. */
  description?: string;
  /** What may be typed, and what stands before it. */
  number?: NumberRules & { prefix?: string };
  /** Why a typed number won't do here, in words. */
  findFault?: (value: number, subject: Subject) => string | undefined;
  /** Further settings that follow from the new value. */
  alsoChanges?: (
    value: Value,
    subject: Subject,
  ) => Readonly<Partial<Record<SettingKey<Subject>, number>>>;
  /** The value in a member's words, where the option's own don't do. */
  describe?: (value: Value | undefined, subject: Subject) => string;
  /** One quiet line below a member's words. */
  explain?: (subject: Subject) => string | undefined;
  /** Stands below the control, and below the member's words. */
  Footer?: ComponentType<{ subject: Subject }>;
  View?: undefined;
}

/** The `key` is the setting's, and what a page's `scrollTarget` calls the row. */
export type ControlRow<Subject> = Control<Subject> & Place<Subject>;

/** A row that draws itself, for the commissioner and for all others. */
export interface ViewRow<Subject> extends AnyRow<Subject> {
  key: string;
  place?: 'settings' | 'scoring' | 'metadata' | 'type';
  View: ComponentType<SettingViewProps<Subject>>;
}

/**
 * A setting: the commissioner's control, everybody else's text, and when it shows. Tables of rows
 * are functions, so that their texts follow the language.
 */
export type SettingRow<Subject> = ControlRow<Subject> | ViewRow<Subject>;

export const readSetting = <Subject extends SettingsSubject>(
  { place = 'settings', key, fallback }: SettingRow<Subject>,
  subject: Subject,
): Value | undefined => {
  if (place === 'type') return subject.type ?? fallback;
  return subject[place === 'scoring' ? 'scoring_settings' : place]?.[key] ?? fallback;
};

export function writeSetting<Subject extends SettingsSubject>(
  { place, key, alsoChanges }: ControlRow<Subject>,
  subject: Subject,
  value: Value,
): SettingsEdit {
  const settings = alsoChanges?.(value, subject);
  if (place === 'type') return { type: String(value), settings };
  if (place === 'scoring') return { scoring: { [key]: Number(value) }, settings };
  if (place === 'metadata') return { metadata: { [key]: String(value) }, settings };
  return { settings: { [key]: Number(value), ...settings } };
}

export const isSwitchedOn = ({ offValue = 0 }: { offValue?: number }, value: Value | undefined) =>
  Number(value ?? offValue) !== offValue;

/** A setting's value in words, and what explains it. */
export function describeSetting<Subject extends SettingsSubject>(
  row: ControlRow<Subject>,
  subject: Subject,
): { text: string; note?: string } {
  const value = readSetting(row, subject);
  const note = row.explain?.(subject);
  if (row.describe) return { text: row.describe(value, subject), note };
  if (row.control === 'switch')
    return { text: localize(isSwitchedOn(row, value) ? KEYS.common.Yes : KEYS.common.No), note };
  const option = row.options?.(subject).find((one) => one.value === value);
  if (!option) return { text: `${row.number?.prefix ?? ''}${value ?? '-'}`, note };
  if (row.control === 'cards') return { text: option.name, note: note ?? option.description };
  const words = row.flip ? [option.description, option.name] : [option.name, option.description];
  return { text: words.filter(Boolean).join(' '), note };
}

/** A form's edits so far, and one more. */
export const addEdit = <Edit extends SettingsEdit>(edits: Edit, edit: Edit): Edit => ({
  ...edits,
  ...edit,
  settings: { ...edits.settings, ...edit.settings },
  scoring: { ...edits.scoring, ...edit.scoring },
  metadata: { ...edits.metadata, ...edit.metadata },
});

/** Whether an edit changes any of the held values. */
export const differs = <Value>(
  held: Readonly<Partial<Record<string, Value>>> | null | undefined,
  edit: Readonly<Partial<Record<string, Value>>> | undefined,
) => Object.entries(edit ?? {}).some(([key, value]) => held?.[key] !== value);
