import { StyleSheet } from 'react-native';
import { ColorsV2, Fonts } from '@/ui/theme';

/** What all pages of the shop have in common: they are white, and written in navy. */
export const shopStyles = StyleSheet.create({
  title: { ...Fonts.Styles.H4, color: ColorsV2.APP_NAVY },
  text: { ...Fonts.Styles.Body2, color: ColorsV2.APP_GREY_500 },
});
