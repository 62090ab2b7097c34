/*
 * Tells who has copied an entry, with pictures, names and a count, and draws nothing at a count of
 * zero. The count and the list of users are separate fields of the status, and the list can be
 * shorter, so the wording works from both. One limit governs the pictures and the names, to keep
 * them in step. The threshold for popularity is exported, so that the button to copy can follow
 * the same rule as the mark drawn here.
 */
import { View } from 'react-native';
import type { CopyStatus } from '@/state/dfs';
import { AvatarStack } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts } from '@/ui/theme';

/** From so many copies on an entry is popular. */
const POPULAR = 2;

/**
 * The threshold itself counts: 1 copy isn't popular, 2 are.
 */
export const isPopular = ({ numCopied }: CopyStatus) => numCopied >= POPULAR;

interface CopiersLineProps {
  status: CopyStatus;
  /** How many are named and pictured. */
  maxNumNames?: number;
  avatarWidth?: number;
  avatarOffset?: number;
  /** The mark stands over the button to copy, where there is one. */
  showPopular?: boolean;
}

/**
 * Expects at least 1. CopiersLine returns early at zero, and nameCopiers asks for a remainder
 * above zero before it adds one.
 */
const countOthers = (count: number) => `${count} other${count > 1 ? 's' : ''}`;

/** "hana, ivo & 2 others": names what doesn't fit, but never "copied!", is cut. */
export function nameCopiers({ numCopied, copyingUsers }: CopyStatus, most: number): string {
  // Copies are known but no names, so everybody is an "other": 1 copy gives "1 other".
  if (copyingUsers.length === 0) return countOthers(numCopied);
  // Somebody without a display name still takes up a place, as empty text.
  const names = copyingUsers.slice(0, most).map(({ display_name: name }) => name ?? '');
  // Counted from the number of copies, not from the list, which may not hold everybody. With 5
  // copies, 4 known users and a limit of 3, three are named and 5 - 3 = 2 others follow.
  const others = numCopied - most;
  return names.join(', ') + (others > 0 ? ` & ${countOthers(others)}` : '');
}

/** Who has played the same picks since; nothing as long as nobody has. */
export function CopiersLine({
  status,
  maxNumNames = 3,
  avatarWidth = 16,
  avatarOffset = 12,
  showPopular,
}: CopiersLineProps) {
  const styles = themed.useThemedStyles();
  // Stands after the hook, which has to run on every render, also when the count goes from zero to
  // one.
  if (status.numCopied === 0) return null;
  return (
    <Row style={styles.line}>
      {status.copyingUsers.length > 0 && (
        <View style={styles.people}>
          <AvatarStack
            avatarOffset={avatarOffset}
            avatarWidth={avatarWidth}
            isHideBorder
            maxNumAvatars={maxNumNames}
            users={status.copyingUsers}
          />
        </View>
      )}
      <Row style={styles.words}>
        <AppText numberOfLines={1} style={styles.names}>
          {nameCopiers(status, maxNumNames)}
        </AppText>
        <AppText style={styles.copied}>copied!</AppText>
      </Row>
      {showPopular && isPopular(status) && <PopularMark />}
    </Row>
  );
}

/**
 * The tip is a box without content: only its top border is coloured and the side borders are
 * transparent, which leaves a small triangle pointing down.
 */
function PopularMark() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.place}>
      <Row style={styles.mark}>
        <Icon color={ColorsV2.APP_NAVY} name="flame" size={14} />
        <AppText style={styles.popular}>POPULAR</AppText>
      </Row>
      <View style={styles.tip} />
    </View>
  );
}

/**
 * Names may shrink while "copied!" may not, so a long list is cut before the verb. The place of
 * the mark is 92 wide, the same as the least width of the labelled CopyButton, so change them
 * together. The tip's negative margin takes its 5 points back out of the height, so it doesn't
 * push the mark up.
 */
const themed = createThemedStyleSheet((theme) => ({
  line: { gap: 8, minHeight: 40, paddingHorizontal: 16 },
  // A stack without borders stands a little high.
  people: { top: 2 },
  words: { flex: 1, gap: 4, minWidth: 0 },
  names: { ...Fonts.Styles.Body3Bold, flexShrink: 1, color: theme.white },
  copied: { ...Fonts.Styles.Body3, flexShrink: 0, color: theme.secondaryText },
  place: { alignItems: 'center', width: 92, marginRight: -8 },
  mark: {
    gap: 4,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: theme.yellow,
  },
  popular: { ...Fonts.Styles.Overline, color: ColorsV2.APP_NAVY },
  tip: {
    marginBottom: -5,
    borderTopWidth: 5,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderColor: 'transparent',
    borderTopColor: theme.yellow,
  },
}));
