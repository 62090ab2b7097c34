import { useEffect, useState } from 'react';
import { LayoutAnimation, type StyleProp, View, type ViewStyle } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { useAppDispatch } from '@/core/store';
import { openAppSettings } from '@/platform/permissions';
import { checkPermission, type LocationPermission, requestPermission } from '@/state/location';
import { BannerUI } from '@/ui/cards';
import { useAppState, useSyncedRef } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

/** Shows while the app may not know where the user is, and goes once it may. */
export function VerifyLocationCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = themed.useThemedStyles();
  const { dark } = useAppTheme();
  const dispatch = useAppDispatch();
  const [permission, setPermission] = useState<LocationPermission>('GRANTED');
  const isActive = useAppState() === 'active';

  const take = useSyncedRef((answer: { permission: LocationPermission }) => {
    LayoutAnimation.easeInEaseOut();
    setPermission(answer.permission);
  });
  // Also after a visit to the system's settings.
  useEffect(() => {
    if (isActive) dispatch(checkPermission()).then((answer) => take.current(answer));
  }, [dispatch, isActive, take]);

  async function press() {
    if (permission === 'DENIED') await openAppSettings();
    else take.current(await dispatch(requestPermission()));
  }

  if (permission === 'GRANTED') return null;
  return (
    <BannerUI.Container onPress={press} style={style}>
      <BannerUI.BackgroundGradient>
        <BannerUI.BackgroundImage source={walletImages.picks_map} style={styles.picture} />
      </BannerUI.BackgroundGradient>
      <BannerUI.LeftContainer>
        <BannerUI.HeaderText text="AVAILABLE IN SELECT US-STATES ONLY" />
        <BannerUI.ActionText text="Verify your location to get started" />
      </BannerUI.LeftContainer>
      <BannerUI.RightContainer>
        <View style={styles.mark}>
          <Icon color={dark} name="chevron-forward" size={16} />
        </View>
      </BannerUI.RightContainer>
    </BannerUI.Container>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  picture: { alignSelf: 'center', height: 72 },
  mark: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.gray100,
  },
}));
