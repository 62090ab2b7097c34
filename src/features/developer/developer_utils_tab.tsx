/*
 * Gathers three tools: captcha tokens, counts of selector recomputations and a call that tracks
 * the user to Braze. The counts are fetched on a press and stay as they were then until the next
 * press or a reset.
 */
import { useState } from 'react';
import { trackUser } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { getTopRecomputedSelectors, resetSelectorRecomputationCounts } from '@/core/store';
import { CaptchaTokenGenerator } from './captcha_token_generator';
import { JsonTree } from './json_tree';
import { ToolBlock, ToolButton } from './tool_views';

export function DeveloperUtilsTab() {
  const [counts, setCounts] = useState<Record<string, number>>();

  // Clears the shown counts along with the store's own; otherwise the tree would go on showing
  // numbers from before the reset.
  const resetCounts = () => {
    resetSelectorRecomputationCounts();
    setCounts(undefined);
  };

  return (
    <>
      <ToolBlock title="Captcha">
        <CaptchaTokenGenerator />
      </ToolBlock>
      <ToolBlock title="Recomputed Selectors">
        <ToolButton
          onPress={() => setCounts(getTopRecomputedSelectors(25))}
          text="Top 25 Recomputed Selectors"
        />
        <ToolButton onPress={resetCounts} text="Reset Recomputation Counts" />
        {counts && <JsonTree data={counts} />}
      </ToolBlock>
      <ToolBlock title="Braze">
        <ToolButton
          onPress={() => trackUser(() => showToast({ text: 'Tracked to Braze ✅' }))}
          text="Track User to Braze"
        />
      </ToolBlock>
    </>
  );
}
