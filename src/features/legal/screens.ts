import { declareScreens, screen, stack } from '@/navigation';

/** For every stack in which the legal documents can be read or accepted. */
export const termsScreens = {
  TermsIndexScreen: screen(() => import('./terms_index_screen')),
  TermsDetailScreen: screen(() => import('./terms_detail_screen')),
};

export const TermsAndConditionsScreensInterface = declareScreens({
  TermsNavigator: termsScreens,
  GlobalFullscreenModals: {
    // As the back button doesn't close it, neither does a press beside a tablet's column.
    TermsAndConditionsModal: stack('TermsIndexScreen', termsScreens, { cardOverlay: undefined }),
  },
});
