interface WithWeek {
  settings?: Readonly<{ leg?: number }>;
}

/** The week that a league is in. Before it has one it is in its sport's, and before that in the first. */
export const getPresentWeek = (league?: WithWeek, calendar?: { leg?: number }): number =>
  league?.settings?.leg || calendar?.leg || 1;
