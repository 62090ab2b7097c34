/*
 * Lays out a header above a scrolling column that is centred and at most `PAGE_WIDTH` wide.
 * Normally the header takes its own space and the body starts below it. With `isUnderHeader` it
 * turns transparent and floats over the body. The device slice of the store supplies the insets
 * that keep content clear of the screen's edges.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { useAppTheme } from '@/ui/theme';

interface AccountPageProps {
  /**
   * Without a title, or with an empty one, the header's centre is set to `false`.
   */
  title?: string;
  rightContent?: ReactNode;
  /** The header is clear, and the content scrolls beneath it. */
  isUnderHeader?: boolean;
  /**
   * Applies to the view inside the column, so it cannot undo the column's width or bottom padding.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of the pages about somebody's account: a header with the way back, over a body that scrolls. */
export function AccountPage({ title, isUnderHeader, ...props }: AccountPageProps) {
  const navigation = useAppNavigation();
  const { backgroundDark } = useAppTheme();
  // Used only under a floating header, which no longer pushes the body below the status bar.
  const statusBar = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);
  // Added to the fixed 30: an inset of 34 gives 64 of padding under the last line.
  const safeAreaBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  return (
    <View style={[styles.fill, { backgroundColor: backgroundDark }]}>
      <DefaultHeader.Component
        backgroundColor={isUnderHeader ? 'transparent' : backgroundDark}
        centerContent={title ? undefined : false}
        centerContentStyle={styles.untouched}
        leftContent={
          <DefaultHeader.AutoBackButton backgroundColor={backgroundDark} navigation={navigation} />
        }
        rightContent={props.rightContent ?? <DefaultHeader.ContentPlaceholder />}
        style={isUnderHeader && styles.floating}
        title={title}
      />
      <ScrollView
        contentContainerStyle={[styles.column, { paddingBottom: 30 + safeAreaBottom }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={isUnderHeader && { marginTop: statusBar }}
        tabIndex={0}
      >
        <View style={props.contentStyle}>{props.children}</View>
      </ScrollView>
    </View>
  );
}

/** On a tablet, lines would otherwise be too long to follow. */
const PAGE_WIDTH = 640;

/**
 * `box-none` lets touches through the floating header's empty parts to the content beneath, while
 * its buttons still react.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  untouched: { pointerEvents: 'none' },
  floating: { position: 'absolute', left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  column: { width: '100%', maxWidth: PAGE_WIDTH, alignSelf: 'center' },
});
