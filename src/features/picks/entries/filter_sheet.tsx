import type { ReactNode } from 'react';
import { GradientButton } from '@/ui/buttons';
import { SheetCard } from '@/ui/sheets';
import { useAppTheme } from '@/ui/theme';

interface FilterSheetProps {
  title: string;
  onClose: () => void;
  onApply: () => void;
  /** After the words of the button. */
  count?: number;
  hideButton?: boolean;
  children: ReactNode;
}

/** A sheet in which a list is narrowed; nothing is changed before its button is pressed. */
export function FilterSheet({
  title,
  onClose,
  onApply,
  count = 0,
  hideButton,
  children,
}: FilterSheetProps) {
  const { gradients } = useAppTheme();
  const apply = () => {
    onApply();
    onClose();
  };
  const button = (
    <GradientButton
      gradient={gradients.lilac}
      height={48}
      onPress={apply}
      text={count > 0 ? `SEE RESULTS (${count})` : 'SEE RESULTS'}
    />
  );
  return (
    <SheetCard footer={!hideButton && button} onClose={onClose} title={title}>
      {children}
    </SheetCard>
  );
}
