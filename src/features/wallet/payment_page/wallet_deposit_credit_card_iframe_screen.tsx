/*
 * Shows the card processor's page under a header, behind a cover that hides it until it is ready.
 * The phase moves one way: loading until the page reports its load, arranging for a short fixed
 * delay, then shown. PaymentPage handles the payment itself and its ending; this screen only
 * decides when the cover goes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageFrame } from '@/features/web_page/page_frame';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { useTimeout } from '@/ui/hooks';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { PaymentPageParams } from './open_payment_page';
import { PaymentPage } from './payment_page';

/** A loaded page still arranges itself, with a saved card longer than without. */
const ARRANGING = { saved: 600, new: 200 };

/** The card processor's page, for all that is paid like a card. */
export function WalletDepositCreditCardIframeScreen(params: PaymentPageParams) {
  // Passed whole to PaymentPage, params also decide here how long the cover stays.
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Only the first load moves this on. A further load within the payment finds "arranging" or
  // "shown" and leaves it, so the cover doesn't return over a page in use.
  const [phase, setPhase] = useState<'loading' | 'arranging' | 'shown'>('loading');
  // With a saved method the cover stays for 600 ms after the load, otherwise for 200 ms.
  const delay = ARRANGING[params.paymentMethod ? 'saved' : 'new'];
  // The delay is null outside of "arranging", so the countdown belongs to the loaded page and not
  // to the time spent connecting.
  useTimeout(() => setPhase('shown'), phase === 'arranging' ? delay : null);

  return (
    <PageFrame style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={useAppTheme().backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title="Deposit"
      />
      <SafeAreaBottomContainer style={styles.page}>
        <PaymentPage
          kind="card"
          onLoad={() => setPhase((before) => (before === 'loading' ? 'arranging' : before))}
          params={params}
        >
          {phase !== 'shown' && (
            <View style={styles.cover}>
              <View style={styles.bar} />
              <View style={[styles.bar, styles.wideBar]} />
              <AppText style={styles.text}>Connecting...</AppText>
            </View>
          )}
        </PaymentPage>
      </SafeAreaBottomContainer>
    </PageFrame>
  );
}

/**
 * The cover has a background of its own, since it must hide the page that is already loading
 * beneath it.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  page: { flex: 1, paddingBottom: 10 },
  cover: {
    ...StyleSheet.absoluteFill,
    gap: 12,
    padding: 16,
    backgroundColor: theme.backgroundDark,
  },
  bar: { width: 100, height: 10, borderRadius: 5, backgroundColor: theme.gray600 },
  wideBar: { width: 140, height: 20, borderRadius: 10 },
  text: {
    ...Fonts.Styles.Body1,
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
