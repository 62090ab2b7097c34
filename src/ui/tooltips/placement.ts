import { clamp } from '@/utils/numbers';

export interface Size {
  width: number;
  height: number;
}

interface Edges {
  left: number;
  right: number;
}

/** Where a view stands in the window. */
export interface Anchor extends Size {
  x: number;
  y: number;
}

/**
 * A tooltip stays in its anchor's panel, if two of them share the window, and else clear of the camera
 * beside a phone that lies lengthwise.
 */
export function findRoom(anchor: Anchor, window: Size, edges: Edges, isPanel = false): Anchor {
  const { width, height } = window;
  if (!isPanel) return { x: edges.left, y: 0, width: width - edges.left - edges.right, height };
  const isRight = anchor.x + anchor.width / 2 > width / 2;
  return { x: isRight ? width / 2 : 0, y: 0, width: width / 2, height };
}

export const POINTER = { width: 16, height: 8 };

interface BubbleOptions {
  tooltipPosition: 'top' | 'bottom';
  width?: number;
  pointerMargin: number;
  horizontalMargin: number;
}

/** For a bubble of unknown height: one above its anchor is held by its bottom edge. */
export function placeBubble(anchor: Anchor, window: Size, options: BubbleOptions) {
  const { width, pointerMargin, horizontalMargin } = options;
  const isBelow = options.tooltipPosition === 'bottom';
  const edge = isBelow ? 'top' : 'bottom';
  const pointerY = (isBelow ? anchor.y + anchor.height : window.height - anchor.y) + pointerMargin;
  const wanted = Math.max(anchor.x - ((width ?? 0) / 2 + horizontalMargin), 0);
  const left = width ? Math.min(wanted, window.width - width - horizontalMargin) : wanted;
  return {
    bubble: { left, [edge]: pointerY + POINTER.height },
    pointer: { left: anchor.x + (anchor.width - POINTER.width) / 2, [edge]: pointerY },
  };
}

export const TOOLTIP_LOCATION = {
  TOP_RIGHT: 'top_right',
  TOP_LEFT: 'top_left',
  BOTTOM_RIGHT: 'bottom_right',
  BOTTOM_LEFT: 'bottom_left',
} as const;

export interface BoxOptions extends Size {
  /** Where the box goes, seen from its anchor; else to where there is more room. */
  forceLocation?: (typeof TOOLTIP_LOCATION)[keyof typeof TOOLTIP_LOCATION];
  extraTop?: number;
  extraBottom?: number;
  extraLeft?: number;
  extraRight?: number;
}

export const BOX_POINTER = { width: 15, height: 10 };
const EDGE_MARGIN = 10;

/** For a box of known size, which stays inside the window. */
export function placeBox(anchor: Anchor, window: Size, options: BoxOptions) {
  const {
    height,
    forceLocation,
    extraTop = 0,
    extraBottom = 0,
    extraLeft = 0,
    extraRight = 0,
  } = options;
  const width = Math.min(options.width, window.width - 2 * EDGE_MARGIN);
  const isAbove = forceLocation?.startsWith('top') ?? anchor.y >= window.height / 2;
  const reachesLeft = forceLocation?.endsWith('left') ?? anchor.x >= window.width / 2;
  const away = extraTop - extraBottom;
  const pointerTop = isAbove
    ? anchor.y - BOX_POINTER.height - away
    : anchor.y + anchor.height + away;
  // The two overlap by a point, so that no seam shows.
  const top = isAbove ? pointerTop - height + 1 : pointerTop + BOX_POINTER.height - 1;
  const left =
    (reachesLeft ? anchor.x + anchor.width - width + BOX_POINTER.width : anchor.x - anchor.width) +
    extraLeft -
    extraRight;
  return {
    isAbove,
    pointer: { top: pointerTop, left: anchor.x },
    box: {
      width,
      height,
      top: Math.max(top, EDGE_MARGIN),
      left: Math.min(Math.max(left, EDGE_MARGIN), window.width - EDGE_MARGIN - width),
    },
  };
}

export interface PopoverOptions {
  /** The side of its anchor that it takes, whether there is room or not. */
  placement?: 'top' | 'bottom' | 'auto';
  /** The side that "auto" takes if there is room. */
  preferredPlacement: 'top' | 'bottom';
  hasPointer: boolean;
}

const POPOVER_GAP = 6;
const POPOVER_MARGIN = 8;
/** The pointer keeps clear of the rounded corners. */
const CORNER = 12;

/** For content that was measured: centred on its anchor, as far as the window allows. */
export function placePopover(anchor: Anchor, window: Size, size: Size, options: PopoverOptions) {
  const { placement = 'auto', preferredPlacement, hasPointer } = options;
  const gap = POPOVER_GAP + (hasPointer ? POINTER.height : 0);
  const room = { top: anchor.y, bottom: window.height - anchor.y - anchor.height };
  const fits = room[preferredPlacement] >= size.height + gap + POPOVER_MARGIN;
  const roomier = room.top > room.bottom ? 'top' : 'bottom';
  const found = fits ? preferredPlacement : roomier;
  const isAbove = (placement === 'auto' ? found : placement) === 'top';

  const within = (start: number, side: keyof Size) =>
    clamp(start, POPOVER_MARGIN, window[side] - POPOVER_MARGIN - size[side]);
  const middle = anchor.x + anchor.width / 2;
  const left = within(middle - size.width / 2, 'width');
  const top = within(
    isAbove ? anchor.y - gap - size.height : anchor.y + anchor.height + gap,
    'height',
  );
  const lastPointerLeft = left + size.width - CORNER - POINTER.width;
  const pointer = {
    left: clamp(middle - POINTER.width / 2, left + CORNER, lastPointerLeft),
    top: isAbove ? top + size.height : top - POINTER.height,
  };
  return { isAbove, left, top, pointer };
}
