import { StyleSheet, View } from 'react-native';
import { AppText, type AppTextProps } from './app_text';

interface TightTextProps extends Pick<AppTextProps, 'color' | 'role' | 'style' | 'screenShrink'> {
  children: string;
  /** Stands before it in the same line, in a look of its own, but not of another size. */
  lead?: Pick<AppTextProps, 'color' | 'style'> & { text: string };
  /** Stands after it in the same line and look, and is always whole. */
  tail?: string;
}

/** What tells the teams of one owner apart. */
const NUMBER = / #\d+$/;

const PLACES = { right: 'flex-end', center: 'center' } as const;

/**
 * A name in a place that can't grow, such as a row or a card. All of a list have one size: a name that
 * is too long ends in "…", but keeps its number. Only what the user has enlarged shrinks first, to its
 * designed size.
 */
export function TightText({ children, lead, tail = '', style, ...look }: TightTextProps) {
  const number = NUMBER.exec(children)?.[0] ?? '';
  if (number || tail) {
    // The line as a whole takes the room that a name alone would.
    const { flex, ...text } = StyleSheet.flatten(style) ?? {};
    const justifyContent = PLACES[text.textAlign as keyof typeof PLACES];
    return (
      <View style={[styles.line, { flex, justifyContent }]}>
        <TightText {...look} lead={lead} style={[text, styles.name]}>
          {children.slice(0, children.length - number.length)}
        </TightText>
        <AppText {...look} mayEnd numberOfLines={1} style={[text, styles.tail]}>
          {`${number}${tail}`.replace(' ', '\u00a0')}
        </AppText>
      </View>
    );
  }
  return (
    <AppText {...look} mayEnd numberOfLines={1} style={style}>
      {lead ? (
        <>
          <AppText color={lead.color} inheritStyles style={lead.style}>
            {lead.text}
          </AppText>
          {children}
        </>
      ) : (
        children
      )}
    </AppText>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexShrink: 1, maxWidth: '100%' },
  name: { flexShrink: 1 },
  tail: { flexShrink: 0 },
});
