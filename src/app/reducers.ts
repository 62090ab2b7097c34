import { type RootState, registerStateModules, type StateModule } from '@/core/store';
import { audioModule } from '@/state/audio';
import { authModule } from '@/state/auth';
import { bootstrapModule } from '@/state/bootstrap';
import { branchModule } from '@/state/branch';
import { debugModule } from '@/state/debug';
import { deviceModule } from '@/state/device';
import { errorModule } from '@/state/error';
import { leagueModule } from '@/state/league';
import { legalModule } from '@/state/legal';
import { nativeNavModule } from '@/state/native_nav';
import { nativePopupModule } from '@/state/native_popup';
import { nativeUiModule } from '@/state/native_ui';
import { onboardingModule } from '@/state/onboarding';
import { playerModule } from '@/state/player';
import { localDataModule, preferenceModule } from '@/state/preference';
import { scoreModule } from '@/state/score';
import { sharedNavParamsModule } from '@/state/shared_nav_params';
import { sportInfoModule } from '@/state/sport_info';
import { uiModule } from '@/state/ui';

/** A slice that a module declares and nobody lists below is an error here, not a gap at run time. */
type SliceTable = {
  // The store keeps the times of requests itself.
  [Key in Exclude<keyof RootState, 'timestamp'>]: StateModule<RootState[Key]>;
};

/** Every slice of the store, under the key that the device keeps it by. */
const stateModules = {
  audio: audioModule,
  auth: authModule,
  bootstrap: bootstrapModule,
  branch: branchModule,
  debug: debugModule,
  device: deviceModule,
  error: errorModule,
  league: leagueModule,
  legal: legalModule,
  localData: localDataModule,
  nativeNav: nativeNavModule,
  nativePopup: nativePopupModule,
  nativeUI: nativeUiModule,
  onboarding: onboardingModule,
  player: playerModule,
  preference: preferenceModule,
  score: scoreModule,
  sharedNavParams: sharedNavParamsModule,
  sportInfo: sportInfoModule,
  ui: uiModule,
} satisfies SliceTable;

registerStateModules(stateModules);
