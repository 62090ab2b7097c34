import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * What a `*.samples.tsx` file exports as `samples`: caption → a view in one of its states. Each is
 * drawn as a component, so it may keep state of its own. The kit gallery finds the files by itself.
 */
export type Samples = Record<string, ComponentType>;

export const LONG_TEXT = 'Invite everybody from last season to the Monday Night Miracle league';

export const noAction = () => {};

/** Small samples side by side. */
export const SampleRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

interface OwnerProps<Value> {
  initial: Value;
  children: (value: Value, setValue: (value: Value) => void) => ReactNode;
}

/** Holds a value for a view that leaves that to its owner. */
export function SampleOwner<Value>({ initial, children }: OwnerProps<Value>) {
  const [value, setValue] = useState(initial);
  return children(value, setValue);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
