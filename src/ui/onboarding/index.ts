export { FadingHeaderBackdrop } from './fading_header_backdrop';
export { HeaderTitle } from './header_title';
export { OnboardingHeader, type OnboardingHeaderProps } from './onboarding_header';
export { OnboardingLayout } from './onboarding_layout';
export { StadiumBackground } from './stadium_background';
