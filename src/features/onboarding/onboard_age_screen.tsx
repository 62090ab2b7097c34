/*
 * Asks a new user for an age range and for consent to the terms, then leads on to the next step of
 * the onboarding. A press on a tile stores its range at once, both locally and in the store; the
 * button stays disabled until a range is chosen and the box is ticked. Confirming sends the
 * acceptance first, and then picks the birthdate step or the notification step.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { ConsentPage, getDocumentNameFromSlug, MintButton, useAcceptance } from '@/features/legal';
import { useAppNavigation } from '@/navigation';
import { isLiteBuild } from '@/platform/device_info';
import { setUserAgeRange } from '@/state/auth';
import type { LegalDocument } from '@/state/legal';
import { OptionPressable } from '@/ui/options';
import { RoundCheckbox } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/**
 * The keys are what goes to the store, and `confirm` compares `under_18` by name, so renaming a
 * key touches more than its label. No key is a plain integer, so Object.entries lists the tiles in
 * this order.
 */
const AGE_RANGES = {
  under_18: 'Under 18',
  '18_24': '18 to 24',
  '25_35': '25 to 35',
  over_35: 'Over 35',
};

export function OnboardAgeScreen() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [selectedItem, setSelectedItem] = useState('');
  // One tick covers both documents; the checkbox and the sentence beside it both switch it.
  const [isAllAccepted, setIsAllAccepted] = useState(false);
  const { accept, isBusy } = useAcceptance();

  // Dispatches on the press, not on confirm, so a changed mind overwrites the earlier range in the
  // store.
  const choose = (range: string) => {
    setSelectedItem(range);
    dispatch(setUserAgeRange(range));
  };

  const confirm = async () => {
    // What the server does not take now is asked for again before the app opens.
    await accept(['general_terms', 'privacy_policy']);
    // The youngest range alone leads to the birthdate question, and not in a lite build:
    // `under_18` in a full build goes to OnboardBirthdateScreen, `25_35` goes straight to
    // OnboardNotificationScreen.
    const needsBirthdate = selectedItem === 'under_18' && !isLiteBuild();
    navigation.navigate(needsBirthdate ? 'OnboardBirthdateScreen' : 'OnboardNotificationScreen');
  };

  // Sits inside the consent sentence, whose own press toggles the box. The inner text's handler
  // takes the press, so opening a document does not change the tick.
  const link = (document: LegalDocument) => (
    <AppText
      onPress={() => navigation.navigate('TermsDetailScreen', { document, leftNavIcon: 'close' })}
      role="link"
      style={styles.link}
    >
      {getDocumentNameFromSlug(document)}
    </AppText>
  );

  return (
    <ConsentPage
      footer={
        <>
          <View style={styles.consent}>
            <RoundCheckbox
              accessibilityLabel="I agree to the General Terms of Use and the Privacy Policy"
              onChange={setIsAllAccepted}
              value={isAllAccepted}
            />
            <AppText onPress={() => setIsAllAccepted(!isAllAccepted)} style={styles.consentText}>
              By clicking here, and confirming below, you agree to create an account and confirm you
              have read, understand, and agree to Tavolen's {link('general_terms')} and{' '}
              {link('privacy_policy')}
            </AppText>
          </View>
          <MintButton
            disable={!isAllAccepted || !selectedItem}
            loading={isBusy}
            onPress={confirm}
            text="CONFIRM"
          />
        </>
      }
      title="Your age range"
    >
      <View aria-label="Your age range" role="radiogroup" style={styles.tiles}>
        {Object.entries(AGE_RANGES).map(([range, label]) => {
          const isChosen = range === selectedItem;
          return (
            <OptionPressable
              key={range}
              onPress={() => choose(range)}
              selected={isChosen}
              style={[styles.tile, isChosen && styles.chosenTile]}
            >
              <AppText style={[styles.label, isChosen && styles.chosenLabel]}>{label}</AppText>
            </OptionPressable>
          );
        })}
      </View>
    </ConsentPage>
  );
}

/**
 * A basis of 40% with growth puts two tiles in a row, as three would need 120%.
 */
const themed = createThemedStyleSheet((theme) => ({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 16 },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    height: 136,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  chosenTile: { backgroundColor: theme.mint },
  label: { ...Fonts.Styles.H4, color: theme.white },
  chosenLabel: { color: theme.dark },
  consent: { flexDirection: 'row', gap: 12, marginBottom: 4 },
  consentText: { ...Fonts.Styles.Body3, flex: 1, lineHeight: 18, color: theme.gray200 },
  link: { ...Fonts.Styles.Body3Bold, color: theme.mint, textDecorationLine: 'underline' },
}));
