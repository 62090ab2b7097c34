export const CHANGEABLE = 'You can change it later in the settings';
