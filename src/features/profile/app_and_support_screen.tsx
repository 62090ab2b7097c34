import { getAppStoreUrl } from '@/core/config';
import { showToast } from '@/core/message_bus';
import { openExternalLink } from '@/core/prompts';
import { openCSConversationMessenger, presentIntercomHelpCenter } from '@/core/support';
import { AccountPage, ActionMark, SettingsItem, SettingsSection } from '@/features/account';
import { copyToClipboard } from '@/platform/clipboard';
import { getAppVersion } from '@/platform/device_info';

/** Support asks for it. */
async function copyVersion() {
  if (await copyToClipboard(getAppVersion())) showToast({ text: 'Version copied' });
}

export function AppAndSupportScreen() {
  return (
    <AccountPage title="App & Support">
      <SettingsSection title="Support">
        <SettingsItem
          description="Answers to common questions"
          icon="book-outline"
          name="Help Center"
          onPress={presentIntercomHelpCenter}
        />
        <SettingsItem
          description="Write to our team"
          icon="chatbubbles-outline"
          name="Contact Support"
          onPress={() => openCSConversationMessenger('AppAndSupportScreen')}
        />
      </SettingsSection>
      <SettingsSection title="App">
        <SettingsItem
          description="Tell others what you think"
          icon="star-outline"
          name="Rate Tavolen"
          onPress={() => openExternalLink(getAppStoreUrl(), { useClipboardOnFailure: true })}
          rightIcon={<ActionMark icon="open-outline" />}
        />
        <SettingsItem
          description={getAppVersion()}
          icon="information-circle-outline"
          name="Version"
          onPress={copyVersion}
          rightIcon={<ActionMark icon="copy-outline" />}
        />
      </SettingsSection>
    </AccountPage>
  );
}
