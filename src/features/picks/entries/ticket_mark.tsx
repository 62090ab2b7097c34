import { Path, Svg } from '@/ui/svg';

interface TicketMarkProps {
  color: string;
  /** Crossed out: its pick doesn't count. */
  isCanceled?: boolean;
  width?: number;
}

const TICKET =
  'M2 0H18a2 2 0 0 1 2 2V4.2a1.9 1.9 0 0 0 0 3.6V10a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V7.8a1.9 1.9 0 0 0 0-3.6V2a2 2 0 0 1 2-2Z';
/** Cut out of it. */
const STUB = 'M13 1.6h1.4v2H13ZM13 5h1.4v2H13ZM13 8.4h1.4v2H13Z';
const CROSS =
  'M7.2 3.2 10 6 7.2 8.8 8.2 9.8 11 7 13.8 9.8 14.8 8.8 12 6 14.8 3.2 13.8 2.2 11 5 8.2 2.2Z';

/** A pick as a ticket, in the colour of its result. */
export const TicketMark = ({ color, isCanceled, width = 20 }: TicketMarkProps) => (
  <Svg height={0.6 * width} viewBox="0 0 20 12" width={width}>
    <Path d={`${TICKET}${isCanceled ? CROSS : STUB}`} fill={color} fillRule="evenodd" />
  </Svg>
);
