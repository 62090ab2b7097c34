/*
 * Builds, once at load, the button and message styles that several views share, in the colours of
 * the redesign palette. The theme is read at import and not through a hook, so these styles do not
 * follow a theme that a provider supplies.
 */
import { StyleSheet } from 'react-native';
import { Fonts } from './fonts';
import { redesignDarkTheme as theme } from './redesign_theme';

const answer = { minHeight: 40, minWidth: 96, borderRadius: 20, paddingHorizontal: 20 };
/**
 * Only the left border has a width, so each message shows its tone as a coloured bar on that side.
 */
const notice = { padding: 12, gap: 4, borderRadius: 8, borderLeftWidth: 3 };
const noticeText = { ...Fonts.Styles.Body2, lineHeight: 20 };

/** Looks that several views of the kit, and screens, have in common. */
export const Styles = {
  ...StyleSheet.create({
    acceptButton: { ...answer, backgroundColor: theme.mint },
    acceptButtonText: { ...Fonts.Styles.TextCtaLarge, color: theme.dark },
    cancelButton: { ...answer, backgroundColor: theme.gray600 },
    cancelButtonText: { ...Fonts.Styles.TextCtaLarge, color: theme.gray200 },
  }),
  validationStyles: StyleSheet.create({
    errorContainer: { ...notice, borderLeftColor: theme.salmon },
    errorText: { ...noticeText, color: theme.salmon },
    confirmationContainer: { ...notice, borderLeftColor: theme.green },
    confirmationText: { ...noticeText, color: theme.green },
    warningContainer: { ...notice, borderLeftColor: theme.yellow },
    warningText: { ...noticeText, color: theme.yellow },
  }),
};
