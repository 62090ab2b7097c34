/*
 * Shows a running game's possession under a starter, once the width for it is known. The first
 * layout reports the width, and only then is the indicator drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PossessionIndicator } from '@/features/scores/game_lines/possession_indicator';
import { useAppTheme } from '@/ui/theme';

interface StarterDriveProps {
  team: string;
  season: string;
  week: number;
  flip?: boolean;
  onPress?: () => void;
}

/** Where the ball is in a starter's running game. Both teams attack towards the middle of the row. */
export function StarterDrive({ flip, ...game }: StarterDriveProps) {
  const { mint } = useAppTheme();
  // Zero means not measured yet. The View has a fixed height, so the row doesn't jump when the
  // indicator appears.
  const [width, setWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.drive}>
      {width > 0 && (
        <PossessionIndicator
          {...game}
          avatarWidth={16}
          fillColor={mint}
          progressDirection={flip ? 'left' : 'right'}
          statusTextAlign={flip ? 'right' : 'left'}
          width={width}
        />
      )}
    </View>
  );
}

/**
 * The auto margin pushes the drive to the bottom of its half.
 */
const styles = StyleSheet.create({ drive: { height: 32, marginTop: 'auto', paddingTop: 2 } });
