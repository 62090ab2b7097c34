import { createNavigatorFactory, useNavigationBuilder } from '@react-navigation/native';
import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLIPPED } from '@/ui/layout';
import { FocusArea } from '../sight/focus_area';
import { PersistentModalRouter } from './persistent_modal_router';
import { LEAGUE_HEADER_HEIGHT } from './sizes';

const IsModalInFront = createContext(false);

/** Unlike its focus, this holds also while another screen covers both routes. */
export const useIsModalInFront = () => use(IsModalInFront);

const IsUnderModal = createContext(false);

/** It is seen beside the modal, though it hasn't the focus. */
export const useIsUnderModal = () => use(IsUnderModal);

function Navigator({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(PersistentModalRouter, {
    children,
  });
  const [screen, modal] = state.routes;
  return (
    <NavigationContent>
      <View style={styles.screen}>
        <FocusArea isActive={state.index === 0} testID={`route:${screen.name}`}>
          <IsUnderModal value={state.index > 0}>{descriptors[screen.key].render()}</IsUnderModal>
        </FocusArea>
      </View>
      <View style={styles.modal}>
        <IsModalInFront value={state.index > 0}>{descriptors[modal.key].render()}</IsModalInFront>
      </View>
    </NavigationContent>
  );
}

/** Draws its first route, and its second over it: that one moves out of the way by itself. */
export const PersistentModalNavigator: typeof Navigator =
  createNavigatorFactory(Navigator)().Navigator;

const styles = StyleSheet.create({
  // Its lists end above what is left of the modal.
  screen: { flex: 1, marginBottom: LEAGUE_HEADER_HEIGHT },
  modal: { ...StyleSheet.absoluteFill, zIndex: 10, overflow: CLIPPED, pointerEvents: 'box-none' },
});
