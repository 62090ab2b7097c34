import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { buildSettings } from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { openExternalLink } from '@/core/prompts';
import { useAppSelector } from '@/core/store';
import { MAX_MAZOOMA_BANK_ACCOUNTS } from '@/rules/wallet';
import {
  getBankPaymentMethods,
  getCcPaymentMethods,
  myPaymentMethods,
  type PaymentMethod,
} from '@/state/wallet';
import { SidewaysStrip } from '@/ui/drag';
import { RetryNotice } from '@/ui/feedback';
import { useLoadWhenMissing, useSyncedRef } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { Payment } from '../payment';
import { ConnectionRow } from './connection_row';
import type { NewMethod } from './pay_with';
import { PaymentMethodItem } from './payment_method_item';

interface PaymentMethodsListProps {
  /** Hears which saved method is chosen, the first one included; nothing when a new one takes over. */
  onSelect?: (method?: PaymentMethod) => void;
  selectionEnabled?: boolean;
  onDelete?: (method: PaymentMethod) => void;
  /** What the rows of new methods begin. */
  payment?: Payment;
  isIncludeNewBankTransfer?: boolean;
  isIncludeNewCcTransfer?: boolean;
  /** Apple Pay, PayPal and Venmo, where they are offered. */
  isIncludeNewServices?: boolean;
  isWithdrawal?: boolean;
  /** The methods before one was connected, which then comes first. */
  savedBefore?: readonly PaymentMethod[];
  onError?: (text: string) => void;
  /** Shows the rows of new methods also while nothing is saved. */
  displayEmptyMethods?: boolean;
  isHideCc?: boolean;
  hideFooter?: boolean;
  /** Cards side by side, only to look at. */
  horizontal?: boolean;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Further rows at the end. */
  children?: ReactNode;
}

const keyOf = ({ provider, type, label, name }: PaymentMethod) =>
  [provider, type, label, name].join();

/** The provider of the instant bank transfer keeps every account that was ever connected. */
function leaveOutOldAccounts(banks: readonly PaymentMethod[]): PaymentMethod[] {
  let left = MAX_MAZOOMA_BANK_ACCOUNTS;
  return banks.filter(({ provider }) => provider !== 'mazooma' || left-- > 0);
}

/** The saved methods, the banks first. Nothing until they are known, or have failed to load. */
function useSavedMethods(isHideCc?: boolean, savedBefore?: readonly PaymentMethod[]) {
  const held = useAppSelector(getBankPaymentMethods);
  const known = savedBefore?.map(keyOf);
  const isNew = (method: PaymentMethod) => !!known && !known.includes(keyOf(method));
  const banks = [...held.filter(isNew), ...held.filter((method) => !isNew(method))];
  const cards = useAppSelector(getCcPaymentMethods);
  const { loading, hasFailed, retry } = useLoadWhenMissing('payment methods', (dispatch) =>
    dispatch(myPaymentMethods()),
  );
  const saved = [...leaveOutOldAccounts(banks), ...(isHideCc ? [] : cards)];
  const isEmpty = saved.length === 0;
  return {
    // What is held may lack the one that was just connected.
    saved: loading && (isEmpty || savedBefore) ? undefined : saved,
    retry: hasFailed && isEmpty ? retry : undefined,
  };
}

