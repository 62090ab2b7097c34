/*
 * Offers a choice between two captcha actions and, for the chosen one, a button per host that
 * copies a token. The parent holds the action; each button holds its own token, which an invisible
 * captcha next to it supplies and renews. The action is part of each button's key, so choosing
 * another mounts new buttons and a token of the former action cannot be copied.
 */
import { useState } from 'react';
import { buildSettings } from '@/core/config';
import { type CaptchaAction, InvisibleRecaptcha } from '@/features/captcha';
import { copyToClipboard } from '@/platform/clipboard';
import { Duration } from '@/utils/duration';
import { Remark, ToolButton } from './tool_views';

const ACTIONS = ['create_verification_code', 'login'] as const;

/** Mints tokens for trying the API by hand. */
export function CaptchaTokenGenerator() {
  const [action, setAction] = useState<CaptchaAction>(ACTIONS[0]);
  const { staging, app } = buildSettings.domains;
  return (
    <>
      <Remark text=" Generate a token type" />
      {ACTIONS.map((one) => (
        <ToolButton isChosen={one === action} key={one} onPress={() => setAction(one)} text={one} />
      ))}
      <Remark text={`Copy ${action} to clipboard`} />
      <TokenButton action={action} host={staging} key={`dev ${action}`} text="Dev" />
      <TokenButton action={action} host={app} key={`prod ${action}`} text="Prod" />
    </>
  );
}

function TokenButton({
  action,
  host,
  text,
}: {
  action: CaptchaAction;
  host: string;
  text: string;
}) {
  // Stays empty until the captcha has first answered; each later answer replaces it.
  const [token, setToken] = useState('');
  return (
    <>
      <ToolButton onPress={() => copyToClipboard(token)} text={text} />
      <InvisibleRecaptcha
        action={action}
        captchaDomain={`https://${host}`}
        onReceiveToken={setToken}
        refreshInterval={Duration.minutes(1)}
        siteKey={buildSettings.recaptchaSiteKeys.test[0]}
      />
    </>
  );
}
