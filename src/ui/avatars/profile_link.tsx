import { CommonActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Touchable } from '../buttons';

interface ProfileLinkProps {
  userId: string;
  name: string;
  onOpen?: () => void;
  children: ReactNode;
}

/** Leads to somebody's profile. The kit stands above the navigation, so it names the whole way. */
export function ProfileLink({ userId, name, onOpen, children }: ProfileLinkProps) {
  const navigation = useNavigation();
  function open() {
    onOpen?.();
    const inner = { screen: 'UserProfileScreen', params: { userId } };
    navigation.dispatch(CommonActions.navigate('ProfileModal', inner));
  }
  return (
    <Touchable accessibilityLabel={`${name} profile`.trim()} onPress={open}>
      {children}
    </Touchable>
  );
}
