/*
 * Connects the developer ports to the app's state. The local address goes into the store, and its
 * arrival opens the ports; an admitted mini comes back through the store as client data, which
 * makes its context, sends it whole and reloads the minis. From then on only differences are sent.
 * The ports outlive many renders, so their callbacks and the sender read the newest values from
 * refs.
 */
import isEqual from 'fast-deep-equal';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { MiniCategory } from '@/core/services';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { subscribeToLocalAddress } from '@/platform/network';
import { getTcp } from '@/platform/tcp';
import { type Mini, setClientData, setHostIP, useEnvironment } from '@/state/mini';
import { useSyncedRef } from '@/ui/hooks';
import { MiniContextProvider, useMiniContextProvider } from '../context/mini_context_provider';
import { describeBuild } from '../loader/containers';
import { createConsent } from './consent';
import { followContext, readThrough } from './context_changes';
import { openDeveloperPorts } from './developer_ports';
import { MiniDevOverlay } from './mini_dev_overlay';
import { reloadMinis } from './reload_minis';
import { restartAfterCrash } from './restart_after_crash';
import type { Hello } from './wire';

/** The machine of a developer, and the mini that it serves as the version map would list it. */
function describeClient(hello: Hello): { ip: string; mini: Mini } {
  const { _ip, _name, _description, _entitlements, _headerOptions } = hello;
  const mini = {
    id: _name,
    name: _name,
    description: _description,
    category: MiniCategory.LOCAL_DEVELOPER,
    version: 0,
    entitlements: _entitlements,
    headerOptions: _headerOptions,
  };
  return { ip: _ip, mini };
}

/** The environment as it is now, for what outlives a drawing. */
const useEnvironmentRef = () => useSyncedRef(useEnvironment());

/** Lets a mini that runs on its developer's machine see what it would see in the app. */
export function MiniDevServer() {
  const dispatch = useAppDispatch();
  const hostIP = useAppSelector((state) => state.mini.hostIP);
  const clientData = useAppSelector((state) => state.mini.clientData);
  const isOverlayVisible = useAppSelector((state) => state.mini.overlayVisible);
  // The memo gives the context hook the same object until other client data arrives.
  const mini = useMemo(
    () => clientData?.mini && { ...clientData.mini, id: clientData.mini.name },
    [clientData],
  );
  const { context, entitlements } = useMiniContextProvider(false, mini);
  const latestRef = useSyncedRef({ context, entitlements });
  const environmentRef = useEnvironmentRef();
  const [isBuilding, setIsBuilding] = useState(false);
  // React calls followContext once, as the initial state, and keeps the function that it returns.
  // That one function must serve all renders, since it compares with what it was given before.
  const [takeChanges] = useState(followContext);
  const ports = useRef<ReturnType<typeof openDeveloperPorts>>(undefined);
  const sentEntitlements = useRef<object>({});

  useEffect(() => {
    restartAfterCrash();
    return subscribeToLocalAddress((address = '') => void dispatch(setHostIP(address)));
  }, [dispatch]);

  useEffect(() => {
    const tcp = getTcp();
    // Without an address there is nothing to listen on, and getTcp may give nothing in this build.
    // A later address runs the effect again.
    if (!hostIP || !tcp) return;
    // Only another address should open new ports. If the context were a dependency instead of
    // being read from the ref, each change of it would close them and cut off the connected minis.
    const opened = openDeveloperPorts(tcp, hostIP, {
      admit: createConsent(),
      onMini: (hello) => dispatch(setClientData(hello ? describeClient(hello) : null)),
      onRead: (path) => readThrough(latestRef.current.context, path),
      onBuild: (hasBegun) => {
        // A finished build arrives as false: it ends the building label and reloads the minis. A
        // started one only changes the label.
        setIsBuilding(hasBegun);
        if (!hasBegun) reloadMinis();
      },
    });
    ports.current = opened;
    // The ref is emptied first, so that nothing more is sent through ports that are closing.
    // Closing them also clears the client data if a mini was admitted.
    return () => {
      ports.current = undefined;
      opened.close();
      setIsBuilding(false);
    };
  }, [hostIP, dispatch, latestRef]);

  // The ports and the context are read after the wait, so the message holds what is current then
  // and goes to the ports that are open then, if there are any.
  const sendContext = useCallback(async () => {
    const { platform, binaryVersion, dist } = await describeBuild();
    ports.current?.send('context', {
      _dist: dist,
      _binaryVersion: binaryVersion,
      _platform: platform,
      _isStaging: !!environmentRef.current.isMiniTestCDN,
      _context: { ...latestRef.current.context },
      _entitlements: latestRef.current.entitlements,
    });
  }, [environmentRef, latestRef]);

  // Each hello makes a new client object, so a mini that connects again, or becomes the newest
  // again, gets the whole context even if its name is the same.
  useEffect(() => {
    if (!clientData) return;
    sendContext();
    reloadMinis();
  }, [clientData, sendContext]);

  // As an effect event it sees the values of the latest render. What it sends before the mini has
  // its whole context is dropped by the ports.
  const sendChanges = useEffectEvent(() => {
    // The comparison goes by content, so a new object with equal entitlements sends nothing. The
    // first comparison is with an empty object.
    if (!isEqual(entitlements, sentEntitlements.current)) {
      sentEntitlements.current = entitlements;
      ports.current?.send('entitlements', { _entitlements: entitlements });
    }
    const changed = takeChanges(context);
    if (Object.keys(changed).length > 0) {
      ports.current?.send('partialContext', { _context: changed });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are what may have changed
  useEffect(() => sendChanges(), [context, entitlements]);

  return (
    isOverlayVisible && (
      <MiniDevOverlay building={isBuilding} onRefresh={reloadMinis} onSend={sendContext} />
    )
  );
}

export const MiniDevServerWithContext = () => (
  <MiniContextProvider>
    <MiniDevServer />
  </MiniContextProvider>
);
