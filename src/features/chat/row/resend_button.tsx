import { useEffect, useState } from 'react';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

const HIDDEN_FOR = 750;

/** Steps aside after a press, so that a second one can't follow at once. */
export function ResendButton({ onPress }: { onPress: () => void }) {
  const styles = themed.useThemedStyles();
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    if (!isHidden) return;
    const timer = setTimeout(setIsHidden, HIDDEN_FOR, false);
    return () => clearTimeout(timer);
  }, [isHidden]);
  if (isHidden) return null;

  function resend() {
    setIsHidden(true);
    onPress();
  }

  return (
    <Touchable hitSlop={12} onPress={resend} style={styles.pill}>
      <Icon color={styles.text.color} name="alert-circle" size={14} />
      <AppText style={styles.text}>Resend?</AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  pill: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: `${theme.red}88`,
  },
  text: { fontFamily: Fonts.INTER_SEMIBOLD, fontSize: 10, color: theme.white },
}));
