/*
 * Draws the choice of host, the Code Push switches, the third-party settings and facts about the
 * build. What the device answers later, such as the instance id and the running update, comes
 * through useAnswer and is undefined until then. The Code Push switches read the debug state of
 * the store and dispatch changes to it, so they hold no state of their own.
 */
import { useEffect, useState } from 'react';
import config, { getAppStoreUrl, SWITCHABLE_HOSTS } from '@/core/config';
import { logException } from '@/core/crash';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getAppInstanceId } from '@/platform/app_instance_id';
import { getAppVersion, getBundleId } from '@/platform/device_info';
import { restartApp, updateService } from '@/platform/updates';
import { getUserAgent } from '@/platform/user_agent';
import {
  enableCodePushStagingEnvironment,
  enableCodepush,
  enableForceUpdate,
  isFastlaneFirebaseBuild,
  mirrorUpdateSwitches,
  switchToEnvironment,
} from '@/state/debug';
import { Duration } from '@/utils/duration';
import { ThirdPartyBlock } from './third_party_block';
import { Fact, SwitchRow, ToolBlock, ToolButton } from './tool_views';

const RESTART_DELAY = Duration.seconds(2);

/**
 * Asks on mount and gives undefined until the answer is there, or for good if asking fails, which
 * is logged. The function passed in must be the same on every render: one written inline would be
 * new each time, run the effect again and ask again.
 */
function useAnswer<Answer>(ask: () => Promise<Answer>): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    ask().then(setAnswer, logException);
  }, [ask]);
  return answer;
}

export function DeveloperCommonTab({ onFocusTextInput }: { onFocusTextInput: () => void }) {
  const instanceId = useAnswer(getAppInstanceId);
  return (
    <>
      <ToolBlock title="Switch Environment">
        {SWITCHABLE_HOSTS.map((host) => (
          <ToolButton
            isChosen={host === config.app.environment}
            key={host}
            onPress={() => switchToEnvironment(host).catch(logException)}
            text={host}
          />
        ))}
      </ToolBlock>
      <CodePushBlock />
      <ThirdPartyBlock onFocusTextInput={onFocusTextInput} />
      <ToolBlock title="Misc Information">
        <Fact label="Build bundle" value={getBundleId()} />
        <Fact label="App Store Url" value={getAppStoreUrl()} />
        <Fact label="User Agent" value={getUserAgent()} />
        <Fact label="Firebase Instance ID" value={instanceId} />
      </ToolBlock>
    </>
  );
}

function CodePushBlock() {
  const dispatch = useAppDispatch();
  const debug = useAppSelector((state) => state.debug);
  const update = useAnswer(updateService.getRunning);
  // Treats the wait, a failure and the lack of an update alike: each shows the placeholder.
  const updateText = update ? `${update.appVersion} : ${update.label}` : '-- No Code Push --';
  const isTestBuild = isFastlaneFirebaseBuild();
  // Counts only outside a test build, which is shown as Development whatever the switch says.
  const storeChannel = debug.useCodePushStagingEnvironment ? 'Staging' : 'Production';

  useEffect(() => {
    dispatch(mirrorUpdateSwitches());
  }, [dispatch]);

  // Waits for the dispatch before the restart is announced and timed, so a rejected change leads
  // to neither. The two seconds give the toast time to be read.
  const switchStaging = async (isOn: boolean) => {
    await dispatch(enableCodePushStagingEnvironment(isOn));
    showToast({ text: 'Restarting app...' });
    setTimeout(restartApp, RESTART_DELAY);
  };

  return (
    <ToolBlock title="Code Push">
      <Fact label="Version" value={`${getAppVersion()} ${updateText}`} />
      <Fact label="Environment" value={isTestBuild ? 'Development' : storeChannel} />
      <SwitchRow
        isOn={debug.enableCodepush}
        label="Receiving Code Push"
        onChange={(isOn) => dispatch(enableCodepush(isOn))}
      />
      <SwitchRow
        isOn={debug.enableForceUpdate}
        label="Force Updates"
        onChange={(isOn) => dispatch(enableForceUpdate(isOn))}
      />
      <SwitchRow
        isDisabled={isTestBuild}
        isOn={debug.useCodePushStagingEnvironment}
        label="Staging Environment"
        onChange={switchStaging}
      />
    </ToolBlock>
  );
}
