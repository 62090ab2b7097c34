/*
 * Shares the store's state as a JSON text file and lets it be explored as a tree, both through
 * hideSecrets.
 */
import { useState } from 'react';
import { getStoreState } from '@/core/store';
import { shareTextFile } from '@/platform/share_file';
import { OutlineButton } from '@/ui/buttons';
import { ColorsV2 } from '@/ui/theme';
import { wait } from '@/utils/wait';
import { hideSecrets } from './hide_secrets';
import { JsonTree } from './json_tree';
import { ToolBlock } from './tool_views';

/** The button shows that it is busy before the writing holds everything up. */
const DRAWING_TIME = 10;

export function DeveloperStateTab() {
  // Passed as an initializer, the function is not run again on later renders, so the tree stays a
  // snapshot while the store moves on.
  const [state] = useState(getStoreState);
  const [isSharing, setIsSharing] = useState(false);

  const share = () => {
    if (isSharing) return;
    // Read at the press, so the file may be newer than the tree.
    const current = getStoreState();
    setIsSharing(true);
    // A failure is swallowed so that the last step runs in either case and frees the button.
    wait(DRAWING_TIME)
      .then(() => shareTextFile('tavolen_store_state', JSON.stringify(current, hideSecrets, 2)))
      .catch(() => undefined)
      .then(() => setIsSharing(false));
  };

  return (
    <>
      <ToolBlock note=" Device Only " title="Share State">
        <OutlineButton
          borderColor={ColorsV2.MASCOT_ORANGE}
          height={40}
          loading={isSharing}
          loadingColor={ColorsV2.MASCOT_ORANGE}
          onPress={share}
          text="Share"
        />
      </ToolBlock>
      <ToolBlock title="Explore State">
        <JsonTree data={state} />
      </ToolBlock>
    </>
  );
}
