import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FlatButton, type FlatButtonProps } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { type Theme, useAppTheme } from '@/ui/theme';
import type { DecisionName, Decisions } from './use_decisions';

const HEIGHT = 48;

const outlined = (color: string) => ({ borderColor: color, textColor: color, loadingColor: color });

const LOOKS = {
  solid: ({ gray600 }) => ({ backgroundColor: gray600 }),
  mint: ({ mint }) => ({ backgroundColor: mint }),
  green: ({ green }) => ({ backgroundColor: green }),
  outline: ({ white }) => outlined(white),
  mintOutline: ({ mint }) => outlined(mint),
} satisfies Record<string, (theme: Theme) => Partial<FlatButtonProps>>;

interface Face {
  text: string;
  look: keyof typeof LOOKS;
  /** It takes its corners from a `JoinedButtons`. */
  isJoined?: boolean;
}

/** The buttons of one row share its width evenly. */
export function OfferButton({
  look,
  isJoined,
  ...button
}: Face & Pick<FlatButtonProps, 'onPress' | 'loading'>) {
  return (
    <FlatButton
      {...LOOKS[look](useAppTheme())}
      {...button}
      borderRadius={isJoined ? 0 : HEIGHT / 2}
      height={HEIGHT}
      style={styles.button}
      textSize={14}
    />
  );
}

export const DecisionButton = ({
  decisions,
  name,
  ...face
}: Face & { decisions: Decisions; name: DecisionName }) => (
  <OfferButton
    {...face}
    loading={decisions.running === name}
    onPress={() => decisions.decide(name)}
  />
);

/** Two buttons as the halves of one pill. */
export const JoinedButtons = ({ children }: { children: ReactNode }) => (
  <Row style={styles.joined}>{children}</Row>
);

const styles = StyleSheet.create({
  button: { flexBasis: 0, paddingHorizontal: 6 },
  joined: { flex: 2.2, gap: 1, borderRadius: HEIGHT / 2, overflow: 'hidden' },
});
