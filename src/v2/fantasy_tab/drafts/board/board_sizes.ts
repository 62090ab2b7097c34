import type { DraftType } from '@/rules/draft';

export const CELL_HEIGHT = 50;
/** Beside the columns, and above the first row. */
export const BOARD_MARGIN = 5;

export const getCellWidth = (type: DraftType) => (type === 'auction' ? 98 : 84);
export const getHeadHeight = (type: DraftType) => (type === 'auction' ? 44 : 30);
