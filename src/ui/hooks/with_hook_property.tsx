import { type ComponentType, memo } from 'react';

type Supplied<Props, Given> = Omit<Props, keyof Given> & Partial<Given>;

/** Makes a wrapper that hands a component what a hook gives; as a rule, unless its caller does. */
export function withHookProperties<Given extends object>(
  useGiven: () => Given,
  winner: 'caller' | 'hook' = 'caller',
) {
  return <Props extends Given>(Component: ComponentType<Props>) => {
    function WithHookProperties(props: Supplied<Props, Given>) {
      const given = useGiven();
      const all = winner === 'caller' ? { ...given, ...props } : { ...props, ...given };
      return <Component {...(all as unknown as Props)} />;
    }
    return memo(WithHookProperties);
  };
}

/** The same for one property. */
export function withHookProperty<Name extends string, Value>(name: Name, useValue: () => Value) {
  // biome-ignore lint/correctness/noComponentHookFactories: wrappers are made once, as modules load
  return withHookProperties(function useProperty() {
    return { [name]: useValue() } as Record<Name, Value>;
  });
}
