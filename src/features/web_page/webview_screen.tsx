/*
 * Puts a page from outside under a header with a back button. The address is trimmed and tested
 * before anything is loaded: one that passes goes to `WebPage`, and any other gets a notice in the
 * page's place. In browsers the header also offers to open an accepted address in a new tab.
 */
import { Platform, View } from 'react-native';
import { openExternalLink } from '@/core/prompts';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { isWebAddress } from '@/platform/web_view_types';
import { IconButton } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { WebPage } from './web_page';

/** A page from outside, such as a link in a chat or a help page. */
export function WebviewScreen({ url, title }: { url: string; title?: string }) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { backgroundDark } = useAppTheme();
  // An empty title gives way to the default too, hence `||`. The heading also serves as the label
  // of the page.
  const heading = title || 'External Page';
  // A missing `url` becomes an empty string, which is refused like any other bad address. The
  // result is also the key of `WebPage`, so a new address starts it afresh instead of keeping the
  // old one's state.
  const address = url?.trim() ?? '';
  const canOpen = isWebAddress(address);

  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        rightContent={
          // Many sites refuse to be shown in a browser's frame, and the app is not told.
          Platform.OS === 'web' && canOpen ? (
            <IconButton
              label="Open in a new tab"
              name="open-outline"
              onPress={() => openExternalLink(address)}
              size={20}
            />
          ) : undefined
        }
        title={heading}
        titleLines={2}
        titleTextStyle={styles.title}
      />
      {canOpen ? (
        <WebPage key={address} label={heading} url={address} />
      ) : (
        <EmptyView
          icon="link"
          message="It doesn’t lead to a web page."
          title="Can’t open this link"
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  title: { ...Fonts.Styles.Subhead, textAlign: 'center' },
}));
