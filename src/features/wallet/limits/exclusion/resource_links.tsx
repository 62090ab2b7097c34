import { buildSettings, PLAY_HELP } from '@/core/config';
import { openExternalLink } from '@/core/prompts';
import { LinkWords } from '../../link_words';
import { ExclusionText } from './exclusion_page';

const SUBJECT = encodeURIComponent('"Tavolen Self Exclusion"');

export const SupportMailLink = () => (
  <LinkWords
    onPress={() => openExternalLink(`mailto:${buildSettings.supportEmail}?subject=${SUBJECT}`)}
  >
    {buildSettings.supportEmail}
  </LinkWords>
);

const PageLink = ({ address, children }: { address: string; children: string }) => (
  <LinkWords onPress={() => openExternalLink(address)}>{children}</LinkWords>
);

/** Others who help people whose play worries them. */
export const ResourceLinks = () => (
  <>
    <ExclusionText>
      {' • '}
      <PageLink address={PLAY_HELP.council}>The National Council on Gaming</PageLink>
      {` (helpline ${PLAY_HELP.phone}, `}
      <PageLink address={PLAY_HELP.councilChat}>Chat</PageLink>)
    </ExclusionText>
    <ExclusionText>
      {' • '}
      <PageLink address={PLAY_HELP.forum}>Gamtalk</PageLink> (a moderated online peer forum and
      support community)
    </ExclusionText>
    <ExclusionText>
      {' • '}
      <PageLink address={PLAY_HELP.guide}>HelpGuide</PageLink> (an article on compulsive gaming) and
    </ExclusionText>
    <ExclusionText>
      {' • '}
      <PageLink address={PLAY_HELP.blocker}>BetBlocker</PageLink> (a free tool that blocks gambling
      and gaming sites on your device)
    </ExclusionText>
  </>
);
