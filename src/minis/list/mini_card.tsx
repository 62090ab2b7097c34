/*
 * Holds the card that shows a mini in a list, and the parts it shares with other cards: the icon,
 * the dot for news and the hooks that open a mini and tell whether it has news. A card reads the
 * seen version from the store, draws the dot from it and opens the mini on a press. Its right end
 * holds either a bookmark, which saves to the store, or a chevron.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { getMiniAppImageSource } from '@/core/services';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { type Mini, saveMini } from '@/state/mini';
import { AvatarInitial } from '@/ui/avatars';
import { IconButton, Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { ListedMini } from './version_map';

interface MiniIconProps {
  mini: Mini;
  /** Whether minis come from the test content host. */
  isTestCDN: boolean;
  size: number;
  /**
   * A quarter of the size if left out: 8 for an icon of 32.
   */
  borderRadius?: number;
}

export const MiniIcon = ({ mini, isTestCDN, size, borderRadius }: MiniIconProps) => (
  <Picture
    fallback={<AvatarInitial name={mini.name} width={size} />}
    size={size}
    source={getMiniAppImageSource(mini, isTestCDN)}
    style={{ borderRadius: borderRadius ?? size / 4 }}
  />
);

/** Opens a mini from a list, each in its own way. */
export function useOpenMini(mini: ListedMini, source?: string) {
  // The navigation hook has to run during render, so this hook returns a function for the press
  // instead of opening anything itself.
  const navigation = useAppNavigation();
  return () => {
    // An ordinary mini goes to the common screen, which gets the source as a parameter. One that
    // brings its own _navigate skips that screen, so its opening is tracked here.
    if (!mini._navigate) return navigation.navigate('ViewMini', { miniId: mini.id, source });
    mini._navigate();
    AnalyticsTracker.mini_trackOpenMini(mini.id, source);
  };
}

/** Whether it has something new since the user last saw the list. */
export function useNews({ id, notificationVersion = 0 }: ListedMini) {
  // Both versions default to 0, and 0 isn't above 0, so a mini without a notification version
  // shows no dot. With version 3 and 2 last seen, it does.
  const seenVersion = useAppSelector((state) => state.mini.viewedMiniVersions[id] ?? 0);
  // A snapshot from mounting: later changes in the store don't move it, and the returned setter
  // lets a card clear it.
  return useState(notificationVersion > seenVersion);
}

/**
 * Placed absolutely, so it must sit in the same wrapper as the icon to land on that icon's corner.
 */
export function NewDot() {
  const styles = themed.useThemedStyles();
  return <View accessibilityLabel="New" role="img" style={styles.dot} />;
}

interface MiniCardProps {
  mini: ListedMini;
  isTestCDN: boolean;
  customBackgroundColor?: string;
  /** Where the card stands, for the statistics. */
  source?: string;
  /** Without it the card ends in a chevron. */
  showBookmark?: boolean;
  /** It is announced, and can't be opened yet. */
  disabled?: boolean;
}

/** A mini in a list. */
export function MiniCard({
  mini,
  isTestCDN,
  customBackgroundColor,
  source,
  showBookmark = true,
  disabled = false,
}: MiniCardProps) {
  const styles = themed.useThemedStyles();
  const { gray200 } = useAppTheme();
  const open = useOpenMini(mini, source);
  const [isNew, setIsNew] = useNews(mini);

  // Shared by both forms of the card, so that an announced mini looks like the others, only paler
  // and without a dot.
  const content = (
    <>
      <View>
        <MiniIcon isTestCDN={isTestCDN} mini={mini} size={32} />
        {isNew && !disabled && <NewDot />}
      </View>
      <FlexFill>
        <AppText numberOfLines={1} style={styles.name}>
          {mini.name}
        </AppText>
        <AppText numberOfLines={2} style={styles.description}>
          {mini.description}
        </AppText>
      </FlexFill>
    </>
  );
  const cardStyle = [styles.card, { backgroundColor: customBackgroundColor }];
  // A plain row with no touchable, bookmark or chevron, so nothing in it can be pressed. The hooks
  // above run in this case too, as React requires.
  if (disabled) {
    return (
      <Row aria-disabled style={[cardStyle, styles.content, styles.disabled]}>
        {content}
      </Row>
    );
  }
  // The bookmark or chevron stands beside the touchable and not inside it, so saving a mini
  // doesn't open it as well.
  return (
    <Row style={cardStyle}>
      <Touchable
        onPress={() => {
          setIsNew(false);
          open();
        }}
        style={styles.content}
      >
        {content}
      </Touchable>
      {showBookmark ? (
        <Bookmark mini={mini} />
      ) : (
        <IconButton
          color={gray200}
          label={`Open ${mini.name}`}
          name="chevron-forward"
          onPress={open}
          size={24}
        />
      )}
    </Row>
  );
}

function Bookmark({ mini }: { mini: Mini }) {
  const { gray400, mint } = useAppTheme();
  const dispatch = useAppDispatch();
  // The store is the only record of the saved state. A press dispatches the opposite of what is
  // shown, and the icon, colour and label follow once the store has changed.
  const isSaved = useAppSelector((state) => !!state.mini.savedMinis[mini.id]);
  return (
    <IconButton
      color={isSaved ? mint : gray400}
      label={isSaved ? `Remove ${mini.name} from your minis` : `Save ${mini.name}`}
      name={isSaved ? 'bookmark' : 'bookmark-outline'}
      onPress={() => dispatch(saveMini(mini.id, !isSaved))}
      size={24}
    />
  );
}

/**
 * The dot's border has the colour of the page and reads as a gap around it: 12 wide with 2 on each
 * side leaves 8 of red.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { minHeight: 64, paddingRight: 8 },
  content: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingLeft: 16,
    paddingVertical: 8,
  },
  disabled: { opacity: 0.4 },
  name: { ...Fonts.Styles.Body1, lineHeight: 22, color: theme.white },
  description: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.gray300 },
  dot: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: theme.backgroundBase,
    backgroundColor: theme.red,
  },
}));
