/*
 * Renders a player's highlighted line as a small inline row, with the community's share in front
 * in the long form. Nothing is shown unless the user's leagues have picks and the line is valid. A
 * press is tracked and then opens the player's lines, unless the row stands inside another button,
 * where it is a plain view.
 */
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PicksService } from '../lines/picks_service';
import { OutcomeTriangle } from '../outcome_triangle';
import {
  openPlayerProjection,
  trackUpsell,
  type UpsellProps,
  useHasPicksInLeagues,
} from './highlighted_line';

interface PicksProjectionButtonProps extends UpsellProps {
  playerId: string;
  position?: string | null;
  /** The side of the picks' mark. */
  iconLocation?: 'left' | 'right';
  /** The short form leaves out what the community expects. */
  displayType?: 'default' | 'short';
  /**
   * Colours the share, its triangle and the line. The flash icon keeps its own colour, and without
   * this the theme's secondary text colour is used.
   */
  textColor?: string;
  /** It stands in a button. */
  disableOnPress?: boolean;
}

/** A player's main line in a row of text. It leads to where the line can be played. */
export function PicksProjectionButton(props: PicksProjectionButtonProps) {
  // Keeps the loading of the line in a child, which is mounted only when the user's leagues have
  // picks.
  return useHasPicksInLeagues() ? <LineOfPlayer {...props} /> : null;
}

/**
 * The props for looks are taken out here; the rest, in params, serves both to find the line and to
 * open the projection.
 */
function LineOfPlayer({
  iconLocation = 'left',
  displayType = 'default',
  textColor,
  disableOnPress,
  style,
  position,
  ...params
}: PicksProjectionButtonProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText, lilac, backgroundDark } = useAppTheme();
  const line = PicksService.Hooks.useHighlightedLineForPlayer({
    ...params,
    seasonType: params.seasonType ?? 'regular',
    position: position ?? undefined,
  }).data;
  // May return early only because all hooks have been called above; a new hook has to go before
  // this line.
  if (!line.isValid) return null;
  const { value, percentage, isOver, stat } = line.pickInfo;
  const color = textColor ?? secondaryText;
  const press = () => {
    trackUpsell(params.source, line);
    openPlayerProjection(params);
  };
  const content = (
    <>
      <Icon color={toLegible(lilac, backgroundDark)} name="flash" size={12} />
      {!!percentage && displayType === 'default' && (
        <View style={styles.share}>
          <AppText color={color} style={styles.bold}>{`${Math.round(percentage)}%`}</AppText>
          <OutcomeTriangle color={color} height={6} outcome={isOver ? 'over' : 'under'} width={8} />
        </View>
      )}
      <AppText color={color} numberOfLines={1} style={styles.line}>
        <AppText inheritStyles style={styles.bold}>
          {value}
        </AppText>
        {` ${stat?.toUpperCase()}`}
      </AppText>
    </>
  );
  // The caller's style comes last and so overrides the row's own. Mirroring reverses the whole
  // row, which puts the icon on the right and the line's text on the left.
  const look = [styles.button, iconLocation === 'right' && styles.mirrored, style];
  // Without a Touchable of its own the row doesn't claim the press, which is left to the button
  // around it.
  return disableOnPress ? (
    <View style={look}>{content}</View>
  ) : (
    <Touchable accessibilityHint="Opens his lines" hitSlop={HIT_SLOP} onPress={press} style={look}>
      {content}
    </Touchable>
  );
}

/**
 * Widens the touch area beyond the small row: at its least height of 16, the 6 above and 8 below
 * make 30.
 */
const HIT_SLOP = { top: 6, bottom: 8, left: 8, right: 8 };

const themed = createThemedStyleSheet(() => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    minHeight: 16,
  },
  mirrored: { flexDirection: 'row-reverse', alignSelf: 'flex-end' },
  share: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  bold: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, fontVariant: ['tabular-nums'] },
  line: { ...Fonts.Styles.Caption1, flexShrink: 1, lineHeight: 14 },
}));
