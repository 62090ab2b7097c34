import { useState } from 'react';
import { localFloatiesState } from '@/state/floaties';
import { AppText, type AppTextProps } from '@/ui/text';
import { useFloaties } from './use_floaties';

interface FloatieCounterProps extends Pick<AppTextProps, 'style'> {
  topicId: string;
  /** As last loaded. */
  upvotes?: number | null;
}

/** A topic's upvotes, as they come in. */
export const FloatieCounter = (props: FloatieCounterProps) => (
  <Counter key={props.topicId} {...props} />
);

function Counter({ topicId, upvotes, style }: FloatieCounterProps) {
  const [count, setCount] = useState(() =>
    Math.max(upvotes ?? 0, localFloatiesState[topicId] ?? 0),
  );
  useFloaties(topicId, ({ length }) => setCount((before) => before + length));
  return (
    <AppText numberOfLines={1} style={style}>
      {Math.max(count, upvotes ?? 0) || 'Like!'}
    </AppText>
  );
}
