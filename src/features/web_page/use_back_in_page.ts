import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { WebPageReport, WebViewControls } from '@/platform/web_view_types';
import { useDismissRequest } from '@/ui/hooks';

/** The back button goes back within a page, and leaves it only from where it began. */
export function useBackInPage() {
  const page = useRef<WebViewControls>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  useDismissRequest(useIsFocused() && canGoBack, () => page.current?.goBack());
  return { page, followPage: (report?: WebPageReport) => setCanGoBack(!!report?.canGoBack) };
}
