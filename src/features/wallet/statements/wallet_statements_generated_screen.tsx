/*
 * Requests a statement once on mount, from the days and the code in its params, and shows how that
 * goes. `address` carries the whole state: undefined while the answer is awaited, an empty string
 * after a failure, otherwise the link that VIEW NOW opens. A failure shows a toast as well as a
 * view whose retry leads back a screen, since the request can't be repeated with the same code.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { showToast } from '@/core/message_bus';
import { openExternalLink } from '@/core/prompts';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { generateTransactionStatement } from '@/state/wallet';
import { GradientButton } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { Picture } from '@/ui/images';
import { PageFoot } from '@/ui/layout';
import { AppText, BALANCED } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';

/**
 * Both dates travel as text that `Date` can parse. They are read twice: as milliseconds for the
 * request and as days for the message.
 */
interface StatementRequest {
  startDateString: string;
  endDateString: string;
  /** Shows that the account's own address asks. */
  code: string;
  emailOrPhone: string;
}

const FAILURE = 'Something went wrong. Please try again later.';

/**
 * Gives "January 1st, 2026" for the first day of that year. The ordinal `Do` is not in the dayjs
 * core but comes with its advancedFormat plugin.
 */
const formatDay = (date: string) => dayjs(date).format('MMMM Do, YYYY');

/** Has a statement written, and leads to it. */
export function WalletStatementsGeneratedScreen(request: StatementRequest) {
  const { startDateString, endDateString, code, emailOrPhone } = request;
  const { backgroundDark } = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  /** Empty when there is none. */
  const [address, setAddress] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a code can be used once
  useEffect(() => {
    // Built from the params of the first render. As the effect has no dependencies, later changes
    // of the params don't start another request.
    const plan = {
      startTime: new Date(startDateString).getTime(),
      endTime: new Date(endDateString).getTime(),
      verificationCode: code,
      emailOrPhone,
    };
    // The default turns a missing link into an empty string. Were it left undefined, `address`
    // would stay as it was and the loading view would never end.
    dispatch(generateTransactionStatement(plan)).then(({ statementUrl = '' }) => {
      setAddress(statementUrl);
      if (!statementUrl) showToast({ icon: 'error', text: FAILURE });
    });
  }, []);

  // The comparison with '' must be exact: a plain falsy check would show the failure while the
  // answer is still awaited. The footer's `!!` keeps an empty string from being rendered outside
  // of a text, which React Native doesn't allow.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
        title=""
      />
      {address === '' ? (
        <FailedView
          isOnlyByHand
          message="Your statement could not be generated. It takes a new code to try again."
          onRetry={() => navigation.goBack()}
        />
      ) : (
        <View style={styles.content}>
          <Picture source={walletImages.statement} style={styles.picture} />
          {address ? (
            <>
              <AppText role="heading" style={styles.title}>
                Statement Generated
              </AppText>
              <AppText {...BALANCED} style={styles.text}>
                {`Your statement for ${formatDay(startDateString)} to ${formatDay(endDateString)} is now available.`}
              </AppText>
            </>
          ) : (
            <View style={styles.loading}>
              <LoadingView />
            </View>
          )}
        </View>
      )}
      {!!address && (
        <PageFoot>
          <GradientButton onPress={() => openExternalLink(address)} text="VIEW NOW" />
        </PageFoot>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { flex: 1, alignItems: 'center', gap: 16, paddingHorizontal: 32 },
  picture: { width: '80%', height: '30%', marginTop: 24 },
  loading: { height: 160 },
  title: { ...Fonts.Styles.H3, textAlign: 'center', color: theme.primaryText },
  text: { ...Fonts.Styles.Body1, lineHeight: 24, textAlign: 'center', color: theme.secondaryText },
}));
