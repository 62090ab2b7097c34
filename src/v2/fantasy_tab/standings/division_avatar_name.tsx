/*
 * Draws a division's round picture with its name beside it, and lets the picture be replaced when
 * editing is allowed. Name and picture come from the league's metadata under keys numbered by
 * division. A new upload goes into local state and to the host's callback, so it shows at once
 * without waiting for the metadata to change. The upload hook lives in a wrapper that is mounted
 * only for editable pictures.
 */
import { type ReactNode, useState } from 'react';
import { usePhotoUpload } from '@/features/photo_upload';
import { PhotoButton } from '@/features/photo_upload/photo_button';
import { getDivisionDefaultAvatar } from '@/rules/league';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../hooks';

/**
 * Maps the colour names that `getDivisionDefaultAvatar` gives to colours of the theme. The keys
 * must match its spelling exactly, "fuscia" included.
 */
const COLORS = {
  black: 'black',
  blue: 'blue',
  fuscia: 'lilac',
  green: 'green',
  grey: 'gray400',
  orange: 'orange',
  pink: 'pink',
  purple: 'purple',
  red: 'red',
  teal: 'mint',
} as const;

const PHOTO_SIDE = 200;

interface DivisionPhotoProps {
  label: string;
  onPhoto: (address: string) => void;
  children: ReactNode;
}

function DivisionPhoto({ label, onPhoto, children }: DivisionPhotoProps) {
  const { choosePhoto, isUploading } = usePhotoUpload(PHOTO_SIDE);
  const change = async () => {
    const address = await choosePhoto();
    // Without an address there is nothing to show or save, so the present picture stays.
    if (address) onPhoto(address);
  };
  return (
    <PhotoButton badgeSize={20} isUploading={isUploading} label={label} onPress={change}>
      {children}
    </PhotoButton>
  );
}

interface DivisionAvatarNameProps {
  leagueId: string;
  /** From 1. */
  divisionNumber: number;
  avatarWidth?: number;
  /**
   * Also drops the row's padding and gap, so that the bare picture can sit in a tighter layout.
   */
  hideDivisionName?: boolean;
  /** A press on the picture uploads another; the host saves it. */
  allowEditAvatar?: boolean;
  onUpdateAvatarUrl?: (address: string) => void;
}

/** A division's picture and name; without a picture, a shield in a colour that follows the name. */
export function DivisionAvatarName({
  leagueId,
  divisionNumber,
  avatarWidth = 40,
  hideDivisionName,
  allowEditAvatar,
  onUpdateAvatarUrl,
}: DivisionAvatarNameProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const metadata = useLeagueValue(leagueId, (league) => league?.metadata);
  const [uploaded, setUploaded] = useState<string>();
  const name = metadata?.[`division_${divisionNumber}`];
  // An empty name counts as none: division 2 then reads "Division 2".
  const shownName = name || `Division ${divisionNumber}`;
  // The upload wins over the metadata for as long as the component stays mounted.
  const source = uploaded ?? metadata?.[`division_${divisionNumber}_avatar`];
  // A nameless division takes teal, which the theme calls mint.
  const shieldColor = theme[COLORS[name ? getDivisionDefaultAvatar(name) : 'teal']];
  // Half the width as radius makes a circle: 40 wide gives a radius of 20, with a shield of 22
  // inside. The shield's colour fills it only when there is no picture to load.
  const circle = {
    width: avatarWidth,
    height: avatarWidth,
    borderRadius: avatarWidth / 2,
    backgroundColor: source ? theme.backgroundCard : shieldColor,
  };
  // Saving is left to the host; without its callback the change lasts only in this component.
  const update = (address: string) => {
    setUploaded(address);
    onUpdateAvatarUrl?.(address);
  };

  const picture = (
    <Center style={[styles.circle, circle]}>
      <Picture
        fallback={
          <Icon color={getLabelColor(shieldColor)} name="shield" size={avatarWidth * 0.55} />
        }
        size={avatarWidth}
        source={source}
      />
    </Center>
  );
  return (
    <Row style={!hideDivisionName && styles.row}>
      {allowEditAvatar ? (
        <DivisionPhoto label={`Change the picture of ${shownName}`} onPhoto={update}>
          {picture}
        </DivisionPhoto>
      ) : (
        picture
      )}
      {!hideDivisionName && (
        <AppText numberOfLines={2} role="heading" style={styles.name}>
          {shownName}
        </AppText>
      )}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  circle: { overflow: 'hidden' },
  name: { ...Fonts.Styles.Subhead, flex: 1, color: theme.primaryText },
}));
