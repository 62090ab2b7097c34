import { createContext, type ReactNode, useState } from 'react';
import { View } from 'react-native';

/** Covers the screens until the function that it returns is called. */
export const CoverScreens = createContext<(() => () => void) | undefined>(undefined);

/** The screens, and above them the hosts of dialogs: Android has no way to mark a view as modal. */
export function CoverableScreens(props: { screens: ReactNode; children: ReactNode }) {
  const [covers, setCovers] = useState(0);
  const [cover] = useState(() => () => {
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  });
  return (
    <>
      <View
        collapsable={false}
        importantForAccessibility={covers ? 'no-hide-descendants' : 'auto'}
        style={{ flex: 1 }}
      >
        {props.screens}
      </View>
      <CoverScreens value={cover}>{props.children}</CoverScreens>
    </>
  );
}
