import { type ComponentType, memo } from 'react';

type Supplied<Props, Name extends keyof Props> = Omit<Props, Name> & Partial<Pick<Props, Name>>;

/** Makes a wrapper that hands a component what a hook gives, unless its caller gives that. */
export function withHookProperty<Name extends string, Value>(name: Name, useValue: () => Value) {
  return <Props extends { [Key in Name]: Value }>(Component: ComponentType<Props>) => {
    function WithHookProperty(props: Supplied<Props, Name>) {
      const all = { [name]: useValue(), ...props } as unknown as Props;
      return <Component {...all} />;
    }
    return memo(WithHookProperty);
  };
}
