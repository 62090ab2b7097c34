import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PackagedPicture } from '@/assets';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface MethodRowProps {
  picture: PackagedPicture;
  /** Paints an icon of one colour. */
  tint?: string;
  isWide?: boolean;
  title: string;
  /** Stands right after the title. */
  mark?: ReactNode;
  subtitle?: ReactNode;
  /** At the right end. */
  children?: ReactNode;
}

/** What a way to pay looks like, saved or not. */
export function MethodRow({
  picture,
  tint,
  isWide,
  title,
  mark,
  subtitle,
  children,
}: MethodRowProps) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Picture
          source={picture}
          style={isWide ? styles.widePicture : styles.picture}
          tintColor={tint}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <AppText numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          {mark}
        </View>
        {typeof subtitle === 'string' ? (
          <AppText style={styles.subtitle}>{subtitle}</AppText>
        ) : (
          subtitle
        )}
      </View>
      {children}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingVertical: 8 },
  icon: { width: 32, alignItems: 'center' },
  picture: { width: 28, height: 28 },
  widePicture: { width: 32, height: 19 },
  texts: { flexShrink: 1, flexGrow: 1, gap: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.primaryText },
  subtitle: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
