/** What a friend reads, wherever the code is sent. */
export const composeReferral = (code: string, link: string): string =>
  `Join VUZER and get a $100 deposit match when you make your first deposit using my promo code: ${code}\n\n${link}`;
