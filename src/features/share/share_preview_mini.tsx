/*
 * Draws a mini-app as one pressable row: its picture, its name, at most two lines of description
 * and an arrow. A press goes to the 'ViewMini' screen with the mini's id. With `disabled` the
 * press and the arrow go together, which leaves a still card for previews.
 */
import { getMiniAppImageSource, type MiniManifest } from '@/core/services';
import { markPlace, navigateMain } from '@/navigation';
import { useEnvironment } from '@/state/mini';
import { AvatarInitial } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, FlexFill } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * Both the picture and the initial that stands in for it take this width, so the row keeps its
 * measure whichever is drawn.
 */
const ICON_WIDTH = 48;

/**
 * The press navigates by `id`, so the type demands one beside the manifest.
 */
export type SharedMini = MiniManifest & { id: string };

/** A mini-app in small, wherever it is shared. */
export function SharePreviewMini({ mini, disabled }: { mini: SharedMini; disabled?: boolean }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // The image source is worked out with `isMiniTestCDN`, so the picture gets none until `isReady`
  // holds.
  const { isReady, isMiniTestCDN } = useEnvironment();
  // It opens in its tab, which closes a chat that lies above the tabs.
  const open = () =>
    navigateMain('ViewMini', { miniId: mini.id, source: 'chat', onLeave: markPlace() });
  return (
    <Touchable disabled={disabled} onPress={open} style={styles.row}>
      <Picture
        fallback={<AvatarInitial name={mini.name} width={ICON_WIDTH} />}
        size={ICON_WIDTH}
        source={isReady ? getMiniAppImageSource(mini, isMiniTestCDN) : undefined}
        style={styles.icon}
      />
      <FlexFill>
        <AutoShrinkText style={styles.name} text={mini.name} />
        <AppText numberOfLines={2} style={styles.description}>
          {mini.description}
        </AppText>
      </FlexFill>
      {!disabled && (
        <Center style={styles.arrow}>
          <Icon color={primaryText} name="arrow-forward" size={16} />
        </Center>
      )}
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { borderRadius: 12 },
  arrow: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.backgroundCard },
  name: { ...Fonts.Styles.Body1Bold, lineHeight: 22, color: theme.primaryText },
  description: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
}));
