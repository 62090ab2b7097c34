import { View } from 'react-native';
import { AvatarChampion } from '@/ui/avatars';
import { createThemedStyleSheet } from '@/ui/theme';

interface LolChampionFrameProps {
  sport: string;
  heroId?: string;
  size: number;
  /** That of the team which has chosen; without it the frame is quiet. */
  color?: string;
  /** Draws a stroke through the picture, as through whatever is banned. */
  isCrossed?: boolean;
  isRound?: boolean;
}

const BORDER = 2;

/** A champion's picture in its frame; a dashed one where there is none. */
export function LolChampionFrame(props: LolChampionFrameProps) {
  const { sport, heroId, size, color, isCrossed, isRound } = props;
  const styles = themed.useThemedStyles();
  const shape = { width: size, height: size, borderRadius: isRound ? size / 2 : 8 };
  return (
    <View style={[styles.frame, shape, !heroId && styles.empty, !!color && { borderColor: color }]}>
      {!!heroId && (
        <AvatarChampion
          championId={heroId}
          noBorderRadius
          sport={sport}
          width={size - 2 * BORDER}
        />
      )}
      {isCrossed && <View style={[styles.stroke, { width: 1.5 * size, backgroundColor: color }]} />}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  frame: {
    borderWidth: BORDER,
    borderColor: theme.gray500,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  empty: { borderWidth: 1, borderStyle: 'dashed' },
  stroke: { position: 'absolute', height: 2, transform: [{ rotate: '-45deg' }] },
}));
