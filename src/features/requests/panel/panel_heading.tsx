/*
 * Draws the top row of the open panel: a handle, the title with a note on requests that found no
 * room, a button for unread mentions and a close button. The number of mentions comes from the
 * store, the rest from the panel, and both buttons call onClose.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, openLeftPanel } from '@/navigation';
import { getUnreadMentionCount } from '@/state/inbox';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { formatUnread } from '@/ui/indicators';
import { FlexFill, Row } from '@/ui/layout';
import { AppText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { HEADING_HEIGHT } from './sizes';

interface PanelHeadingProps {
  /** How many older requests have no room until newer ones are answered. */
  unlisted: number;
  onClose: () => void;
}

export function PanelHeading({ unlisted, onClose }: PanelHeadingProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const mentions = useAppSelector(getUnreadMentionCount);

  // The panel is closed first, so that it does not stay open together with the left panel.
  const openMentions = () => {
    onClose();
    openLeftPanel('mentions');
  };

  // The same product is part of the panel's height in usePlaces. At a text scale of 1.5 both are
  // 90; if only one changed, the rows below would no longer fit the panel.
  return (
    <Row style={[styles.heading, { height: HEADING_HEIGHT * useTextScale() }]}>
      <View style={styles.handle} />
      <FlexFill>
        <AppText accessibilityRole="header" style={styles.title}>
          Notifications
        </AppText>
        {unlisted > 0 && <AppText style={styles.note}>{`${unlisted} more waiting`}</AppText>}
      </FlexFill>
      {mentions > 0 && (
        <Touchable
          accessibilityLabel={`Unread mentions: ${formatUnread(mentions)}`}
          hitSlop={6}
          onPress={openMentions}
          style={styles.mentions}
        >
          <Icon color={theme.mint} name="at" size={16} />
          <AppText style={styles.count}>{formatUnread(mentions)}</AppText>
        </Touchable>
      )}
      <DefaultHeader.CircleCloseButton onPress={onClose} />
    </Row>
  );
}

/**
 * The handle is centred by starting at half the row's width and moving back by 18, half its own
 * width. Being absolute, it takes no room from the title and the buttons.
 */
const themed = createThemedStyleSheet((theme) => ({
  heading: { gap: 4, paddingTop: 14, paddingLeft: 20, paddingRight: 8 },
  handle: {
    position: 'absolute',
    top: 8,
    left: '50%',
    marginLeft: -18,
    width: 36,
    height: 4,
    borderRadius: 2,
    backgroundColor: theme.gray500,
  },
  title: { ...Fonts.Styles.Title, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  mentions: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: theme.backgroundDark,
  },
  count: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
}));
