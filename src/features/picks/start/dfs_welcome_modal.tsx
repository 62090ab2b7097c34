/*
 * Draws a sheet that explains playing in a squad, with a picture that opens a video and a button
 * to close. The sizes of the sheet, the mascot and the video are worked out from the window on
 * each render. The mascot lies over the panel's top right corner and rises above it where there is
 * room. Showing the sheet is enough to record it as seen; closing is left to the caller.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { PICKS_VIDEO } from '@/core/config/outside_links';
import { useAppDispatch } from '@/core/store';
import { openOutside } from '@/platform/external_links';
import { setHasSeenDfsWelcomePopup } from '@/state/native_popup';
import { OutlineButton, Touchable } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { SPACE_ABOVE_SHEET } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * The most the panel takes; it shrinks when the sheet is lower than this.
 */
const PANEL_HEIGHT = 470;
const MASCOT_SHARE = 0.35;

/** Greets whoever comes to play with friends. */
export function DfsWelcomeModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { lilac, white } = useAppTheme();
  const styles = themed.useThemedStyles();
  const { width, height } = useAppWindowDimensions();
  // The sheet's upper limit: what the window has left below the space kept free above sheets.
  const room = height - SPACE_ABOVE_SHEET;
  // In a low window it stands beside the title.
  const mascotWidth = MASCOT_SHARE * Math.min(width, room / 1.5);
  // Keeps the picture's proportions of 288 to 248. With a width of 390 and a room of 800 it is
  // 136.5 by about 117.5, and the sheet about 540.5 high, so the mascot rises some 70 above the
  // panel. With a room of 450 the sheet is held at 450 and the panel shrinks to fill it, which
  // leaves the mascot level with the title.
  const mascot = { width: mascotWidth, height: (mascotWidth * 248) / 288 };
  useEffect(() => {
    // Dispatched from a timer, so the store changes after this effect has finished. The cleanup
    // cancels it if the modal goes away first, and then nothing is recorded.
    const timer = setTimeout(() => dispatch(setHasSeenDfsWelcomePopup()));
    return () => clearTimeout(timer);
  }, [dispatch]);

  // 48 is the panel's padding of 24 on both sides, and 641 to 361 the proportions of the picture.
  // A window 390 wide gives 342 by about 193.
  const video = { width: width - 48, height: ((width - 48) * 361) / 641 };
  return (
    <View style={[styles.sheet, { height: Math.min(PANEL_HEIGHT + 0.6 * mascot.height, room) }]}>
      <SafeAreaBottomContainer style={styles.panel}>
        <AppText role="heading" style={[styles.title, { width: width - mascot.width - 48 }]}>
          Welcome to VUZER!
        </AppText>
        <DragScrollView contentContainerStyle={styles.content} style={styles.scroller}>
          <AppText style={styles.text}>
            Form a squad with friends. Make picks together and win together
          </AppText>
          <Touchable
            accessibilityLabel="Watch how it works"
            onPress={() => openOutside(PICKS_VIDEO)}
            style={[styles.video, video]}
          >
            <Picture contentFit="contain" source={picksImages.squad_video} style={video} />
          </Touchable>
        </DragScrollView>
        <OutlineButton
          borderColor={lilac}
          height={48}
          iconComponent={<Icon color={white} name="close" size={18} />}
          onPress={onClose}
          style={styles.close}
          text="CLOSE"
        />
      </SafeAreaBottomContainer>
      <Picture
        contentFit="contain"
        source={picksImages.squad_welcome}
        style={{ ...mascot, position: 'absolute', top: 0, right: 16 }}
      />
    </View>
  );
}

/**
 * In a low window the scroller gives way, so the title and the close button stay in view while the
 * content scrolls. In a high one the automatic margin pushes the button to the bottom of the
 * panel.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: { flexShrink: 1, justifyContent: 'flex-end' },
  panel: {
    height: PANEL_HEIGHT,
    flexShrink: 1,
    gap: 16,
    padding: 24,
    paddingBottom: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.backgroundDark,
  },
  title: { ...Fonts.Styles.H2, color: theme.primaryText },
  text: { ...Fonts.Styles.Body1, color: theme.secondaryText },
  close: { marginTop: 'auto' },
  scroller: { flexShrink: 1 },
  content: { gap: 16 },
  video: { borderRadius: 12, overflow: 'hidden', backgroundColor: theme.backgroundCard },
}));
