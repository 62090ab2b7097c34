import type { TourSamples } from '../routes/tour_samples';
import type { kitScreens } from './screens';

const ignore = () => undefined;

export const kitSamples = {
  ConfirmationModal: () => ({
    title: 'Leave this league?',
    description: 'Your team stays, and the commissioner can give it to somebody else.',
  }),
  input_prompt: () => ({
    modalTitle: 'Passing',
    name: '1 point every',
    value: 25,
    textInputLabel: 'yards',
  }),
  android_permission_rejected: () => ({
    messages: [
      'Allow Camera permissions to share pictures from camera',
      'Allow Audio permissions for voice chat',
    ],
  }),
  info: {
    credit: () => ({ type: 'wallet_playthrough_credit' }),
    uncleared: () => ({ type: 'wallet_uncleared_funds' }),
    withdrawable: () => ({ type: 'wallet_withdrawable_balance' }),
  },
  picker: () => ({
    modalTitle: 'League size',
    pickerData: ['8', '10', '12', '14'].map((value) => ({ value, label: `${value} teams` })),
    selectedValue: '12',
    onValueChange: ignore,
  }),
  time_picker: () => ({ modalTitle: 'Draft time' }),
  select_season: () => ({ seasons: ['2026', '2025', '2024'], selected: '2025', onSelect: ignore }),
  select_week: async ({ loadLeague }) => {
    const { league, leagueId } = await loadLeague();
    return { leagueId, selected: league.settings.leg, onSelect: ignore };
  },
  scores_week_selection: () => ({
    items: [1, 2, 3, 4, 5, 6].map((value) => ({ value, name: `Week ${value}` })),
    selectedValue: 2,
    currentWeekValue: 4,
    onSelect: ignore,
  }),
  qr_code: () => ({ link: 'https://l.example/?type=league_invite&code=lakeside' }),
  user_avatar: ({ getState }) => ({ avatar: getState().auth.user?.avatar }),
} satisfies TourSamples<typeof kitScreens>;
