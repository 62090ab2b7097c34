import { useAppDispatch, useAppSelector } from '@/core/store';
import { getUserPreferencesItem, updatePreferences } from '@/state/preference';
import { useSavedValue } from '@/ui/hooks';
import { SwitchItem } from '@/ui/settings';

export const toPreferenceValue = (isOn: boolean) => (isOn ? 'on' : 'off');

export interface PreferenceSwitchProps {
  preference: string;
  /** What it concerns, unless that is the whole account. */
  typeId?: string;
  name: string;
  description: string;
  /** What counts while the user has never chosen. */
  isOnByDefault?: boolean;
  /** For a preference that hides what the switch shows. */
  isInverted?: boolean;
  /** Hears the preference's new value, once the server has it. */
  onSaved?: (isOn: boolean) => void;
  disabled?: boolean;
  index?: number;
}

/** A row for one of the user's preferences that are on or off. */
export function PreferenceSwitch({
  preference,
  typeId,
  name,
  isOnByDefault = false,
  isInverted = false,
  onSaved,
  ...texts
}: PreferenceSwitchProps) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  const stored = useAppSelector(
    (state) => getUserPreferencesItem(state, preference, typeId)?.value,
  );
  const [isOn, choose] = useSavedValue(stored ? stored === 'on' : isOnByDefault, (next) =>
    dispatch(
      updatePreferences([{ name: preference, value: toPreferenceValue(next) }], typeId ?? userId),
    ),
  );

  async function flip() {
    if (await choose(!isOn)) onSaved?.(!isOn);
  }

  return <SwitchItem {...texts} onValueChange={flip} title={name} value={isOn !== isInverted} />;
}
