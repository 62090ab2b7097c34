/*
 * Shows one choice of a team, a pick or a ban, as a framed champion with its kind written below.
 * Two props decide the look: heroId tells whether something is chosen, and onPress whether the
 * choice can still be changed. Together they give four states, from a grey empty frame to a lit
 * champion with a pencil mark. The content is built once and then wrapped in either a button or a
 * plain image.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getHeroNameFromId } from '@/state/hero';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LolChampionFrame } from '../champions/lol_champion_frame';

interface LolChampionTileProps {
  sport: string;
  kind: 'Pick' | 'Ban';
  heroId?: string;
  /** That of the team which has chosen. */
  color: string;
  /** While the choice is the user's, and open. */
  onPress?: () => void;
}

/**
 * Used for the frame and for the plus overlay, which has to cover the frame exactly to be centred
 * in it.
 */
const SIZE = 32;

/** The champion that a team has picked for a player, or banned for him; an empty frame without one. */
export function LolChampionTile({ sport, kind, heroId, color, onPress }: LolChampionTileProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText, backgroundCard } = useAppTheme();
  const name = useAppSelector((state) => getHeroNameFromId(state, sport, heroId));
  // Read out in place of the content, for instance "Ban: none" where no name is found.
  const label = `${kind}: ${name ?? 'none'}`;
  // An empty frame takes the team's colour too while it can be pressed. Only an empty and closed
  // choice stays grey.
  const isLit = !!heroId || !!onPress;
  const content = (
    <>
      <LolChampionFrame
        color={isLit ? color : undefined}
        heroId={heroId}
        isCrossed={!!heroId && kind === 'Ban'}
        size={SIZE}
        sport={sport}
      />
      {onPress && (
        <View style={heroId ? [styles.mark, { backgroundColor: color }] : styles.plus}>
          <Icon
            color={heroId ? backgroundCard : color}
            name={heroId ? 'pencil' : 'add'}
            size={heroId ? 9 : 20}
          />
        </View>
      )}
      <FixedTextSize>
        <AppText color={isLit ? color : secondaryText} style={styles.label}>
          {kind}
        </AppText>
      </FixedTextSize>
    </>
  );
  // Without onPress the tile must not appear as a button, so that assistive technology, and the
  // tests that search by role, can tell a closed choice from an open one.
  return onPress ? (
    <Touchable accessibilityLabel={label} hitSlop={6} onPress={onPress} style={styles.tile}>
      {content}
    </Touchable>
  ) : (
    <View aria-label={label} role="img" style={styles.tile}>
      {content}
    </View>
  );
}

/**
 * The mark sticks out of the tile's corner by a third of its size, about 4.7.
 */
const MARK_SIZE = 14;

const themed = createThemedStyleSheet((theme) => ({
  tile: { alignItems: 'center', gap: 2 },
  mark: {
    position: 'absolute',
    top: -MARK_SIZE / 3,
    right: -MARK_SIZE / 3,
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    alignItems: 'center',
    justifyContent: 'center',
  },
  plus: {
    position: 'absolute',
    top: 0,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...Fonts.Styles.Caption1Bold, fontSize: 10, lineHeight: 12 },
}));
