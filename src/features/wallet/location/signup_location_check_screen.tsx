import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader } from '@/navigation';
import { setIsPicksInvite } from '@/state/branch';
import { requestPermission } from '@/state/location';
import { setDismissedMap } from '@/state/native_popup';
import { GradientButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { createThemedStyleSheet } from '@/ui/theme';
import { QuestionPage } from '../question_page';

/** Whoever was invited to picks is asked for his location before the app opens. */
export function SignupLocationCheckScreen() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const complete = () =>
    send({
      async request() {
        const { permission } = await dispatch(requestPermission());
        if (permission === 'GRANTED') dispatch(setDismissedMap('locationCheckVerified'));
        dispatch(setIsPicksInvite(false));
        return undefined;
      },
    });
  return (
    <View style={styles.screen}>
      <DefaultHeader.StatusBarSpace backgroundColor="transparent" />
      <QuestionPage
        footer={<GradientButton loading={loading} onPress={complete} text="CHECK LOCATION" />}
        picture={walletImages.picks_map}
        text="Paid contests are open in select states of the United States. Allow Tavolen to use your location to see whether you can play where you are."
        title="Let's check your location!"
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, paddingTop: 16, backgroundColor: theme.backgroundCard },
}));
