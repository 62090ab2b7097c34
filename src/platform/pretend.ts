import { keepAnswers, readKeptAnswers } from './kept_answers';

/**
 * What a browser, and the tests, can be told to answer in a phone's place. Each facility declares
 * its own by merging (`permissions.web.ts`) and asks `pretended` before it asks the browser.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the facilities
export interface DeviceAnswers {}

let answers: Partial<DeviceAnswers> = readKeptAnswers();

export const pretended = <Name extends keyof DeviceAnswers>(name: Name) => answers[name];

/** Lays answers over those given before; without any, the device speaks for itself again. */
export function pretend(given?: Partial<DeviceAnswers>): void {
  answers = given ? { ...answers, ...given } : {};
  keepAnswers(answers);
}
