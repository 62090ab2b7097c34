/*
 * Shows either the list of page names or the samples of one page, depending on the page parameter.
 * Opening a page only sets that parameter on the same screen, so the header's back button has to
 * be told to return to the list.
 */
import { ScrollView, View } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { OutlineButton } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { pageNames, samplesOf } from './pages';

/** The views of the kit in their states, a page for each samples file; without a page, the list. */
export function KitGallery(props: { page?: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // A name that isn't among the pages counts as none, so the list appears instead.
  const page = pageNames.find((name) => name === props.page);
  // Called without a name, it clears the parameter and brings the list back.
  const open = (name?: string) => navigation.setParams({ page: name });

  // The key gives each page a scroll view of its own, so a page opens at its top and not where the
  // last one was scrolled to. On the list, the back button gets no handler and keeps its own
  // behaviour.
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        leftContent={
          <DefaultHeader.BackButton
            navigation={navigation}
            onPress={page ? () => open() : undefined}
          />
        }
        title={page ?? 'Kit gallery'}
      />
      <ScrollView
        contentContainerStyle={styles.page}
        key={page}
        keyboardShouldPersistTaps="handled"
        tabIndex={0}
        testID="whole-page"
      >
        {page
          ? samplesOf(page).map(([caption, Sample]) => (
              <View key={caption} style={styles.sample}>
                <AppText style={styles.caption}>{caption}</AppText>
                <Sample />
              </View>
            ))
          : pageNames.map((name) => (
              <OutlineButton height={44} key={name} onPress={() => open(name)} text={name} />
            ))}
      </ScrollView>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { position: 'absolute', inset: 0, backgroundColor: theme.backgroundDark },
  page: { padding: 16, gap: 20 },
  sample: { gap: 10 },
  caption: { ...Fonts.Styles.Overline, color: theme.secondaryText, textTransform: 'uppercase' },
}));
