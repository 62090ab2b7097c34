/*
 * Puts a yes-or-no question in a small panel, with a round logo over its top edge. Each answer
 * carries its own action, and pressing one runs that action and then closes the prompt. The close
 * button skips the actions, so nothing is remembered and no review is requested.
 */
import { StyleSheet, View } from 'react-native';
import { mascotShopImages } from '@/assets/catalogues/mascot_shop';
import { useAppDispatch } from '@/core/store';
import { requestStoreReview, STORE_REVIEW_FEATURE } from '@/platform/store_review';
import { setHasDismissedPromptReviewAndroid } from '@/state/native_popup';
import { isFeatureEnabled } from '@/state/preference';
import { CloseIconButton, Touchable } from '../buttons';
import { Icon } from '../icons';
import { Picture } from '../images';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';

/** Asks whether the user likes the app, and on a yes brings up the store's own review dialog. */
export function ReviewPromptModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  // `as const` keeps the icon names as literals instead of widening them to `string`.
  const answers = [
    {
      word: 'NO',
      icon: { name: 'sad', color: ColorsV2.APP_LIGHT_GREY_BLUE },
      act: () => dispatch(setHasDismissedPromptReviewAndroid()),
    },
    {
      word: 'YES',
      icon: { name: 'heart', color: ColorsV2.LOL_RED },
      // With the feature off, a YES does nothing more than close the prompt.
      act: () => isFeatureEnabled(STORE_REVIEW_FEATURE, true) && requestStoreReview(),
    },
  ] as const;

  return (
    <View style={styles.prompt}>
      <View style={styles.panel}>
        <AppText role="heading" style={styles.title}>
          Do you like Tavolen?
        </AppText>
        <View style={styles.answers}>
          {answers.map(({ word, icon, act }) => (
            <Touchable
              key={word}
              onPress={() => {
                // The action is started but not waited for, so the prompt closes without regard to
                // how the review goes.
                act();
                onClose();
              }}
              style={styles.answer}
            >
              <Icon size={36} {...icon} />
              <AppText style={styles.word}>{word}</AppText>
            </Touchable>
          ))}
        </View>
        <CloseIconButton color={ColorsV2.APP_GREY_BLUE} onPress={onClose} style={styles.close} />
      </View>
      <View style={styles.logo}>
        <Picture size={46} source={mascotShopImages.vevorerUza} />
      </View>
    </View>
  );
}

/**
 * Half of this is the padding above the panel, so the logo lies 28 over the panel and 28 outside
 * it. The title's top padding of 44 then leaves 16 beneath the logo. The logo must stay a sibling
 * of the panel, whose hidden overflow would cut it off.
 */
const LOGO = 56;

const styles = StyleSheet.create({
  prompt: { alignSelf: 'center', alignItems: 'center', paddingVertical: LOGO / 2 },
  panel: { width: 250, borderRadius: 16, overflow: 'hidden', backgroundColor: '#ffffff' },
  title: {
    ...Fonts.Styles.Title,
    paddingTop: 44,
    paddingBottom: 24,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: ColorsV2.APP_NAVY,
  },
  answers: { flexDirection: 'row', backgroundColor: ColorsV2.APP_NAVY },
  answer: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 16 },
  word: { ...Fonts.Styles.ButtonLarge, color: '#ffffff' },
  close: { position: 'absolute', top: 0, right: 0 },
  logo: {
    position: 'absolute',
    top: 0,
    width: LOGO,
    height: LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: LOGO / 2,
    backgroundColor: ColorsV2.APP_NAVY,
  },
});
