import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { Draft } from '@/state/draft';
import { RetryNotice } from '@/ui/feedback';
import { READING_COLUMN } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useGetTheme } from '@/ui/theme';
import { MockDraftList } from './mock_draft_list';

interface MockDraftPageProps {
  title: string;
  description: string;
  drafts: readonly Draft[];
  hasFailed: boolean;
  onRetry: () => void;
  /** Stands in the place of the drafts while there are none. */
  empty: ReactNode;
  /** The ways to a new one. */
  children: ReactNode;
}

const SCENE = { width: 201.6, height: 158.4 };
const SMALL = 0.7;

/** Where mock drafts begin, above those that the user has. */
export function MockDraftPage(props: MockDraftPageProps) {
  const { drafts, hasFailed } = props;
  const styles = themed.useThemedStyles();
  const theme = useGetTheme();
  const navigation = useAppNavigation();
  const isSmall = useAppSelector(({ device }) => device.isSmallScreen);
  const scale = isSmall ? SMALL : 1;
  return (
    <LinearGradient
      colors={[theme.mockDraftGradientStart, theme.mockDraftGradientEnd]}
      locations={[0, 0.4]}
      style={styles.page}
    >
      <DefaultHeader.Component
        backgroundColor="transparent"
        leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
      />
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        tabIndex={0}
      >
        <Row style={styles.heading}>
          <View style={styles.texts}>
            <AppText
              accessibilityRole="header"
              color={theme.mockDraftPrimaryTextColor}
              style={styles.title}
            >
              {props.title}
            </AppText>
            <AppText color={theme.mockDraftHeaderTextColor} style={styles.description}>
              {props.description}
            </AppText>
          </View>
          <Picture
            source={AppImages.demo_draft_tutorial}
            style={{ width: SCENE.width * scale, height: SCENE.height * scale }}
          />
        </Row>
        <View style={styles.start}>{props.children}</View>
        {hasFailed && (
          <RetryNotice
            onPress={props.onRetry}
            text="Your mock drafts didn’t load. Tap to try again."
          />
        )}
        {drafts.length > 0 ? (
          <View style={[styles.panel, { backgroundColor: theme.mockDraftBackgroundColor }]}>
            <AppText
              accessibilityRole="header"
              color={theme.mockDraftSecondaryTextColor}
              style={styles.caption}
            >
              YOUR MOCK DRAFTS
            </AppText>
            <MockDraftList drafts={drafts} />
          </View>
        ) : (
          !hasFailed && props.empty
        )}
      </ScrollView>
    </LinearGradient>
  );
}

const themed = createThemedStyleSheet(() => ({
  page: { flex: 1 },
  content: { flexGrow: 1, ...READING_COLUMN },
  heading: { paddingLeft: 16, justifyContent: 'space-between' },
  texts: { flex: 1, minWidth: 0, gap: 7 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 24, lineHeight: 32 },
  description: { ...Fonts.Styles.Body2, fontSize: 14 },
  start: { marginVertical: 20, alignItems: 'center' },
  panel: {
    flexGrow: 1,
    paddingBottom: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  caption: {
    marginTop: 32,
    marginHorizontal: 16,
    marginBottom: 8,
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 12,
    letterSpacing: 0.86,
  },
}));