/** The ways to pay: those that are saved, with one of them chosen, and rows that begin a new one. */
export function PaymentMethodsList({
  onSelect,
  selectionEnabled,
  onDelete,
  payment = { amount: 0 },
  isWithdrawal,
  savedBefore,
  onError,
  displayEmptyMethods,
  isHideCc,
  hideFooter,
  horizontal,
  scrollEnabled,
  style,
  children,
  ...included
}: PaymentMethodsListProps) {
  const styles = themed.useThemedStyles();
  const { saved, retry } = useSavedMethods(isHideCc, savedBefore);
  // Until something is pressed it is the first one; null after a new method was begun.
  const [choice, setChoice] = useState<string | null>();
  const chosen =
    choice === null ? undefined : (saved?.find((method) => keyOf(method) === choice) ?? saved?.[0]);

  const reportRef = useSyncedRef(() => onSelect?.(chosen));
  const chosenKey = chosen && keyOf(chosen);
  const isUnknown = !saved;
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports each other choice
  useEffect(() => {
    if (!isUnknown) reportRef.current();
  }, [chosenKey, isUnknown, reportRef]);

  if (!saved) return <Loading />;
  // Whoever has saved some must not take them for gone.
  const notice = retry && (
    <RetryNotice onPress={retry} text="Saved methods didn’t load. Try again" />
  );
  if (notice && !displayEmptyMethods) return notice;
  if (saved.length === 0 && !displayEmptyMethods) {
    return (
      <AppText style={styles.empty}>No payment method saved. Add money to get started</AppText>
    );
  }

  const leaveChoice = () => {
    setChoice(null);
    onSelect?.(undefined);
  };
  const kinds: (NewMethod | false | undefined)[] = [
    included.isIncludeNewBankTransfer && 'bank',
    included.isIncludeNewCcTransfer && 'card',
    ...(included.isIncludeNewServices ? (['applepay', 'paypal', 'venmo'] as const) : []),
  ];
  const items = saved.map((method) => (
    <PaymentMethodItem
      isSelected={selectionEnabled && method === chosen}
      key={keyOf(method)}
      onDelete={onDelete}
      onSelect={selectionEnabled ? () => setChoice(keyOf(method)) : undefined}
      paymentMethod={method}
    />
  ));
  if (horizontal) {
    return (
      <SidewaysStrip
        style={[styles.stripHeight, style]}
        subject="payment_methods"
        tabIndex={onDelete ? undefined : 0}
      >
        <View style={styles.strip}>
          {items.map((item) => (
            <MethodCard key={item.key}>{item}</MethodCard>
          ))}
        </View>
      </SidewaysStrip>
    );
  }

  const list = (
    <>
      {notice}
      <MethodCard>
        {items}
        {kinds.map(
          (kind) =>
            kind && (
              <ConnectionRow
                isWithdrawal={isWithdrawal}
                key={kind}
                kind={kind}
                onError={onError}
                onPress={leaveChoice}
                payment={payment}
              />
            ),
        )}
        {children}
      </MethodCard>
      {!hideFooter && <ClearingNote />}
    </>
  );
  return scrollEnabled ? (
    <ScrollView keyboardShouldPersistTaps="handled" style={style}>
      {list}
    </ScrollView>
  ) : (
    <View style={style}>{list}</View>
  );
}

/** Each row has a line above it, and the first one's is out of sight. */
function MethodCard({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.card}>
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

function Loading() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.loading}>
      <ActivityIndicator
        accessibilityLabel={localize(KEYS.feedback.loading)}
        color={useAppTheme().mint}
      />
    </View>
  );
}

function ClearingNote(): ReactNode {
  const styles = themed.useThemedStyles();
  const { supportEmail } = buildSettings;
  return (
    <AppText style={styles.note}>
      Deposited funds and any related winnings take a week, and occasionally longer, to clear before
      they may be withdrawn. Contact{' '}
      <AppText
        accessibilityRole="link"
        inheritStyles
        onPress={() => openExternalLink(`mailto:${supportEmail}`)}
        style={styles.link}
      >
        {supportEmail}
      </AppText>{' '}
      with any questions.
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  loading: { height: 40, alignItems: 'center', justifyContent: 'center' },
  empty: { ...Fonts.Styles.Body2, color: theme.mint },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  rows: { marginTop: -1 },
  strip: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  stripHeight: { height: 60, flexGrow: 0 },
  note: {
    ...Fonts.Styles.Body3,
    lineHeight: 18,
    marginTop: 12,
    color: theme.secondaryText,
  },
  link: { color: theme.mint },
}));
