/*
 * Two screens share one page here: a header with a back button, a title, and a list of activity
 * that comes in as a component. The list mounts at once and loads beneath a loading view that
 * covers it. Its callback then tells the page to fade that view out. Neither screen takes a user
 * id.
 */
import { type ComponentType, useState } from 'react';
import { type ActivityListProps, UserCommentsList, UserTopicsList } from '@/features/activity';
import { useAppNavigation } from '@/navigation';
import { FlexFill } from '@/ui/layout';
import { PostListLoadingView } from '@/ui/loading';
import { OnboardHeaderText, OnboardingHeader, OnboardingNavButton } from '@/ui/onboarding';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

function ActivityPage({ title, List }: { title: string; List: ComponentType<ActivityListProps> }) {
  const styles = themed.useThemedStyles();
  const { backgroundDark } = useAppTheme();
  const navigation = useAppNavigation();
  // It goes from false to true and never back, so the loading view does not return while the page
  // stays mounted, even if the list loads again.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <FlexFill style={styles.page}>
      <OnboardingHeader
        color={backgroundDark}
        gradientHeight={70}
        renderLeft={() => (
          <OnboardingNavButton onPress={() => navigation.goBack()} showBackIcon type="dark" />
        )}
      />
      <OnboardHeaderText style={styles.title} type="dark">
        {title}
      </OnboardHeaderText>
      <FlexFill>
        <List onDoneInitialLoad={() => setIsLoaded(true)} />
        <PostListLoadingView backgroundColor={backgroundDark} triggerFadeOut={isLoaded} />
      </FlexFill>
    </FlexFill>
  );
}

// The server tells only of the signed-in user's own activity.
export const UserTopicsScreen = () => <ActivityPage List={UserTopicsList} title="Topics" />;

export const UserCommentsScreen = () => <ActivityPage List={UserCommentsList} title="Comments" />;

/**
 * The page has the same backgroundDark as the header and the loading view, so the fade-out
 * uncovers the list without a change of colour behind it.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { backgroundColor: theme.backgroundDark },
  title: { paddingHorizontal: 24, paddingBottom: 8 },
}));
