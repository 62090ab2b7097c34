/*
 * Shows the onboarding header on its own over the stadium picture, and a full step with header,
 * scrolling text and footer. Both use the same side buttons and the dark type.
 */
import { View } from 'react-native';
import { HeaderButton, RoundIconButton } from '../buttons';
import { LONG_TEXT, type Samples } from '../samples';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { HeaderTitle, OnboardingHeader, OnboardingLayout, StadiumBackground } from '.';

/**
 * Functions rather than elements, because the header calls its slots when it renders.
 */
const nav = {
  left: () => <HeaderButton showBackIcon />,
  right: () => <HeaderButton text="Skip" />,
};

/**
 * The first header gets no scroll offset, so its backdrop stays clear and the stadium shows
 * through. The second repeats its text ten times to outgrow the 320-point frame.
 */
export const samples: Samples = {
  'A header over the stadium': () => (
    <View style={{ height: 320 }}>
      <StadiumBackground height={320} />
      <OnboardingHeader
        renderCenter={() => <HeaderTitle description={LONG_TEXT} title="New league" />}
        renderLeft={nav.left}
        renderRight={nav.right}
        type="dark"
      />
    </View>
  ),
  'A step that scrolls': () => (
    <View style={{ height: 320 }}>
      <OnboardingLayout
        contentContainerStyle={{ paddingHorizontal: 20 }}
        renderFooter={() => (
          <View style={{ padding: 16 }}>
            <RoundIconButton />
          </View>
        )}
        renderNavLeft={nav.left}
        renderNavRight={nav.right}
        style={{ backgroundColor: ColorsV2.APP_DARK }}
        type="dark"
      >
        <AppText color="white" style={Fonts.Styles.H3}>
          Who is playing?
        </AppText>
        <AppText color={ColorsV2.APP_GREY_300} style={Fonts.Styles.Body1}>
          {`${LONG_TEXT}. `.repeat(10)}
        </AppText>
      </OnboardingLayout>
    </View>
  ),
};
