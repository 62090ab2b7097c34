import { useState } from 'react';

/** What is typed into the fields of a form, which only the form itself holds. */
export function useTextFields<Name extends string>(empty: Record<Name, string>) {
  const [values, setValues] = useState(empty);
  const field = (name: Name, label: string) => ({
    label,
    labelFontSize: 14,
    onChangeText: (text: string) => setValues((held) => ({ ...held, [name]: text })),
    type: 'dark' as const,
    value: values[name],
  });
  return { values, field };
}
