import type { IconName } from './icon_font';

/** A colour, or two that blend from top to bottom. */
export type Paint = string | readonly [top: string, bottom: string];

export type Shape =
  | { kind: 'area'; path: string; paint: Paint; opacity?: number }
  | { kind: 'line'; path: string; color: string; width: number; opacity?: number }
  | {
      kind: 'text';
      text: string;
      isIcon: boolean;
      x: number;
      y: number;
      size: number;
      color: string;
    }
  | { kind: 'group'; transform: string; shapes: readonly Shape[]; opacity?: number };

interface Sized {
  /** In points, where the screen asks for no other size. */
  width: number;
  height: number;
}

export interface IconPicture extends Sized {
  icon: IconName;
  color: string;
}

export interface Drawing extends Sized {
  /** The width and height in which the shapes are measured. */
  grid: readonly [width: number, height: number];
  shapes: readonly Shape[];
}

/** A picture that ships with the app: plain data, drawn by `Picture`. */
export type PackagedPicture = IconPicture | Drawing;

export type Catalogue = Readonly<Record<string, PackagedPicture>>;
