import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CloseIconButton } from '../buttons';
import { GivesWay, SafeAreaBottomContainer } from '../layout';
import { AutoShrinkText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

export const SHEET_HEADER_HEIGHT = 55;

interface SheetCardProps {
  title?: string;
  /** Takes the place of the title: the player or the person that the sheet is about. */
  heading?: ReactNode;
  /** Draws the cross. */
  onClose?: () => void;
  /** Stays below what scrolls: the main button. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a sheet's content. It shrinks, so that a list in it scrolls. */
export function SheetCard({ title, heading, onClose, footer, style, children }: SheetCardProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  return (
    <SafeAreaBottomContainer style={[styles.card, style]}>
      {(!!title || heading || onClose) && (
        <GivesWay style={[styles.header, !!heading && styles.ownHeader]}>
          {heading ? (
            <View style={styles.heading}>{heading}</View>
          ) : (
            !!title && (
              <View style={styles.titleBox}>
                <AutoShrinkText
                  numberOfLines={2}
                  role="heading"
                  style={styles.title}
                  text={title}
                />
              </View>
            )
          )}
          {onClose && (
            <CloseIconButton
              color={primaryText}
              onPress={onClose}
              size={24}
              style={!heading && styles.close}
            />
          )}
        </GivesWay>
      )}
      {children}
      {footer && <GivesWay style={styles.footer}>{footer}</GivesWay>}
    </SafeAreaBottomContainer>
  );
}

const CROSS_WIDTH = 44;
const CROSS_MARGIN = 6;

const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: SHEET_HEADER_HEIGHT,
    paddingHorizontal: CROSS_WIDTH + 2 * CROSS_MARGIN,
  },
  ownHeader: {
    gap: 8,
    paddingTop: 20,
    paddingBottom: 12,
    paddingLeft: 16,
    paddingRight: CROSS_MARGIN,
  },
  heading: { flex: 1 },
  // On the text itself, a browser would show a part of the next line there.
  titleBox: { flexShrink: 1, paddingTop: 12, paddingBottom: 8 },
  title: { ...Fonts.Styles.Title, textAlign: 'center', color: theme.primaryText },
  close: { position: 'absolute', top: CROSS_MARGIN, right: CROSS_MARGIN },
  footer: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
}));
