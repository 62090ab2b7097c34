import { type Ref, use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { toElementStyle, VIEW_STYLE } from './element_style.web';

type BareViewProps = ViewProps & { ref?: Ref<View> };

const PLAIN_PROPS = new Set(['aria-hidden', 'children', 'style', 'testID']);

function isPlain(props: BareViewProps): boolean {
  for (const name in props) if (!PLAIN_PROPS.has(name)) return false;
  return true;
}

/** The library’s view is ready to be measured and touched: this is the same element alone. */
export function BareView(props: BareViewProps) {
  'use no memo'; // It is drawn only when its props are new, so a cache would never be hit.
  if (!isPlain(props)) return <View {...props} />;
  const isInText = use(IsInText);
  return (
    <div
      {...toElementStyle([VIEW_STYLE, isInText && styles.inText, props.style])}
      aria-hidden={props['aria-hidden'] || undefined}
      data-testid={props.testID}
    >
      {props.children}
    </div>
  );
}

const styles = StyleSheet.create({ inText: { display: 'inline-flex' } as object });
