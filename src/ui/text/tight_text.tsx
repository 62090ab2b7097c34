import { AppText, type AppTextProps } from './app_text';
import { AutoShrinkText } from './auto_shrink_text';
import { useTextScale } from './use_text_size';

interface TightTextProps extends Pick<AppTextProps, 'color' | 'role' | 'style' | 'screenShrink'> {
  children: string;
  /** Stands before it in the same line, in a look of its own, but not of another size. */
  lead?: Pick<AppTextProps, 'color' | 'style'> & { text: string };
}

/** Smaller, a name would be hard to read. */
const SMALLEST = 0.6;

/**
 * One line in a place that can't grow, such as a name in a row or a card. A text that the user has
 * enlarged shrinks before it is cut; at its designed size it is a plain one, which costs no measuring.
 */
export function TightText({ children, color, lead, role, style, screenShrink }: TightTextProps) {
  const isEnlarged = useTextScale() > 1;
  const content = lead ? (
    <>
      <AppText color={lead.color} inheritStyles style={lead.style}>
        {lead.text}
      </AppText>
      {children}
    </>
  ) : (
    children
  );
  if (!isEnlarged)
    return (
      <AppText
        color={color}
        role={role}
        style={style}
        screenShrink={screenShrink}
        numberOfLines={1}
      >
        {content}
      </AppText>
    );
  return (
    <AutoShrinkText
      key={`${lead?.text ?? ''}${children}`}
      minimumScale={SMALLEST}
      role={role}
      style={[style, !!color && { color }]}
      text={content}
    />
  );
}
