import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebPage } from '@/features/web_page/web_page';
import { DefaultHeader } from '@/navigation';
import { CloseIconButton } from '@/ui/buttons';
import { useDialogFocus, useDismissRequest, useMessageBus } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';

interface SupportPage {
  title: string;
  address: string;
}

/** Shows the support service's pages over everything. It needs no navigator: help is for crashes too. */
export function SupportViewer() {
  const [page, setPage] = useState<SupportPage>();
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'support')
        .subscribe(({ title, address }) => setPage(address && { title, address })),
    [],
  );
  return page && <OpenPage {...page} onClose={() => setPage(undefined)} />;
}

function OpenPage({ title, address, onClose }: SupportPage & { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const { bottom } = useSafeAreaInsets();
  const layer = useDialogFocus(true);
  useDismissRequest(true, onClose);

  return (
    <View
      accessibilityLabel={title}
      accessibilityViewIsModal
      aria-modal
      ref={layer}
      role="dialog"
      style={[styles.layer, { paddingBottom: bottom }]}
    >
      <DefaultHeader.Component leftContent={<CloseIconButton onPress={onClose} />} title={title} />
      <WebPage key={address} label={title} url={address} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  layer: { position: 'absolute', inset: 0, zIndex: 1000, backgroundColor: theme.backgroundDark },
}));
