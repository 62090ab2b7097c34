import { declareScreens, screen, stack } from '@/navigation';

/** For every stack in which the legal documents can be read or accepted. */
export const termsScreens = {
  TermsIndexScreen: screen(() => import('./terms_index_screen')),
  TermsDetailScreen: screen(() => import('./terms_detail_screen')),
};

export const TermsAndConditionsScreensInterface = declareScreens({
  TermsNavigator: termsScreens,
  GlobalFullscreenModals: { TermsAndConditionsModal: stack('TermsIndexScreen', termsScreens) },
});
