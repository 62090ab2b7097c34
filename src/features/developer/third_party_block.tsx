/*
 * Lets a developer enter a team id and turn on a dev mode, both saved as user preferences. The
 * text field keeps what is being typed in local state, and submitting it saves the team. The
 * switch shows the mode given by its hook, not a local copy, and saves on each change.
 */
import { useState } from 'react';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  THIRD_PARTY,
  useThirdPartyDevModeEnabled,
  useThirdPartyDevTeam,
} from '@/minis/developer/third_party';
import { updatePreferences } from '@/state/preference';
import { AppTextInput } from '@/ui/inputs';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { LabeledRow, SwitchRow, ToolBlock } from './tool_views';

/** For those who develop a mini-app of their own. */
export function ThirdPartyBlock({ onFocusTextInput }: { onFocusTextInput: () => void }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user?.user_id) ?? '';
  const savedTeam = useThirdPartyDevTeam();
  const isOn = useThirdPartyDevModeEnabled();
  // The saved team is only the initial text; if it changes later, what is in the field stays.
  const [team, setTeam] = useState(savedTeam ?? '');

  // Sends a single preference and passes the outcome on, so that a failed request can be told in a
  // toast. Values are strings, which is why the switch is saved as on or off.
  const save = async (name: string, value: string) =>
    showNetworkActionFailureToastIfNeeded(
      await dispatch(updatePreferences([{ name, value }], userId)),
    );

  return (
    <ToolBlock title="Third Party">
      <LabeledRow label="Team">
        <AppTextInput
          accessibilityLabel="Team"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={setTeam}
          onFocus={onFocusTextInput}
          onSubmitEditing={() => save(THIRD_PARTY.TEAM, team)}
          placeholder="Enter Team ID..."
          placeholderTextColor={theme.secondaryText}
          style={styles.field}
          value={team}
        />
      </LabeledRow>
      <SwitchRow
        isDisabled={!team}
        isOn={isOn}
        label="Dev Mode"
        onChange={(isWanted) => save(THIRD_PARTY.DEV_MODE, isWanted ? 'on' : 'off')}
      />
    </ToolBlock>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  field: {
    ...Fonts.Styles.Body2,
    width: 180,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    color: theme.primaryText,
    backgroundColor: theme.backgroundDark,
  },
}));
