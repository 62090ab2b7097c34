/*
 * Tells users that their self-exclusion is in force and where to find help. The flag
 * isPostConfirmation picks one of two forms. Right after the confirmation, the headline says so,
 * the swipe back is off and a DONE button stands at the foot; otherwise the page says that the
 * exclusion is in effect and names an address for mistakes or a longer duration. The header's back
 * button, the dismiss request and DONE share one leave function, so they end on the same screen.
 * Nothing here reads the exclusion from the store: the wording follows from the flag alone.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { ACCOUNT_DELETION_ARTICLE } from '@/core/config';
import { openExternalLink } from '@/core/prompts';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { READING_COLUMN, useDismissRequest } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { PageFoot } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LinkWords } from '../../link_words';
import { ExclusionText, StrongWords } from './exclusion_page';
import { ResourceLinks, SupportMailLink } from './resource_links';

interface SelfExclusionStatusProps {
  /** The user has just confirmed it: no way leads back to the question. */
  isPostConfirmation?: boolean;
}

/**
 * Without the flag the page takes the form for an exclusion that is already running, so callers
 * that merely navigate here, such as the index screen, pass nothing.
 */
export function SelfExclusionStatusScreen({
  isPostConfirmation = false,
}: SelfExclusionStatusProps) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  // Two navigation objects are needed: this one changes the screen's own options through
  // setOptions, the other moves between screens and serves the header's back button.
  const stack = useNavigation();
  const navigation = useAppNavigation();
  // Goes to a named screen and not one step back, because what lies one step back depends on how
  // the user came here: from the index, from the button in SelfExclusionWrapper or from the
  // confirmation.
  const leave = () => navigation.navigate('ResponsibleGamingIndexScreen');
  // A stack keeps screens mounted beneath the one in front, so the focus is passed along to tell
  // whether this is the screen being dismissed.
  useDismissRequest(useIsFocused(), leave);
  useEffect(() => {
    // A back swipe pops the screen without running leave, so it has to be turned off separately.
    // The option is written for both values of the flag, so it comes back if the flag changes
    // while the screen is mounted.
    stack.setOptions({ gestureEnabled: !isPostConfirmation });
  }, [stack, isPostConfirmation]);

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        centerContent={false}
        leftContent={<DefaultHeader.BackButton navigation={navigation} onPress={leave} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
      />
      <ScrollView
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
        tabIndex={0}
      >
        <Picture source={walletImages.self_exclusion} style={styles.picture} />
        <AppText role="heading" style={styles.headline}>
          {isPostConfirmation
            ? 'Your self-exclusion has been confirmed'
            : 'Your self exclusion is currently in effect'}
        </AppText>
        {!isPostConfirmation && (
          <ExclusionText>
            Please contact us at <SupportMailLink /> if this was a mistake or if you would like to
            extend your duration.
          </ExclusionText>
        )}
        <SectionHeaderRow containerStyle={styles.section} title="Additional Resources" />
        <ExclusionText>
          We want to help if you struggle with addiction or compulsive behaviour in gaming, or worry
          about it. Please write to us at <SupportMailLink />.
        </ExclusionText>
        <ExclusionText>
          {'We have a list of resources on our '}
          <LinkWords onPress={() => presentIntercomContent(IntercomArticles.RESPONSIBLE_PLAY)}>
            Responsible Play
          </LinkWords>
          {' page that may be helpful to you. These resources include:'}
        </ExclusionText>
        <ResourceLinks />
        <ExclusionText>
          Please check our Help Center article if you wish to{' '}
          <LinkWords onPress={() => openExternalLink(ACCOUNT_DELETION_ARTICLE)}>
            Delete Your Account
          </LinkWords>
          . You can also e-mail us at <SupportMailLink /> for help with this action.
        </ExclusionText>
        <ExclusionText>
          While you are on the self-exclusion list, you cannot reach any paid-entry contest of
          skill.{' '}
          <StrongWords>
            Opening a new or second account to reach the contests is prohibited during this time.
          </StrongWords>{' '}
          All other features and games stay available through your account, and promotional funds
          that are already in it remain until they expire under their own terms.
        </ExclusionText>
      </ScrollView>
      {isPostConfirmation && (
        <PageFoot>
          <GradientButton onPress={leave} text="DONE" />
        </PageFoot>
      )}
    </View>
  );
}

/**
 * The order inside body and headline matters: the shared styles are spread first, so the keys
 * written after them win. The section heading drops its own horizontal padding because body
 * already insets everything by 16.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  fill: { flex: 1 },
  body: { ...READING_COLUMN, gap: 12, paddingHorizontal: 16, paddingBottom: 32 },
  picture: { alignSelf: 'center', width: 200, height: 150 },
  headline: { ...Fonts.Styles.H3, textAlign: 'center', color: theme.primaryText },
  section: { paddingHorizontal: 0, paddingTop: 16, paddingBottom: 0 },
}));
