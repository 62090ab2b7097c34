/** Only Android asks. */
export const askForHeadset = async (): Promise<void> => {};
