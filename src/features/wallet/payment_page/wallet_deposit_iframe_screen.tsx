/*
 * Shows a bank's page and lays one of two covers over it: one while it connects, another once a
 * withdrawal has reached its end. PaymentPage reports loading, failure and the end of a withdrawal
 * through callbacks, which set the two flags here. It replaces the screen itself when a deposit
 * ends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logException } from '@/core/crash';
import { PageFrame } from '@/features/web_page/page_frame';
import { AppText } from '@/ui/text';
import { bankPageStyles } from './bank_page_styles';
import type { PaymentPageParams } from './open_payment_page';
import { PaymentPage } from './payment_page';
import { SettlingWithdrawal } from './settling_withdrawal';

/** An address may hold the payment's session. */
function withoutSession(address: string): string {
  const { host, pathname } = new URL(address);
  return host + pathname;
}

/** A bank's page: a deposit, or a withdrawal that begins with the account. */
export function WalletDepositIframeScreen(params: PaymentPageParams) {
  const { depositUrl, withdrawAmount = 0, reference } = params;
  // Cleared by the load or by half of the progress, whichever comes first, and never set again, so
  // later pages within the bank load uncovered.
  const [isConnecting, setIsConnecting] = useState(true);
  // Once set it stays: SettlingWithdrawal covers the page and leads on to the receipt.
  const [isSettling, setIsSettling] = useState(false);

  return (
    <PageFrame style={bankPageStyles.screen}>
      <PaymentPage
        kind="bank"
        onFailure={(description) =>
          logException(new Error(`Deposit WebView Error ${description}`), {
            url: withoutSession(depositUrl),
          })
        }
        onLoad={() => setIsConnecting(false)}
        onProgress={(progress) => progress >= 0.5 && setIsConnecting(false)}
        onWithdrawal={() => setIsSettling(true)}
        params={params}
      >
        {isConnecting && (
          <View style={bankPageStyles.cover}>
            <AppText style={bankPageStyles.text}>Connecting...</AppText>
            <View style={styles.bar}>
              <View style={styles.pill} />
            </View>
          </View>
        )}
        {isSettling && <SettlingWithdrawal amount={withdrawAmount} reference={reference} />}
      </PaymentPage>
    </PageFrame>
  );
}

const GRAY = '#d9dde5';

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 79,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: GRAY,
  },
  pill: { flex: 1, borderRadius: 24, backgroundColor: GRAY },
});
