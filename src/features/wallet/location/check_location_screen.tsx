import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { setHasSeenLocationCheckScreen } from '@/state/native_popup';
import { createThemedStyleSheet } from '@/ui/theme';
import { LocationCheck, type LocationCheckProps } from './location_check';

interface CheckLocationScreenProps extends Pick<LocationCheckProps, 'dailyDraftStates'> {
  /** The screen stays until this closes it. */
  onLocationVerified: (close: () => void) => void;
  style?: StyleProp<ViewStyle>;
  showCloseButton?: boolean;
}

export function CheckLocationScreen({
  onLocationVerified,
  dailyDraftStates,
  style,
  showCloseButton,
}: CheckLocationScreenProps) {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const close = () => navigation.goBack();
  useEffect(() => {
    AnalyticsTracker.trackAmplitudeScreen('CHECK_LOCATION');
    dispatch(setHasSeenLocationCheckScreen());
  }, [dispatch]);

  const renderLeft = () => {
    if (isBusy) return <DefaultHeader.LoadingIcon />;
    return showCloseButton ? <View /> : <DefaultHeader.BackButton navigation={navigation} />;
  };

  return (
    <View style={[styles.screen, style]}>
      <DefaultHeader.StatusBarSpace backgroundColor="transparent" />
      <View style={[styles.bar, isBusy && styles.untouched]}>
        {renderLeft()}
        {showCloseButton && <DefaultHeader.CircleCloseButton onPress={close} />}
      </View>
      <LocationCheck
        dailyDraftStates={dailyDraftStates}
        onLoading={setIsBusy}
        onLocationVerified={() => onLocationVerified(close)}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    paddingHorizontal: 8,
  },
  untouched: { pointerEvents: 'none' },
}));
