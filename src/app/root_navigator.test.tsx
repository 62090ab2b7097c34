import { act, render, screen as view } from '@testing-library/react-native';
import { showToast } from '@/core/message_bus';
import { accountCache } from '@/core/storage';
import { appStore } from '@/core/store';
import { navigateFromOutside } from '@/navigation';
import { logout } from '@/state/auth';
import { clearReferringBranchData, setReferringBranchData } from '@/state/branch';
import { acceptLegalDocument } from '@/state/legal';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { occupy } from '@/utils/occupations';
import { NavigationInstrumentation } from './navigation_instrumentation';
import { RootNavigator } from './root_navigator';
import { demandOnboarding, demandTerms } from './tour/gates';

// Every screen only shows its name.
jest.mock('./routes', () => {
  const { DeferredRoutes } = require('@/navigation');
  const { pages } = require('@/test/pages');
  const feature = {
    AuthNavigator: pages('Login', 'AuthMain'),
    InviteNavigator: pages('InviteMain'),
    OnboardingNavigator: pages('OnboardAgeScreen', 'Document'),
    TermsNavigator: pages('Document', 'TermsIndexScreen'),
    GlobalFullscreenModals: pages('Document'),
    SharedStackScreens: pages('LeagueExperience'),
  };
  const Tabs = { Fantasy: [{ SharedStackScreens: feature.SharedStackScreens }] };
  return {
    appRoutes: new DeferredRoutes(
      () => ({ General: [], Tabs }),
      () => ({ General: [feature], Tabs }),
    ),
  };
});

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
  // Without a copy on the device, the first screen shows only once the server has answered.
  await accountCache.clear();
});
afterAll(() => demo.stop());

const { dispatch } = appStore;

async function leadsTo(name: string, step: () => unknown) {
  await act(async () => step());
  expect(await view.findByText(name)).toBeOnTheScreen();
}

it('takes a person through the gates in their order, each from its first screen', async () => {
  render(<RootNavigator routing={new NavigationInstrumentation()} />, { wrapper });
  await view.findByText('LeagueExperience');
  await leadsTo('TermsIndexScreen', () => dispatch(demandTerms()));
  await leadsTo('OnboardAgeScreen', () => dispatch(demandOnboarding()));
  await leadsTo('Document', () => navigateFromOutside<string>('Document'));
  await leadsTo('TermsIndexScreen', () =>
    dispatch({ type: 'onboarding/HIDE_INVITE_CONTACTS_ONBOARDING' }),
  );
  await leadsTo('Document', () => navigateFromOutside<string>('Document'));
  await leadsTo('LeagueExperience', () => dispatch(acceptLegalDocument('general_terms')));

  // An invitation comes first even for somebody who is signed in, and offers to sign in too.
  await leadsTo('InviteMain', () => dispatch(setReferringBranchData({ type: 'league_invite' })));
  await leadsTo('Login', () => navigateFromOutside<string>('Login'));
  await leadsTo('LeagueExperience', () => dispatch(clearReferringBranchData()));

  // Neither takes away what is unsent or unpaid, and neither is forgotten.
  for (const [gate, step] of [
    ['TermsIndexScreen', () => dispatch(demandTerms())],
    ['InviteMain', () => dispatch(setReferringBranchData({ type: 'league_invite' }))],
  ] as const) {
    const endPayment = occupy();
    await act(async () => step());
    expect(view.queryByText(gate)).toBeNull();
    await leadsTo(gate, endPayment);
    await leadsTo('LeagueExperience', async () => {
      await dispatch(acceptLegalDocument('general_terms'));
      dispatch(clearReferringBranchData());
    });
  }

  await leadsTo('For ada only', () => showToast({ text: 'For ada only' }));
  await leadsTo('AuthMain', () => dispatch(logout()));
  expect(view.queryByText('For ada only')).toBeNull();
  view.unmount();
});
