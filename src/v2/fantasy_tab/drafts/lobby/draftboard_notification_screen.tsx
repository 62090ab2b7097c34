import { View } from 'react-native';
import { NotificationSettingDefinitions } from '@/constants/notification_settings';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { getUserDraftSettings, selectDraft, updateUserDraftSettings } from '@/state/draft';
import { RetryNotice } from '@/ui/feedback';
import { READING_COLUMN, useLoadWhenMissing } from '@/ui/hooks';
import { SettingsSection, SwitchItem } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

type Tag = 'allow_pn' | 'mention_pn';

const SWITCHES = NotificationSettingDefinitions.filter(({ type }) => type === 'draft');

/** Of what a draft may tell the user while they are elsewhere. */
export function DraftboardNotificationScreen({ draftId }: { draftId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => selectDraft(state, draftId)?.user_settings);
  const { hasFailed, retry } = useLoadWhenMissing(`draft notifications ${draftId}`, (dispatch) =>
    dispatch(getUserDraftSettings(draftId)),
  );

  const change = async (tag: Tag, isOn: boolean) => {
    if (!held) return;
    const next = { ...held, [tag]: isOn };
    showReasonIfFailed(
      await dispatch(updateUserDraftSettings(draftId, next.allow_pn, next.mention_pn)),
    );
  };
  return (
    <View style={styles.screen}>
      <DefaultHeader.Component
        backgroundColor={backgroundBase}
        leftContent={<DefaultHeader.AutoBackButton navigation={navigation} />}
        title="Draft Notifications"
      />
      <View style={styles.content}>
        {hasFailed && !held && (
          <RetryNotice onPress={retry} text="The settings didn’t load. Tap to try again." />
        )}
        <SettingsSection title="Draft Notification Settings">
          {SWITCHES.map(({ name, pushTag, description }, index) => (
            <SwitchItem
              description={description}
              // The other one is sent along, so it has to be known. A silent draft tells nothing.
              disabled={!held || (pushTag !== 'allow_pn' && !held.allow_pn)}
              index={index}
              key={pushTag}
              onValueChange={(isOn) => change(pushTag as Tag, isOn)}
              title={name}
              value={!!held?.[pushTag as Tag]}
            />
          ))}
        </SettingsSection>
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundBase },
  content: { ...READING_COLUMN },
}));
