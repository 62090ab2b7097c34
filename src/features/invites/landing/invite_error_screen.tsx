import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clearReferringBranchData } from '@/state/branch';
import type { InviteMetadata } from '@/state/invite';
import { GradientButton } from '@/ui/buttons';
import { GradientImageTile } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, redesignDarkTheme } from '@/ui/theme';
import { getErrorMessage } from '@/utils/error_messages';
import { describeInvitation } from './describe_invitation';
import { InvitationCard } from './invitation_card';
import { findInvitationKind } from './kinds';

interface Props {
  errors?: string[];
  onClose?: () => void;
  dismissText?: string;
}

/** Says why an invitation could not be taken up. It stays pending until this is dismissed. */
export function InviteErrorScreen({ errors, onClose, dismissText = 'DISMISS' }: Props) {
  const dispatch = useAppDispatch();
  const link = useAppSelector((state) => state.branch.referringParams);
  const kind = findInvitationKind(link);
  const told = link as InviteMetadata;
  const dismiss = () => {
    dispatch(clearReferringBranchData());
    onClose?.();
  };

  const message = (
    <AppText role="alert" style={styles.message}>
      {getErrorMessage('invite', errors?.[0]) ?? 'Sorry, there was an error.'}
    </AppText>
  );

  return (
    <View style={styles.screen}>
      <GradientImageTile width={72} />
      {kind ? (
        <InvitationCard
          {...describeInvitation(kind, told)}
          avatar={told.avatar}
          kind={kind}
          sport={told.sport}
        >
          {message}
        </InvitationCard>
      ) : (
        message
      )}
      <GradientButton onPress={dismiss} style={styles.button} text={dismissText} type="dark" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    padding: 24,
    backgroundColor: redesignDarkTheme.backgroundDark,
  },
  message: { ...Fonts.Styles.Title, textAlign: 'center', color: ColorsV2.LOL_RED },
  button: { width: '100%', maxWidth: 320 },
});
