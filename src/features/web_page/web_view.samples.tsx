/*
 * Shows the web view with HTML of its own in place of an address. The injected script fills the
 * empty heading, the button posts a message that appears as a toast, and the link goes to
 * `refuse`, which shows its address and returns false.
 */
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { WebView } from '@/platform/web_view';
import type { Samples } from '@/ui/samples';

const html = `<meta name="viewport" content="width=device-width">
<body style="font-family: sans-serif"><h3></h3><a href="/rules">A link</a>
<button onclick="ReactNativeWebView.postMessage('Hello from the page')">A message</button>`;

function refuse(url: string) {
  showToast({ text: url });
  return false;
}

export const samples: Samples = {
  'A page of our own': () => (
    <View style={{ height: 140 }}>
      <WebView
        injectedJavaScript="document.querySelector('h3').textContent = 'Written by the app'"
        label="Sample page"
        onMessage={(text) => showToast({ text })}
        onShouldStartLoad={refuse}
        source={{ html, baseUrl: 'https://example.com/' }}
      />
    </View>
  ),
};
