import type { TextProps } from 'react-native';
import type { OnTextOverflow } from './text_overflow';

/** The events of a text that tell when it needs more lines than it may have. */
export function useTextOverflow(numberOfLines: number, onOverflow: OnTextOverflow): TextProps {
  return {
    onTextLayout: ({ nativeEvent }) => {
      if (nativeEvent.lines.length > numberOfLines) onOverflow(1);
    },
  };
}
