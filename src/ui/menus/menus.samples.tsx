/*
 * Shows the context menu in two settings: a titled list of actions with a disabled and a coloured
 * entry, and a longer single choice that marks the current league. The first reports the chosen
 * value in a toast, so "Leave" shows `leave`. The second keeps its choice in `SampleOwner`, which
 * also feeds the trigger's text.
 */
import { AppImages } from '@/assets/catalogues/general';
import { showToast } from '@/core/message_bus';
import { AvatarLeague } from '../avatars';
import { Icon } from '../icons';
import { LONG_TEXT, SampleOwner, type Samples } from '../samples';
import { AppText } from '../text';
import { redesignDarkTheme as theme } from '../theme';
import { ContextMenuDefault } from '.';

/**
 * Ten names: at about 40 points a row they outgrow the panel's 310, so the list scrolls.
 * `LONG_TEXT` tries the one-line label.
 */
const leagues = ['Third Floor Rivals', LONG_TEXT, ...[...'ABCDEFGH'].map((it) => `League ${it}`)];

export const samples: Samples = {
  'With a title': () => (
    <ContextMenuDefault
      accessibilityLabel="More"
      onSelect={(text) => showToast({ text })}
      options={[
        { value: 'sports', text: 'Organize Sports', icon: AppImages.nfl },
        { value: 'alerts', text: 'Manage Alerts', icon: AppImages.notification, disabled: true },
        { value: 'leave', text: 'Leave', textColor: theme.salmon },
      ]}
      style={{ alignSelf: 'flex-end' }}
      title="MANAGE PREFERENCES"
    >
      <Icon name="ellipsis-horizontal" />
    </ContextMenuDefault>
  ),
  'A long choice': () => (
    <SampleOwner initial={leagues[0]}>
      {(chosen, choose) => (
        <ContextMenuDefault
          onSelect={choose}
          options={leagues.map((name) => ({
            value: name,
            text: name,
            selected: name === chosen,
            iconComponent: <AvatarLeague name={name} sport="nfl" width={16} />,
          }))}
          style={{ alignSelf: 'flex-start' }}
        >
          <AppText color={theme.mint}>{chosen}</AppText>
        </ContextMenuDefault>
      )}
    </SampleOwner>
  ),
};
