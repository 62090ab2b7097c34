/*
 * Gives the gallery the rows of this folder in contrasting states, mixing short strings with
 * `LONG_TEXT` so that wrapping can be seen.
 */
import { Icon } from '../icons';
import { LONG_TEXT, type Samples } from '../samples';
import { ColorsV2 } from '../theme';
import {
  MessageBanner,
  SectionHeaderRow,
  ValidationMessageBlock,
  ValidationMessageBlockConstants,
} from '.';

/**
 * The last entry walks through `MessageType`, so a type added there gets its own block here, with
 * the type's name as the first message.
 */
export const samples: Samples = {
  'Section headers': () => (
    <>
      <SectionHeaderRow description="Sorted by points" rightText="Week 4" title="Standings" />
      <SectionHeaderRow hideRightIcon rightButtonDisabled rightText="Edit" title={LONG_TEXT} />
    </>
  ),
  Banners: () => (
    <>
      <MessageBanner message="Your roster is over its limit" />
      <MessageBanner
        backgroundColor={ColorsV2.LOL_DARK_BLUE}
        message={LONG_TEXT}
        rightComponent={<Icon name="chevron-forward" size={16} />}
      />
    </>
  ),
  'What a check says': () =>
    Object.entries(ValidationMessageBlockConstants.MessageType).map(([name, type]) => (
      <ValidationMessageBlock key={name} messages={[name, LONG_TEXT]} type={type} />
    )),
};
