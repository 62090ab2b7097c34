/*
 * Shows the release notes in a sheet at the top of the screen: the sections of the changelog, then
 * a fixed choice of feature blocks. One predicate filters the sections and then the items within
 * them, while the feature blocks decide for themselves whether they show. The blocks also get
 * onClose, so that a press on one can close the sheet before it navigates. The version is stored
 * as seen when the sheet unmounts.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type ChangelogItem,
  type ChangelogSection,
  getChangelog,
  getChangelogDate,
  getChangelogVersion,
} from '@/core/changelog';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isLiteBuild } from '@/platform/device_info';
import { setChangelogVersionSeen } from '@/state/native_popup';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { CloseIconButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { FeatureBlockView, type FeatureName } from './feature_blocks';

/** Those that the current notes speak of. */
const FEATURES: readonly FeatureName[] = ['nbaLockIn', 'dynamicPayouts', 'hockey'];

/**
 * Height kept free under the sheet: in a window 800 high it grows to 728 at most, and its content
 * scrolls beyond that.
 */
const BELOW = 72;

/** What is new since the user was here. It counts as read however it is left. */
export function ChangelogModal({ onClose }: { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { height } = useAppWindowDimensions();
  const isExcluded = useAppSelector(getIsSelfExclusionActive);
  // The effect does nothing on mount and only returns a cleanup. That runs on unmount, so the
  // close button, a press on a feature and any other way out are covered by this one place.
  useEffect(
    () => () => {
      dispatch(setChangelogVersionSeen(getChangelogVersion()));
    },
    [dispatch],
  );

  // Serves sections and items alike. The flag for the lite build is looked up with "in" because
  // not both types declare it. A part without flags passes; one hidden for self-exclusion drops
  // out only while the exclusion is active.
  const isShown = (part: ChangelogSection | ChangelogItem) =>
    !(part.isHiddenForSelfExclusion && isExcluded) &&
    !('isHiddenForLite' in part && part.isHiddenForLite && isLiteBuild());
  // The top inset is padding inside the sheet, so its background reaches up behind the status bar
  // and the inset counts towards the maximum height.
  return (
    <View style={[styles.sheet, { maxHeight: height - BELOW, paddingTop: top }]}>
      <Row style={styles.header}>
        <AppText role="heading" style={styles.heading}>
          What’s new
          <AppText inheritStyles style={styles.date}>
            {`   ${getChangelogDate()}`}
          </AppText>
        </AppText>
        <CloseIconButton color={primaryText} onPress={onClose} size={24} />
      </Row>
      <DragScrollView contentContainerStyle={styles.content}>
        {getChangelog()
          .filter(isShown)
          .map(({ header, items, showPicksCTA }) => (
            <View key={header} style={styles.section}>
              <AppText style={styles.sectionTitle}>{header}</AppText>
              {items.filter(isShown).map((item) => (
                <Entry item={item} key={item.title} />
              ))}
              {showPicksCTA && (
                <View style={styles.wide}>
                  <FeatureBlockView name="picks" onClose={onClose} />
                </View>
              )}
            </View>
          ))}
        {FEATURES.map((name) => (
          <FeatureBlockView key={name} name={name} onClose={onClose} />
        ))}
      </DragScrollView>
    </View>
  );
}

/**
 * An item holds either a list or a description, and the "in" check tells the two apart for the
 * compiler as well. Points serve as keys, so one item can't list the same point twice.
 */
function Entry({ item }: { item: ChangelogItem }) {
  const styles = themed.useThemedStyles();
  const { title, imageData } = item;
  return (
    <View style={styles.entry}>
      <AppText style={styles.title}>{title}</AppText>
      {'list' in item ? (
        item.list.map((point) => (
          <Row key={point} style={styles.point}>
            <AppText style={styles.text}>•</AppText>
            <AppText style={[styles.text, styles.pointText]}>{point}</AppText>
          </Row>
        ))
      ) : (
        <AppText style={styles.text}>{item.description}</AppText>
      )}
      {imageData && (
        <Picture
          source={imageData.source}
          style={[styles.image, { aspectRatio: imageData.width / imageData.height }]}
        />
      )}
    </View>
  );
}

/**
 * The negative margin of "wide" undoes the section's padding of 16, since a feature block takes
 * its width from the window and not from its parent. The flex on pointText makes a long point wrap
 * beside its bullet.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  header: { minHeight: 56, paddingLeft: 16, paddingRight: 6 },
  heading: { flex: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 20, color: theme.primaryText },
  date: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  content: { gap: 28, paddingTop: 8, paddingBottom: 32 },
  section: { gap: 16, paddingHorizontal: 16 },
  wide: { marginHorizontal: -16 },
  sectionTitle: { fontFamily: Fonts.INTER_BOLD, fontSize: 14, color: theme.mint },
  entry: { gap: 4 },
  title: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 16, color: theme.primaryText },
  point: { alignItems: 'flex-start', gap: 8 },
  pointText: { flex: 1 },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText },
  image: { alignSelf: 'center', width: '60%', marginTop: 8, borderRadius: 12 },
}));
