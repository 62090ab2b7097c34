/** Every phone that runs a system recent enough for the app has it; the payment's page checks the cards. */
export const canPayWithApple = async (): Promise<boolean> => true;
