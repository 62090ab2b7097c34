import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DrawnClip, EdgeFades } from '@/ui/clips';
import { redesignDarkTheme } from '@/ui/theme';
import { FieldBackdrop } from './field_backdrop';

interface ClipStageProps extends Omit<ComponentProps<typeof DrawnClip>, 'size'> {
  fadeHeight: number;
}

const GREATEST_SIZE = 560;

/** Takes the height that is free, and plays a clip in the largest square that fits. */
export function ClipStage({ fadeHeight, ...clip }: ClipStageProps) {
  const [size, setSize] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        // A covered screen has no size in browsers.
        layout.width && setSize(Math.min(layout.width, layout.height, GREATEST_SIZE))
      }
      style={styles.stage}
    >
      <FieldBackdrop />
      <EdgeFades color={redesignDarkTheme.backgroundDark} height={fadeHeight} />
      <DrawnClip size={size} {...clip} />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
