/*
 * Connects the message bus and the store to Braze, in a component that draws nothing. Selectors
 * read the user, the profile and the feature switches; one subscription handles bus events, while
 * effects send the id, the attributes and the request for a tag. Events and attributes both go
 * through register first, so that the service knows whose they are. The id that was registered
 * last is kept in a ref that these paths share.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { createSelector } from 'reselect';
import { BRAZE_UTIL_CONSTANTS, setServiceUserId, setUserProperties, tell } from '@/core/analytics';
import { type MessageBusEvent, messageStream } from '@/core/message_bus';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { tagBrazeUser } from '@/state/auth';
import { isFeatureEnabled } from '@/state/preference';

const { TYPE, ACTIONS } = BRAZE_UTIL_CONSTANTS.MESSAGE_BUS;

const PERSONAL: readonly string[] = [ACTIONS.REGISTER_DOB, ACTIONS.REGISTER_NAME];

const isBrazeUser = ({ auth }: RootState) => auth.user?.metadata?.braze === '2';

/**
 * Memoized, so the object stays the same until the user or the profile changes. A new one at each
 * call would send the attributes again after every render.
 */
const getAttributes = createSelector(
  [({ auth }: RootState) => auth.user, ({ wallet }: RootState) => wallet.userProfile],
  (user, userProfile) => ({
    phone: user?.phone,
    email: user?.email,
    dob: userProfile.date_of_birth,
    firstName: userProfile.first_name,
    lastName: userProfile.last_name,
    country: userProfile.country_code,
    region: userProfile.region,
    city: userProfile.city,
  }),
);

/**
 * Carries out the engagement requests of the bus under the user's id, while the server has the service
 * switched on. Their personal details go along only if it has marked them as one of its users.
 */
export function BrazeDataHandler() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const attributes = useAppSelector(getAttributes);
  const isOn = useAppSelector((state) => isFeatureEnabled('enable_braze_v2', true, state));
  // The hook stands before the && so that it runs at each render; behind isOn it would be called
  // conditionally.
  const sharesDetails = useAppSelector(isBrazeUser) && isOn;
  const needsTag = useAppSelector(
    (state) => isFeatureEnabled('enable_braze_tagging_v2', true, state) && !isBrazeUser(state),
  );
  const registeredId = useRef<string>(undefined);

  // Sends an id only when it differs from the last: A, A, B sends two. Without a user it clears
  // the ref and returns false, which stops the caller.
  const register = useEffectEvent(() => {
    if (userId && registeredId.current !== userId) setServiceUserId('braze', userId);
    registeredId.current = userId;
    return !!userId;
  });

  // With the service on but the user not marked, LOG_EVENT passes and REGISTER_DOB does not.
  const mayTell = useEffectEvent(
    (action = '') => isOn && (sharesDetails || !PERSONAL.includes(action)),
  );
  useEffect(() => {
    const perform = ({ action, data }: MessageBusEvent) => {
      // Permission comes first, so a refused request registers nobody. A request without a user is
      // dropped, not kept for later.
      if (!mayTell(action) || !register()) return;
      // Registering has already happened above, so only the callback is left to run.
      if (action === ACTIONS.REGISTER_TO_BRAZE) data.cb?.();
      else if (action === ACTIONS.LOG_EVENT) tell('braze', data.eventName, data.eventProperties);
      else tell('braze', `$${action}`, data);
    };
    return messageStream.filter(({ type }) => type === TYPE).subscribe(perform).dispose;
  }, []);

  useEffect(() => {
    if (isOn) register();
  }, [isOn]);

  useEffect(() => {
    if (sharesDetails && register()) setUserProperties(attributes, 'braze');
  }, [sharesDetails, attributes]);

  useEffect(() => {
    if (needsTag && userId) dispatch(tagBrazeUser('braze'));
  }, [dispatch, needsTag, userId]);

  return null;
}
