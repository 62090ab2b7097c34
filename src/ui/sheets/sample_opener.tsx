import { type ComponentType, useState } from 'react';
import { OutlineButton } from '../buttons';

export interface Opened {
  isVisible: boolean;
  onClose: () => void;
}

/** For samples: a button that opens a sheet whose owner holds whether it shows. */
export function Opener({ text, sheet: Sheet }: { text: string; sheet: ComponentType<Opened> }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <OutlineButton height={44} onPress={() => setIsVisible(true)} text={text} />
      <Sheet isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </>
  );
}
