import { useEffect, useEffectEvent } from 'react';
import { getTcp } from '@/platform/tcp';
import { fetchHostScripts } from '../../loader/containers';
import { connectToApp, type DevServerCallbacks, type DevServerConfig } from './app_connection';
import { createHostScripts } from './host_scripts';

let config: DevServerConfig | undefined;

function Connection(callbacks: DevServerCallbacks) {
  const tell = useEffectEvent(
    <Name extends keyof DevServerCallbacks>(
      name: Name,
      ...details: Parameters<NonNullable<DevServerCallbacks[Name]>>
    ) => (callbacks[name] as ((...details: unknown[]) => void) | undefined)?.(...details),
  );

  useEffect(() => {
    const tcp = getTcp();
    if (!config) {
      console.error(
        '[Tavolen] No config file specified. Please make sure you call DevServer.init() early in the app lifecycle.',
      );
      return;
    }
    if (!tcp) return;
    const scripts = createHostScripts(config);
    fetchHostScripts(scripts.find);
    return connectToApp(tcp, config, {
      onConnected: (isConnected) => tell('onConnected', isConnected),
      onContextChanged: (...given) => tell('onContextChanged', ...given),
      onContextUpdated: (changed) => tell('onContextUpdated', changed),
      onEntitlementsUpdated: (entitlements) => tell('onEntitlementsUpdated', entitlements),
      onHostFacts: scripts.learn,
    });
  }, []);

  return null;
}

/**
 * Gives a mini that runs on its developer's machine what it would get in the app on his phone. It
 * belongs into that development build alone, after `DevServer.init`; the app's own kit lacks it.
 */
export const DevServer = Object.assign(Connection, {
  init(given: DevServerConfig): void {
    config = given;
  },
});
