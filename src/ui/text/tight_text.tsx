import { StyleSheet, View } from 'react-native';
import { AppText, type AppTextProps } from './app_text';

interface TightTextProps extends Pick<AppTextProps, 'color' | 'role' | 'style' | 'screenShrink'> {
  children: string;
  /** Stands before it in the same line, in a look of its own, but not of another size. */
  lead?: Pick<AppTextProps, 'color' | 'style'> & { text: string };
}

/** What tells the teams of one owner apart. */
const NUMBER = / #\d+$/;

/**
 * A name in a place that can't grow, such as a row or a card. All of a list have one size: a name that
 * is too long ends in "…", but keeps its number. Only what the user has enlarged shrinks first, to its
 * designed size.
 */
export function TightText({ children, lead, style, ...look }: TightTextProps) {
  const number = NUMBER.exec(children)?.[0];
  if (number)
    return (
      <View style={styles.numbered}>
        <TightText {...look} lead={lead} style={[style, styles.name]}>
          {children.slice(0, -number.length)}
        </TightText>
        <AppText {...look} mayEnd numberOfLines={1} style={[style, styles.number]}>
          {number.replace(' ', '\u00a0')}
        </AppText>
      </View>
    );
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
  numbered: { flexDirection: 'row', flexShrink: 1, maxWidth: '100%' },
  name: { flexShrink: 1 },
  number: { flexShrink: 0 },
});
