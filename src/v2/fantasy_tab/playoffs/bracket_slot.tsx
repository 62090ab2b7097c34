/*
 * Draws one line of a bracket box: a picture, a name with an optional description, and whatever
 * the caller puts at the end. Its height is fixed by the round column's constant, so the texts are
 * cut to fit instead of growing the line.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { SLOT_HEIGHT } from './round_column';

/**
 * Shared with callers, so that a team's avatar matches the placeholder and the column reserved for
 * it.
 */
export const SLOT_PICTURE_SIZE = 22;

interface BracketSlotProps {
  text: string;
  description?: string;
  isBye?: boolean;
  /** The team's own; without one a placeholder shows. */
  picture?: ReactNode;
  /** Nobody yet, or a team that has lost. */
  isQuiet?: boolean;
  /** Ends the line. */
  children?: ReactNode;
}

/** One of the two lines of a bracket's box. */
export function BracketSlot({ text, description, isBye, isQuiet, ...props }: BracketSlotProps) {
  const styles = themed.useThemedStyles();
  const placeholder = <Picture size={SLOT_PICTURE_SIZE} source={AppImages.empty_avatar} />;
  // The placeholder replaces an undefined picture only; null would leave the space empty.
  const { picture = placeholder } = props;
  // A bye draws no picture but keeps its width, so names stay aligned. The name may take two
  // lines, or one when a description needs the second.
  return (
    <Row style={styles.slot}>
      <View style={styles.picture}>{!isBye && picture}</View>
      <View style={styles.texts}>
        <AppText
          numberOfLines={description ? 1 : 2}
          style={[styles.text, (isQuiet || isBye) && styles.quiet]}
        >
          {text}
        </AppText>
        {!!description && (
          <AppText numberOfLines={1} style={styles.description}>
            {description}
          </AppText>
        )}
      </View>
      {props.children}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  slot: { height: SLOT_HEIGHT, gap: 6, paddingHorizontal: 8 },
  picture: { width: SLOT_PICTURE_SIZE },
  texts: { flex: 1, minWidth: 0 },
  text: { ...Fonts.Styles.Body3Bold, fontSize: 11, lineHeight: 14, color: theme.primaryText },
  quiet: { fontFamily: Fonts.INTER_REGULAR, color: theme.secondaryText },
  description: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
}));
