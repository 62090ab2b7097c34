import { StyleSheet } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { counted } from '@/utils/text';
import { InvitationTarget } from './invitation_card';
import type { Invited } from './use_invited';

/** To a squad, or to nothing but the picks. Either may bring a promotion along. */
export function PicksInvitation({ invited }: { invited: Invited }) {
  const { name, avatar, sentence, memberCount, told, promo } = invited;
  return (
    <>
      <Picture size={200} source={picksImages.squad_welcome} />
      {!!promo && <AppText style={styles.promo}>{promo.toUpperCase()}</AppText>}
      <AppText role="heading" style={styles.heading}>
        You've been invited
      </AppText>
      {!!told.league_id && (
        <>
          <AppText style={styles.sentence}>{sentence}</AppText>
          <InvitationTarget
            avatar={avatar}
            description={`VUZER Squad • ${counted(memberCount ?? '-', 'member')}`}
            kind="picks"
            name={name}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  promo: {
    ...Fonts.Styles.Menu,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    overflow: 'hidden',
    color: ColorsV2.APP_NAVY,
    backgroundColor: ColorsV2.APP_MINT,
  },
  heading: { ...Fonts.Styles.H4, color: '#ffffff' },
  sentence: { ...Fonts.Styles.Body1, lineHeight: 23, textAlign: 'center', color: '#ffffff' },
});
