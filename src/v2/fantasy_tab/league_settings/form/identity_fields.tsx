import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PhotoButton } from '@/features/photo_upload/photo_button';
import { Field, FieldGroup } from '@/ui/inputs';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** How wide the picture beside a name is. */
export const IDENTITY_PICTURE = 72;
/** With fewer characters left, the name's room is counted. */
const NEARLY_FULL = 10;

interface IdentityFieldsProps {
  picture: ReactNode;
  /** What a press on the picture does. */
  pictureLabel: string;
  isUploading?: boolean;
  onPressPicture: () => void;
  /** What the name is called. */
  title: string;
  name: string;
  /** What stands in its place while there is none. */
  placeholder?: string;
  longest: number;
  /** Said of a name that is too long. */
  tooLong: string;
  onChangeName: (name: string) => void;
}

/** What a league or a team is known by, to change: its picture and its name. */
export function IdentityFields({ title, name, longest, ...props }: IdentityFieldsProps) {
  const styles = themed.useThemedStyles();
  const { length } = name.trim();
  const isTooLong = length > longest;
  return (
    <View style={styles.row}>
      <PhotoButton
        isUploading={props.isUploading}
        label={props.pictureLabel}
        onPress={props.onPressPicture}
      >
        {props.picture}
      </PhotoButton>
      <View style={styles.texts}>
        <FieldGroup title={title}>
          <Field
            accessibilityLabel={title}
            autoFocus={false}
            error={isTooLong ? props.tooLong : undefined}
            onChangeText={props.onChangeName}
            placeholder={props.placeholder}
            value={name}
          />
        </FieldGroup>
        {length >= longest - NEARLY_FULL && (
          <AppText style={[styles.count, isTooLong && styles.tooLong]}>
            {`${length} / ${longest}`}
          </AppText>
        )}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  count: { ...Fonts.Styles.Body3, textAlign: 'right', color: theme.secondaryText },
  tooLong: { color: theme.salmon },
}));
