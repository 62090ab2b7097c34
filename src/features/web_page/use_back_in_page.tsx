import { useRef, useState } from 'react';
import type { WebPageReport, WebViewControls } from '@/platform/web_view_types';
import { AndroidBackHandler } from '@/ui/layout';

/** The back button goes back within a page, and leaves it only from where it began. Draw `backHandler`. */
export function useBackInPage() {
  const page = useRef<WebViewControls>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  return {
    page,
    followPage: (report?: WebPageReport) => setCanGoBack(!!report?.canGoBack),
    // A page of the support service stands outside of all screens.
    backHandler: (
      <AndroidBackHandler
        handleBack={canGoBack}
        name="web-page"
        onBackTriggered={() => page.current?.goBack()}
      />
    ),
  };
}
