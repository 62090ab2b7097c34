/*
 * Frames an account editor: a page with a collapsing title, a SAVE button in its header and the
 * fields below. The caller owns the form and its state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsingTitleScreen, DefaultHeader } from '@/navigation';
import { useUnsavedChanges } from '@/ui/hooks';

interface EditorPageProps {
  title: string;
  form: { loading: boolean; submit: () => void };
  /** Something has been changed. */
  canSave: boolean;
  children: ReactNode;
}

/** A form that changes what the account has. What is typed stays out of session recordings. */
export function EditorPage({ title, form, canSave, children }: EditorPageProps) {
  // The same flag that enables SAVE also tells `useUnsavedChanges` that there is something to
  // lose, so callers should compute it from what has really been changed.
  useUnsavedChanges(canSave);
  return (
    <View style={styles.page} testID="lr-hide">
      <CollapsingTitleScreen
        rightContent={
          <DefaultHeader.TextButton
            disabled={!canSave}
            loading={form.loading}
            onPress={form.submit}
            text="SAVE"
          />
        }
        title={title}
      >
        <View style={styles.form}>{children}</View>
      </CollapsingTitleScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { gap: 24, paddingHorizontal: 16, paddingTop: 8 },
});
