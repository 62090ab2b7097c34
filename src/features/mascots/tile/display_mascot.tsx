import { GridMascot } from './grid_mascot';
import { ListMascot } from './list_mascot';
import type { DisplayMascotProps } from './tile';

/** One mascot among others: a card in a grid, or a row with the buttons that act on it. */
export const DisplayMascot = ({
  type,
  ...props
}: DisplayMascotProps & { type: 'grid' | 'list' }) =>
  type === 'grid' ? <GridMascot {...props} /> : <ListMascot {...props} />;
