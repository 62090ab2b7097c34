import { declareScreens, modal } from '@/navigation';

export const scoreScreens = declareScreens({
  sheets: {
    score_breakdown: modal(
      () => import('./breakdown/score_breakdown_modal'),
      'ScoreBreakdownModalContent',
      { label: 'Score breakdown', hideGrabHandle: true },
    ),
  },
});
