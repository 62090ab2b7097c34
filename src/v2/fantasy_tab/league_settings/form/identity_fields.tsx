import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Field, FieldGroup } from '@/ui/inputs';
import { Center } from '@/ui/layout';
import { CenteredLoader } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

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
  longest: number;
  /** Said of a name that is too long. */
  tooLong: string;
  onChangeName: (name: string) => void;
}

/** What a league or a team is known by, to change: its picture and its name. */
export function IdentityFields({ title, name, longest, ...props }: IdentityFieldsProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const { length } = name.trim();
  const isTooLong = length > longest;
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={props.pictureLabel}
        disabled={props.isUploading}
        onPress={props.onPressPicture}
      >
        {props.picture}
        <Center style={styles.badge}>
          {props.isUploading ? (
            <CenteredLoader />
          ) : (
            <Icon color={primaryText} name="camera" size={16} />
          )}
        </Center>
      </Touchable>
      <View style={styles.texts}>
        <FieldGroup title={title}>
          <Field
            accessibilityLabel={title}
            autoFocus={false}
            error={isTooLong ? props.tooLong : undefined}
            onChangeText={props.onChangeName}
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
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: theme.backgroundDark,
    backgroundColor: theme.gray600,
  },
  texts: { flex: 1, gap: 4 },
  count: { ...Fonts.Styles.Body3, textAlign: 'right', color: theme.secondaryText },
  tooLong: { color: theme.salmon },
}));
