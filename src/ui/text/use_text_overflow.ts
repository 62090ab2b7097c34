import type { TextProps } from 'react-native';

/** The events of a text that tell when it needs more lines than it may have. */
export function useTextOverflow(numberOfLines: number, onOverflow: () => void): TextProps {
  return {
    onTextLayout: ({ nativeEvent }) => {
      if (nativeEvent.lines.length > numberOfLines) onOverflow();
    },
  };
}
