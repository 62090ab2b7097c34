export { FadingHeaderBackdrop } from './fading_header_backdrop';
export { HeaderTitle } from './header_title';
export { NotificationPromptBanner } from './notification_prompt_banner';
export { OnboardBodyText, OnboardHeaderText } from './onboard_texts';
export { OnboardingHeader, type OnboardingHeaderProps } from './onboarding_header';
export { OnboardingLayout } from './onboarding_layout';
export { OnboardingNavButton } from './onboarding_nav_button';
export { PageDot, PageDots } from './page_dots';
export { StadiumBackground } from './stadium_background';
