import { getMiniAppImageSource, type MiniManifest } from '@/core/services';
import { useEnvironment } from '@/state/mini';
import { AvatarInitial } from '@/ui/avatars';
import { Picture } from '@/ui/images';
import { FlexFill, Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

const ICON_WIDTH = 48;

export type SharedMini = MiniManifest & { id: string };

/** A mini-app in small, wherever it is shared. */
export function SharePreviewMini({ mini }: { mini: SharedMini }) {
  const styles = themed.useThemedStyles();
  const { isReady, isMiniTestCDN } = useEnvironment();
  return (
    <Row style={styles.row}>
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
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, padding: 12 },
  icon: { borderRadius: 12 },
  name: { ...Fonts.Styles.Body1Bold, lineHeight: 22, color: theme.primaryText },
  description: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
}));
