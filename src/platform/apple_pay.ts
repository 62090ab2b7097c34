/** Only Apple's own phones offer it. */
export const canPayWithApple = async (): Promise<boolean> => false;
