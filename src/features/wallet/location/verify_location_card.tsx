import { LayoutAnimation, type StyleProp, View, type ViewStyle } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { leadToSettings } from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { checkPermission, requestPermission } from '@/state/location';
import { BannerUI } from '@/ui/cards';
import { AppStateHandler } from '@/ui/conditions';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

/** Shows while the app may not know where the user is, and goes once it may. Its page asks first. */
export function VerifyLocationCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = themed.useThemedStyles();
  const { dark } = useAppTheme();
  const dispatch = useAppDispatch();
  const hasPermission = useAppSelector(({ location }) => location.hasPermission);

  // The system's settings may have changed it.
  const check = () => dispatch(checkPermission());
  const watch = (
    <AppStateHandler onComingBackFromBackground={check} onComingBackFromInactive={check} />
  );
  if (hasPermission === 'yes') return watch;

  async function press() {
    if (hasPermission === 'no') return leadToSettings();
    await dispatch(requestPermission());
    LayoutAnimation.easeInEaseOut();
  }
  return (
    <>
      {watch}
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
    </>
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
