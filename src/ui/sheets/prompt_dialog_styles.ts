import { StyleSheet } from 'react-native';

/** For screens that draw a dialog of their own which asks for one line of text. */
export const PromptDialogStyles = StyleSheet.create({
  dialog: { flex: 1, alignItems: 'center' },
  dialogOverlay: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  dialogContent: {
    width: 300,
    marginTop: 150,
    borderRadius: 5,
    borderWidth: 1,
    elevation: 5,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  dialogTitle: { borderBottomWidth: 1, paddingVertical: 10, paddingHorizontal: 15 },
  dialogTitleText: { fontSize: 18, fontWeight: '600' },
  dialogBody: { paddingHorizontal: 10 },
  dialogInput: { height: 50, fontSize: 18 },
  dialogFooter: { borderTopWidth: 1, flexDirection: 'row' },
  dialogAction: { flex: 1, padding: 15 },
  dialogActionText: { fontSize: 18, textAlign: 'center', color: '#006dbf' },
});
