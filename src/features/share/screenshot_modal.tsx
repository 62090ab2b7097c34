/*
 * Previews a picture and shares a second rendering of it that has a wordmark added below. The
 * picture is measured first; only then is the copy mounted beyond the window's edge, and only when
 * that copy has loaded does the button work. Pressing it captures the copy to a file and passes
 * the file on for sharing. `uri` ties these steps together: a size or a load that belongs to an
 * earlier picture doesn't count for the current one.
 */
import { useEffect, useRef, useState } from 'react';
import { PixelRatio, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { DefaultHeader } from '@/navigation';
import { Blur } from '@/platform/blur';
import { RemotePicture } from '@/platform/remote_picture';
import { sharePictureFile } from '@/platform/share_file';
import {
  type CapturableView,
  measurePicture,
  type PixelSize,
  ViewCapture,
} from '@/platform/view_capture';
import { GradientButton } from '@/ui/buttons';
import { Wordmark } from '@/ui/decoration';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { useAppWindowDimensions, useSending } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Center } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';

interface ScreenshotModalProps {
  uri: string;
  /** What it shows: "roster", "draft_roster" or "bracket". */
  type: string;
  sport?: string;
  onClose: () => void;
}

const IS_BLURRED = Platform.OS === 'ios';

const sayUnreadable = () => showToast({ icon: 'error', text: 'Unable to read the picture' });

/**
 * The size is kept with the address it was measured for. When `uri` changes, the old size is still
 * in state until the new one arrives, and the comparison holds it back, so the result is undefined
 * in the meantime.
 */
function usePixelSize(uri: string) {
  const [measured, setMeasured] = useState<PixelSize & { uri: string }>();
  useEffect(() => {
    measurePicture(uri).then((size) => setMeasured({ ...size, uri }), sayUnreadable);
  }, [uri]);
  return measured?.uri === uri ? measured : undefined;
}

/** Shows a picture just taken of the app, and shares a copy with the product's name under it. */
export function ScreenshotModal({ uri, type, sport = 'na', onClose }: ScreenshotModalProps) {
  const theme = useAppTheme();
  const { bottom } = useSafeAreaInsets();
  const window = useAppWindowDimensions();
  const size = usePixelSize(uri);
  // The address of the copy that has loaded, not a plain flag: a new `uri` disables the button
  // again without a reset.
  const [copied, setCopied] = useState<string>();
  const copy = useRef<CapturableView>(null);
  const { loading, send } = useSending();
  const isBracket = type === 'bracket';
  // Height of the strip below the copy. The wordmark is 10 less, so 40 for a bracket and 25
  // otherwise.
  const band = isBracket ? 50 : 35;
  // Until the size is known the preview is treated as square. A picture of 300 by 200 gives 1.5,
  // so in a window 400 wide the preview is 360 wide and 240 high; a ratio above 1 also centres it
  // vertically.
  const ratio = size ? size.width / size.height : 1;
  useToastClearance(FOOT_BUTTON_HEIGHT);

  // Lets errors from capturing or sharing pass to the caller, which turns them into a message.
  async function share() {
    AnalyticsTracker.trackEventName(`share_screenshot_${sport}_${type}`);
    // The random part runs from 1000 to 9999, so it has four digits each time.
    const name = `${type}_screenshot_${1000 + Math.floor(9000 * Math.random())}.png`;
    const file = await copy.current?.capture();
    if (file) await sharePictureFile(file, name);
  }

  // The copy is sized in layout units, so its pixels are divided by the screen's density: 1170
  // pixels at a density of 3 become 390 units. It mounts only once `size` is there, since it has
  // no dimensions before that.
  return (
    <View style={[styles.fill, !IS_BLURRED && { backgroundColor: theme.backgroundBase }]}>
      {IS_BLURRED && <Blur blurAmount={40} style={StyleSheet.absoluteFill} />}
      <DefaultHeader.Component
        backgroundColor="transparent"
        rightContent={<DefaultHeader.CircleCloseButton onPress={onClose} />}
        title={isBracket ? 'Share Bracket' : 'Share Screenshot'}
      />
      <View style={[styles.preview, ratio > 1 && styles.centred]}>
        <Picture
          contentFit="contain"
          source={uri}
          style={[styles.picture, { height: (0.9 * window.width) / ratio }]}
        />
      </View>
      <GradientButton
        disable={copied !== uri}
        height={56}
        loading={loading}
        // The dialog stays, so after a failure the button can simply be pressed again.
        onPress={() =>
          send({
            // Both outcomes resolve: success as undefined, failure as an object with `errors`.
            // `send` therefore gets the failure as a value and not as a rejection.
            request: () =>
              share().then(
                () => undefined,
                () => ({ errors: ['Unable to share the picture'] }),
              ),
          })
        }
        style={[styles.button, { marginBottom: bottom + 12 }]}
        text="SHARE"
      />
      {size && (
        <ViewCapture
          aria-hidden
          ref={copy}
          style={[styles.outOfSight, { left: window.width, backgroundColor: theme.backgroundDark }]}
        >
          <RemotePicture
            contentFit="cover"
            onError={sayUnreadable}
            onLoad={() => setCopied(uri)}
            uri={uri}
            style={{ width: size.width / PixelRatio.get(), height: size.height / PixelRatio.get() }}
          />
          <Center style={{ height: band }}>
            <Wordmark height={band - 10} />
          </Center>
        </ViewCapture>
      )}
    </View>
  );
}

/**
 * The copy is placed absolutely with its left edge at the window's width, and `overflow: 'hidden'`
 * on the page clips it. It has to stay mounted there, because the capture is taken from it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  preview: { flex: 1, alignItems: 'center' },
  centred: { justifyContent: 'center' },
  picture: { width: '90%', maxHeight: '100%' },
  button: { marginTop: 16, marginHorizontal: 16 },
  outOfSight: { position: 'absolute', top: 0 },
});
