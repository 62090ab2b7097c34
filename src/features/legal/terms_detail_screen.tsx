import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import type { WebViewControls } from '@/platform/web_view_types';
import { getLegalDocument, type LegalArticle, type LegalDocument } from '@/state/legal';
import { OutlineButton } from '@/ui/buttons';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useDismissRequest } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ConsentPage } from './consent_page';
import { SCROLL_TO_BOTTOM } from './document_html';
import { DocumentText } from './document_text';
import { getDocumentNameFromSlug } from './documents';
import { MintButton } from './mint_button';
import { useAcceptance } from './use_acceptance';

interface TermsDetailProps {
  document: LegalDocument;
  leftNavIcon?: 'back' | 'close';
  /** For a step of another screen, which has a header of its own. */
  hideHeader?: boolean;
  hasAgreeButton?: boolean;
  /** Only who has seen the text's end can agree. */
  requireScroll?: boolean;
  onAccept?: () => void;
  /** Takes the place of going back. */
  onClose?: () => void;
}

/** The text of one legal document, perhaps with a button to accept it. */
export function TermsDetailScreen({ document, hasAgreeButton, ...props }: TermsDetailProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const navigation = useAppNavigation();
  const { article, hasFailed, retry } = useArticle(document);
  const { accept, isBusy } = useAcceptance();
  const [hasReachedBottom, setHasReachedBottom] = useState(false);
  const page = useRef<WebViewControls>(null);

  const close = props.onClose ?? (() => navigation.goBack());
  // The list beneath swallows the back button.
  useDismissRequest(useIsFocused() && !props.hideHeader, close);

  const title = getDocumentNameFromSlug(document) || article?.title || '';
  const LeaveButton = DefaultHeader[props.leftNavIcon === 'close' ? 'CloseButton' : 'BackButton'];
  const agree = async () => (await accept([document])) && props.onAccept?.();

  return (
    <ConsentPage
      footer={
        <>
          {props.requireScroll && (
            <OutlineButton
              borderColor={theme.mint}
              disable={!article}
              height={32}
              onPress={() => page.current?.injectJavaScript(SCROLL_TO_BOTTOM)}
              style={styles.scrollButton}
              text="SCROLL TO BOTTOM "
              textStyles={Fonts.Styles.ButtonSmall}
            />
          )}
          {hasAgreeButton && (
            <>
              <AppText style={[styles.note, styles.centred]}>
                By tapping "Agree and Continue" below, you agree that you have read, understand, and
                agree to each set of terms presented, and shall abide by them.
              </AppText>
              <MintButton
                disable={props.requireScroll && !hasReachedBottom}
                loading={isBusy}
                onPress={agree}
                text="AGREE AND CONTINUE"
              />
            </>
          )}
        </>
      }
      headerLeft={<LeaveButton navigation={navigation} onPress={close} />}
      hideHeader={props.hideHeader}
      isFixed
      title={title}
    >
      {hasAgreeButton && (
        <AppText style={styles.note}>Please read the following terms before continuing.</AppText>
      )}
      <View style={styles.rule} />
      {article && (
        <DocumentText
          body={article.body}
          onReachBottom={() => setHasReachedBottom(true)}
          ref={page}
          title={title}
        />
      )}
      {!article && (hasFailed ? <FailedView onRetry={retry} /> : <LoadingView />)}
    </ConsentPage>
  );
}

function useArticle(document: LegalDocument) {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<{ document: LegalDocument; article?: LegalArticle }>();
  const isAnswered = answer?.document === document;

  useEffect(() => {
    if (isAnswered) return;
    let isWanted = true;
    dispatch(getLegalDocument(document)).then((outcome) => {
      if (isWanted) setAnswer({ document, article: outcome.errors ? undefined : outcome.article });
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, document, isAnswered]);

  const article = isAnswered ? answer.article : undefined;
  return { article, hasFailed: isAnswered && !article, retry: () => setAnswer(undefined) };
}

const themed = createThemedStyleSheet((theme) => ({
  note: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
  centred: { textAlign: 'center' },
  rule: { height: StyleSheet.hairlineWidth, marginTop: 12, backgroundColor: theme.gray600 },
  scrollButton: { alignSelf: 'center', borderWidth: 1 },
}));
