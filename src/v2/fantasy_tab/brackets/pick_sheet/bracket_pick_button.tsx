/*
 * Draws one of the two buttons between which a game's winner is chosen. It keeps no pick itself:
 * the side, whether it is picked and whether it can be pressed come in as props, and a press goes
 * straight back through onPress. The side decides the words and whether a logo stands beside them.
 */
import type { BracketSide } from '@/rules/brackets';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible } from '@/ui/theme';
import { nameSide } from '../drawing/describe_side';
import { SchoolLogo } from '../drawing/school_logo';
import { getSchoolColor, useSchools } from '../use_bracket';

interface BracketPickButtonProps {
  side: BracketSide;
  isPicked: boolean;
  /** One of the two sides is still to be decided. */
  disabled: boolean;
  /**
   * Decides which end is rounded. The right half also moves one to the left, so that the two
   * borders in the middle fall together.
   */
  isOnRight: boolean;
  onPress: () => void;
}

const ACCENT = '#ff5c00';
const FILL = '#5d5756';
const DISABLED_FILL = '#606f8c';
const HEIGHT = 48;

/** One half of the pill in which a game's winner is picked. */
export function BracketPickButton({
  side,
  isPicked,
  disabled,
  isOnRight,
  onPress,
}: BracketPickButtonProps) {
  const styles = themed.useThemedStyles();
  const schools = useSchools();
  const { team, slot } = side;
  // A known team gives PICK beside its logo. Without one, a slot gives the words of nameSide in
  // the smaller type of twoNames, and a side with neither reads TBD.
  const label = team ? 'PICK' : slot ? nameSide(side) : 'TBD';
  const school = schools[team ?? ''];
  return (
    <OptionPressable
      accessibilityLabel={team ? `${label} ${school?.metadata?.school ?? team}` : label}
      disabled={disabled}
      onPress={onPress}
      selected={isPicked}
      style={[
        styles.button,
        isOnRight ? styles.right : styles.left,
        disabled && styles.disabled,
        isPicked && styles.picked,
      ]}
    >
      <AppText
        numberOfLines={1}
        style={[
          styles.label,
          disabled && styles.disabledLabel,
          isPicked && styles.pickedLabel,
          !!slot && !team && styles.twoNames,
        ]}
      >
        {label}
      </AppText>
      {team && <SchoolLogo color={getSchoolColor(school)} size={20} team={team} />}
    </OptionPressable>
  );
}

/**
 * Later entries of a style array win, so a button that is both disabled and picked has the picked
 * background but the disabled border.
 */
const themed = createThemedStyleSheet((theme) => ({
  button: {
    flex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ACCENT,
    backgroundColor: FILL,
  },
  left: { borderTopLeftRadius: HEIGHT / 2, borderBottomLeftRadius: HEIGHT / 2 },
  right: {
    marginLeft: -1,
    borderTopRightRadius: HEIGHT / 2,
    borderBottomRightRadius: HEIGHT / 2,
  },
  disabled: { borderColor: '#4a5870', backgroundColor: DISABLED_FILL },
  picked: { backgroundColor: toLegible(ACCENT, theme.white) },
  label: { ...Fonts.Styles.ButtonLarge, flexShrink: 1, color: toLegible(ACCENT, FILL) },
  disabledLabel: { color: toLegible(theme.secondaryText, DISABLED_FILL) },
  pickedLabel: { color: theme.white },
  twoNames: { fontSize: 12, letterSpacing: 0 },
}));
