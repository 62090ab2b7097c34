import type { ReactNode } from 'react';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';

interface LinkWordsProps {
  color?: string;
  isUnderlined?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Words in a sentence that lead somewhere. */
export function LinkWords({ color, isUnderlined, onPress, children }: LinkWordsProps) {
  const { mint } = useAppTheme();
  return (
    <AppText
      color={color ?? mint}
      inheritStyles
      onPress={onPress}
      role="link"
      style={isUnderlined && { textDecorationLine: 'underline' }}
    >
      {children}
    </AppText>
  );
}
