import type { ReactNode } from 'react';
import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { useAppSelector } from '@/core/store';
import { isDisableDfs } from '@/state/preference';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface SelfExclusionWrapperProps {
  /** Says in place of the content why it isn't there. */
  renderPlaceholder?: boolean;
  children: ReactNode;
}

/** Around whatever belongs to paid contests: it shows only to those who may enter them. */
export function SelfExclusionWrapper({ renderPlaceholder, children }: SelfExclusionWrapperProps) {
  const styles = themed.useThemedStyles();
  const isHidden = useAppSelector(isDisableDfs);
  const isExcluded = useAppSelector(getIsSelfExclusionActive);
  if (!isHidden) return children;
  if (!renderPlaceholder) return null;
  return (
    <View style={styles.place}>
      <AppText screenShrink={5} style={styles.text}>
        {isExcluded ? 'Self exclusion in effect' : 'Not available in Tavolen Lite'}
      </AppText>
      <Picture source={walletImages.play_unavailable} style={styles.picture} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: theme.backgroundBase,
  },
  text: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 17, color: theme.primaryText },
  picture: { width: '50%', aspectRatio: 1 },
}));
