import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Row } from '@/ui/layout';
import { Fonts } from '@/ui/theme';

/** A strip between header and board. */
export function BannerRow(props: { backgroundColor: string; children: ReactNode }) {
  const { backgroundColor, children } = props;
  return <Row style={[styles.banner, { backgroundColor }]}>{children}</Row>;
}

const styles = StyleSheet.create({
  banner: { minHeight: 48, gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  text: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 14, flex: 1 },
});

export const bannerText = styles.text;
