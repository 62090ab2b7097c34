import { StackActions, useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { openCSConversationMessenger } from '@/core/support';
import { SecondChoice, signOut } from '@/features/sign_in';
import { DefaultHeader, dismissStack, useAppNavigation } from '@/navigation';
import {
  getLastUpdatedAtDate,
  getRequiredLegalAgreements,
  LEGAL_DOCUMENTS,
  type LegalDocument,
} from '@/state/legal';
import { OutlineButton } from '@/ui/buttons';
import { useBackButtonControl } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ConsentPage } from './consent_page';
import { DocumentRow } from './document_row';
import { MintButton } from './mint_button';
import { useAcceptance } from './use_acceptance';

interface TermsIndexProps {
  isOnboarding?: boolean;
  showClose?: boolean;
  onAcceptAllSuccess?: () => void;
}

/** The documents still to accept, each to be checked, and one confirmation for all. */
export function TermsIndexScreen({ isOnboarding, showClose, onAcceptAllSuccess }: TermsIndexProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // As a gate it has nothing beneath it, and goes by itself once all is accepted.
  const [isGate] = useState(() => !navigation.canGoBack());
  const lastUpdated = useAppSelector(getLastUpdatedAtDate);
  const shown = useShownDocuments();
  const [checked, setChecked] = useState<readonly LegalDocument[]>([]);
  const { accept, isBusy } = useAcceptance();
  useBackButtonControl({ disabled: useIsFocused() });
  useEffect(() => {
    AnalyticsTracker.trackAmplitudeScreen('TERMS_OF_SERVICE');
  }, []);

  const check = (document: LegalDocument, isChecked: boolean) =>
    setChecked((before) => [
      ...before.filter((other) => other !== document),
      ...(isChecked ? [document] : []),
    ]);

  const open = (document: LegalDocument) =>
    navigation.navigate('TermsDetailScreen', {
      document,
      onClose: () => {
        check(document, true);
        navigation.dispatch(StackActions.pop());
      },
    });

  const confirm = async () => {
    if (!(await accept(shown))) return;
    onAcceptAllSuccess?.();
    if (!isGate) dismissStack();
  };

  return (
    <ConsentPage
      footer={
        <>
          {shown.every((document) => checked.includes(document)) ? (
            <MintButton loading={isBusy} onPress={confirm} text="CONFIRM" />
          ) : (
            <OutlineButton
              borderColor={theme.mint}
              height={48}
              onPress={() => setChecked(shown)}
              text="I AGREE"
            />
          )}
          {isGate && (
            <SecondChoice
              onPress={() => dispatch(signOut())}
              text={localize(KEYS.navigation.logOut)}
            />
          )}
        </>
      }
      headerLeft={
        showClose && <DefaultHeader.CloseButton navigation={navigation} onPress={dismissStack} />
      }
      headerRight={
        <DefaultHeader.Button
          label="Help"
          onPress={() => openCSConversationMessenger('TermsIndexScreen')}
        >
          <DefaultHeader.Icon size={32} source={AppImages.help} />
        </DefaultHeader.Button>
      }
      title={isOnboarding ? 'Terms of Service' : 'Update to Our Terms'}
    >
      {!!lastUpdated && (
        <AppText style={styles.date}>
          {`Last updated: ${dayjs(lastUpdated).format('MMMM DD, YYYY')}`}
        </AppText>
      )}
      <AppText style={styles.lead}>
        By tapping <AppText style={styles.bold}>I Agree</AppText>, you agree to create account and
        to all the following Terms and Policies of Tavolen.
      </AppText>
      <View style={styles.rows}>
        {shown.map((document) => (
          <DocumentRow
            document={document}
            isChecked={checked.includes(document)}
            key={document}
            onOpen={() => open(document)}
            onToggle={() => check(document, !checked.includes(document))}
          />
        ))}
      </View>
    </ConsentPage>
  );
}

/** Rows stay while their acceptances take effect, and one that falls due meanwhile joins them. */
function useShownDocuments(): readonly LegalDocument[] {
  const required = useAppSelector(getRequiredLegalAgreements);
  const [shown, setShown] = useState(required);
  if (required.some((document) => !shown.includes(document))) {
    setShown(LEGAL_DOCUMENTS.filter((one) => shown.includes(one) || required.includes(one)));
  }
  return shown;
}

const themed = createThemedStyleSheet((theme) => ({
  date: { ...Fonts.Styles.Body3, marginBottom: 12, color: theme.secondaryText },
  lead: { ...Fonts.Styles.Body2, lineHeight: 21, color: theme.gray200 },
  bold: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  rows: { gap: 16, paddingVertical: 20 },
}));
