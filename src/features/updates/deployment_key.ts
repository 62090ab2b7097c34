import { buildSettings } from '@/core/config';
import { getPlatformName, isLiteBuild } from '@/platform/device_info';
import { isFastlaneFirebaseBuild, isUsingStagingCodepushEnvironment } from '@/state/debug';

/** Names this kind of build among the deployment keys and in the server's version maps. */
export const getFlavour = () => `${getPlatformName()}${isLiteBuild() ? '-lite' : ''}`;

async function getChannel() {
  if (isFastlaneFirebaseBuild()) return 'development';
  return (await isUsingStagingCodepushEnvironment()) ? 'staging' : 'prod';
}

export const getDeploymentKey = async (): Promise<string> =>
  buildSettings.deploymentKeys[getFlavour()]?.[await getChannel()] ?? '';
