/*
 * Plays the captcha service: a script that hands out tokens in the page, and a check for guarded
 * requests. The demand lives in the world, where `demandCaptcha` changes it and `requireCaptcha`
 * reads it, so a change takes effect with the next check.
 */
import { type Command, Page, Refusal, type Route, type World } from '../domain';

/** What guarded requests must carry: nothing, a token for their action, or a solved checkbox. */
const DEMANDS = ['nothing', 'score', 'checkbox'] as const;

declare module '../domain' {
  interface WorldRecords {
    captcha: { demand: (typeof DEMANDS)[number] };
  }
}

/** Its tokens say what they are, as in "score.login.0.4711": there is nothing to protect here. */
const SCRIPT = `
const widgets = [];
window.grecaptcha = {
  ready: (run) => run(),
  execute: async (siteKey, { action }) => ['score', action, Math.random()].join('.'),
  render(id, { callback }) {
    const widget = document.createElement('label');
    widget.style.cssText = 'display: flex; align-items: center; gap: 14px; width: 264px; padding: 22px 18px;'
      + 'border: 1px solid #4a5870; border-radius: 8px; background: #222b3d; color: #fff; font: 15px system-ui, sans-serif';
    widget.innerHTML = '<input type="checkbox" style="width: 26px; height: 26px; margin: 0; accent-color: #00ceb8">I’m not a robot';
    widget.onchange = ({ target }) => target.checked && callback('checkbox.' + Math.random());
    document.getElementById(id).append(widget);
    return widgets.push(widget) - 1;
  },
  reset(index) { widgets[index].control.checked = false; },
};
window[new URL(document.currentScript.src).searchParams.get('onload')]?.();`;

export const CAPTCHA_SCRIPT_PATH = '/recaptcha/api.js';

export const captchaRoutes: Record<string, Route> = {
  [CAPTCHA_SCRIPT_PATH]: () => new Page(SCRIPT, 'text/javascript'),
};

/**
 * Called without a demand, it asks for the checkbox. An unknown word is refused before the shared
 * record is touched.
 */
export const demandCaptcha: Command = (world, { demand = 'checkbox' }) => {
  if (!DEMANDS.includes(demand)) {
    throw new Refusal(`The demand is one of: ${DEMANDS.join(', ')}.`, 'invalid_request');
  }
  return Object.assign(world.captcha, { demand });
};

/**
 * Returns quietly or throws. A checkbox token passes under each demand, a score token of the right
 * action under 'score': 'score.login.0.4711' passes for 'login' but not for 'log', as the dot
 * after the action belongs to the prefix. Without a token, a request passes only when nothing is
 * demanded.
 */
export function requireCaptcha({ captcha: { demand } }: World, action: string, token = ''): void {
  const passes =
    demand === 'nothing' ||
    token.startsWith('checkbox.') ||
    (demand === 'score' && token.startsWith(`score.${action}.`));
  if (passes) return;
  throw new Refusal(
    'Please solve the captcha to go on.',
    'verfication_code_captcha_verification_failed',
  );
}
