import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import type { Failure } from '@/core/api';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import {
  IntercomArticles,
  openCSConversationMessenger,
  presentIntercomContent,
} from '@/core/support';
import { useAppNavigation } from '@/navigation';
import { getLocation, isUserLocationValidForDfs, requestPermission } from '@/state/location';
import { GradientButton } from '@/ui/buttons';
import { useFormSending, useSyncedRef } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { wait } from '@/utils/wait';
import { LinkWords } from '../link_words';
import { type AvailabilityParams, LocationPage } from './location_page';

const TEXTS = {
  area: {
    title: 'Not available in your area',
    reason:
      'You are currently located in a state where VUZER is unavailable. You will not be able to create or submit contests while located in your current state.',
    allowed: 'an allowed',
  },
  'unsupported-line': {
    title: 'Pick unavailable in your area',
    reason:
      'You are currently located in a state where only some picks are available. You will not be able to create or submit contests with unsupported picks while located in your current state.',
    allowed: 'a fully-supported',
  },
};

/** An answer that comes too fast looks as if nothing had been checked. */
const LEAST_WAIT = 500;

/** What went wrong, or nothing: then the store holds where the user is now. */
const locateAnew = (): Operation<Promise<Partial<Failure>>> => async (dispatch) => {
  const { permission } = await dispatch(requestPermission());
  if (permission !== 'GRANTED') {
    return { errors: ['Please grant location permission to proceed'] };
  }
  const { errors } = await dispatch(getLocation()).catch(({ message }: Error) => ({
    errors: [message],
  }));
  if (!errors) await wait(LEAST_WAIT);
  return { errors };
};

/** Says that the user can't play where he is, and looks again if he thinks otherwise. */
export function LocationCheckAvailabilityScreen(params: AvailabilityParams) {
  const styles = themed.useThemedStyles();
  const { yam, backgroundDark } = useAppTheme();
  const link = { color: toLegible(yam, backgroundDark), isUnderlined: true };
  const dispatch = useAppDispatch();
  const { replace } = useAppNavigation();
  const { variant, successCallback } = params;
  const [hasChecked, setHasChecked] = useState(false);
  const isAllowed = useAppSelector(isUserLocationValidForDfs);
  const { loading, errors, send } = useFormSending();
  const isOpen = hasChecked && isAllowed;
  const isUnavailable = hasChecked && !isAllowed;

  const showSuccessRef = useSyncedRef(() =>
    replace('LocationAvailabilityCheckSuccessScreen', { variant, successCallback }),
  );
  useEffect(() => {
    if (isOpen) showSuccessRef.current();
  }, [isOpen, showSuccessRef]);

  const refresh = () =>
    send({ request: () => dispatch(locateAnew()), onSuccess: () => setHasChecked(true) });
  const { title, reason, allowed } = TEXTS[variant ?? 'area'];
  const label = loading ? 'CHECKING...' : isUnavailable ? 'NOT AVAILABLE' : 'REFRESH LOCATION';

  return (
    <LocationPage
      foot={
        <>
          {errors[0] && (
            <AppText accessibilityRole="alert" style={styles.error}>
              {errors[0]}
            </AppText>
          )}
          <GradientButton
            disable={loading || isUnavailable}
            onPress={refresh}
            renderPrimaryComponent={() => (
              <View style={styles.label}>
                <AppText style={styles.word}>{label}</AppText>
                {!loading && !isUnavailable && <Icon color="#022047" name="refresh" size={18} />}
              </View>
            )}
            text={label}
          />
        </>
      }
      picture={walletImages.kyc_coverage_failed_dark}
      text={
        <AppText inheritStyles>
          {`${reason} `}
          <LinkWords
            {...link}
            onPress={() => presentIntercomContent(IntercomArticles.WHERE_CAN_I_PLAY)}
          >
            Learn more about where I can play.
          </LinkWords>
          {`\n\nIf you are located in ${allowed} state and think we've made a mistake, please reach out to the Tavolen `}
          <LinkWords
            {...link}
            onPress={() => openCSConversationMessenger('LocationCheckAvailabilityScreen')}
          >
            customer support
          </LinkWords>
          {' team.'}
        </AppText>
      }
      title={title}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  error: { ...Fonts.Styles.Body2, textAlign: 'center', color: theme.salmon },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  word: { ...Fonts.Styles.ButtonLarge, color: theme.dark },
}));
