import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/ui/svg';

/*
 * What all drawings of a field or a court share: a strip whose zero is its left end, at the height
 * at which the ground begins. Whatever flies lies above that, and has heights below zero.
 */

export const STRIP_HEIGHT = 132;

interface StageValue {
  width: number;
  /** From the strip's upper edge to the zero. */
  above: number;
}

const StageContext = createContext<StageValue>({ width: 0, above: 0 });

export const useStage = () => use(StageContext);

export function Stage({ width, above, children }: StageValue & { children: ReactNode }) {
  return (
    <StageContext value={{ width, above }}>
      <View style={[styles.stage, { top: above, width }]}>{children}</View>
    </StageContext>
  );
}

/** Vector art anywhere on the stage. */
export function StageArt({ children }: { children: ReactNode }) {
  const { width, above } = useStage();
  return (
    <View style={[styles.art, { top: -above }]}>
      <Svg height={STRIP_HEIGHT} viewBox={`0 ${-above} ${width} ${STRIP_HEIGHT}`} width={width}>
        {children}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { position: 'absolute', left: 0, height: 0 },
  art: { position: 'absolute', left: 0 },
});
